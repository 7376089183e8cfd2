import { act, fireEvent, screen } from '@testing-library/react-native';
import { getMicrofrontUrl } from '@/web-apps/addresses';
import { checkLiveResponse, MicrofrontEvents } from '@/web-apps/bridge';
import { openScreens } from '../../../test/screen';
import { heardAt } from '../../../test/web-view';
import { Container } from '../container/container';
import { navigationRef } from '../navigation';
import { navGuideHook, useNavGuide } from './nav-guide';

const Home = () => <Container />;
const page = { run: jest.fn(), reload: () => {}, goBack: () => {} };
const heard = () => heardAt(getMicrofrontUrl('private'), page.run);
const press = (name: string) =>
  act(() => void fireEvent.press(screen.getByRole('button', { name })));

beforeEach(() => {
  page.run.mockClear();
  MicrofrontEvents.addMicrositeRef('MAIN', page);
});

test.each([
  ['next', 3, 4, 'startNavGuide'],
  ['previuos', 4, 3, undefined],
  ['next', 12, 13, undefined],
  ['previuos', 13, 12, 'resumeNavGuide'],
  ['next', 13, 0, undefined],
  ['previuos', 0, 0, undefined],
  ['next', 0, 0, undefined],
  ['start', 7, 1, undefined],
  ['close', 5, 0, undefined],
])('"%s" at step %i leads to %i and tells the page %s', (useFn, from, to, message) => {
  useNavGuide.setState({ step: from });
  navGuideHook({ useFn });
  expect(useNavGuide.getState().step).toBe(to);
  expect(heard().map(({ id }) => id)).toEqual(message ? [message, 'checkLive'] : []);
});

test('a page can call nothing else by name', () => {
  expect(() => navGuideHook({ useFn: 'constructor' })).toThrow();
});

test('the frame shows its own steps one after the other', () => {
  useNavGuide.setState({ step: 1 });
  openScreens({ Microfront: Home });
  expect(screen.getByRole('button', { name: 'Menú' })).toBeDisabled();
  expect(screen.queryByRole('button', { name: 'Paso anterior' })).toBeNull();
  press('Paso siguiente');
  expect(screen.getByText('Verifica y cambia de plan:')).toBeOnTheScreen();
  press('Paso siguiente');
  press('Paso siguiente');
  expect(screen.queryByRole('button', { name: 'Paso siguiente' })).toBeNull();

  act(() => useNavGuide.setState({ step: 13 }));
  expect(screen.getByText('Accesos rápidos:')).toBeOnTheScreen();
  press('Terminar el recorrido');
  expect(screen.queryByText('Accesos rápidos:')).toBeNull();
});

describe('the menu opens again', () => {
  const menu = () => screen.getByRole('button', { name: 'Menú' });

  test.each([
    ['when the page that should go on with the tour is not there', false],
    ['only by the page when it is there', true],
  ])('%s', (_, isThere) => {
    jest.useFakeTimers();
    useNavGuide.setState({ step: 3 });
    openScreens({ Microfront: Home });
    press('Paso siguiente');
    if (isThere) checkLiveResponse(heard().at(-1)?.payload as number);
    expect(menu()).toBeDisabled();
    act(() => jest.advanceTimersByTime(3000));
    if (isThere) expect(menu()).toBeDisabled();
    else expect(menu()).toBeEnabled();
    jest.useRealTimers();
  });

  test('when the member opens another screen in the middle of the tour', async () => {
    useNavGuide.setState({ step: 3 });
    openScreens({ Microfront: Home }, { next: { MisDatos: Home } });
    act(() => navigationRef.navigate('MisDatos'));
    for (const button of await screen.findAllByRole('button', { name: 'Menú' })) {
      expect(button).toBeEnabled();
    }
  });
});
