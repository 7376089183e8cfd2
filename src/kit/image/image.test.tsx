/*
 * Checks which source the picture ends up with after a failed load, by firing the error event by
 * hand and reading the prop back.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from './image';

const source = (name: string) => ({ uri: `https://sitio.test/${name}.png` });
const shown = () => screen.getByRole('img', { name: 'Ana' }).props.source;

test('a picture that fails gives way to the fallback for good', () => {
  const onError = jest.fn();
  const props = { alt: 'Ana', onErrorSource: source('nadie'), onError };
  render(<Image {...props} src={source('ana')} />);
  expect(shown()).toEqual(source('ana'));

  // The failure is remembered while the component stays mounted, so the new src below has no
  // effect.
  fireEvent(screen.getByRole('img'), 'error');
  screen.rerender(<Image {...props} src={source('otra')} />);

  expect(shown()).toEqual(source('nadie'));
  expect(onError).toHaveBeenCalledTimes(1);
});

test('a direct source knows no fallback', () => {
  render(<Image alt="Ana" source={source('ana')} onErrorSource={source('nadie')} />);
  fireEvent(screen.getByRole('img'), 'error');
  expect(shown()).toEqual(source('ana'));
});
