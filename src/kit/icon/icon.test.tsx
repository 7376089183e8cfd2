/*
 * Checks Icon by what it renders, compared as JSON text, so that the tests need not know the paths
 * themselves. The console's error method is silenced before each test and restored after it, which
 * lets a test tell a reported wrong name from a gap that is allowed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { QuorvaneProvider } from '../context/quorvane-context';
import { theme } from '../theme/theme';
import { DecorativeIconDrawings } from './decorative-drawings';
import { Icon, type IconProps } from './icon';
import type { IconName } from './icon-names';
import { RegularIconDrawings } from './regular-drawings';
import { SolidIconDrawings } from './solid-drawings';

/**
 * Every plain object inherits a property of this name, so a lookup by indexing or with `in` would
 * find something; only a check for own properties treats it as unknown.
 */
const unknown = 'constructor' as IconName;

/**
 * Unmounts before it returns, so that each call starts without a picture left in state by the one
 * before.
 */
function picture(props: IconProps) {
  const { toJSON, unmount } = render(<Icon {...props} />);
  const drawn = JSON.stringify(toJSON());
  unmount();
  return drawn;
}

let reported: jest.SpyInstance;
beforeEach(() => {
  reported = jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

test('regular and solid help each other out, and a name may have a drawing in each family', () => {
  expect(picture({ name: 'Android', type: 'regular' })).toBe(picture({ name: 'Android' }));
  expect(picture({ name: 'Camera', type: 'solid' })).toBe(
    picture({ name: 'Camera', type: 'regular' }),
  );
  // A set drops equal texts, so a size of 3 means that the three families give three different
  // results.
  const homes = (['regular', 'solid', 'decorative'] as const).map((type) =>
    picture({ name: 'Home', type }),
  );
  expect(new Set(homes).size).toBe(3);
  expect(reported).not.toHaveBeenCalled();
});

test.each([
  ['regular', RegularIconDrawings],
  ['solid', SolidIconDrawings],
  ['decorative', DecorativeIconDrawings],
])('no two %s names share a picture', (_, drawings) => {
  const pictures = Object.values(drawings).map((drawing) => JSON.stringify(drawing));
  expect(new Set(pictures).size).toBe(pictures.length);
});

test('an unknown name leaves the last picture and tells the developer', () => {
  render(<Icon name="Heart" aria-label="Favorito" />);
  const before = JSON.stringify(screen.toJSON());
  screen.rerender(<Icon name={unknown} aria-label="Favorito" />);

  expect(JSON.stringify(screen.toJSON())).toBe(before);
  expect(reported.mock.calls).toEqual([[expect.stringMatching(/^Error loading icon/)]]);
  // A fresh mount has no earlier picture to keep, so it renders null, which becomes the text
  // 'null'.
  expect(picture({ type: 'decorative' })).toBe('null');
});

test('another module of pictograms has no drawings, which is no error', () => {
  // The family becomes 'decorative/XX', which has no loader: the drawing is cleared without a
  // search, and so without a report.
  render(
    <QuorvaneProvider config={{ modulesIcons: { decorative: 'XX' } }} theme={theme}>
      <Icon name="Home" type="decorative" />
    </QuorvaneProvider>,
  );
  expect(screen.toJSON()).toBeNull();
  expect(reported).not.toHaveBeenCalled();
});

test('a press reaches the handler of the latest drawing', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  render(<Icon name="Close" aria-label="Cerrar" onPress={first} />);
  screen.rerender(<Icon name="Close" aria-label="Cerrar" onPress={second} />);
  fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledTimes(1);
});
