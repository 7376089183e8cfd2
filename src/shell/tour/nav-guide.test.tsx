import { act, fireEvent, screen } from '@testing-library/react-native';
import { MicrofrontEvents } from '@/web-apps/bridge';
import { openScreens } from '../../../test/screen';
import { Container } from '../container/container';
import { navGuideHook, useNavGuide } from './nav-guide';

const Home = () => <Container />;
const page = { run: jest.fn(), reload: () => {}, goBack: () => {} };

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
  ['start', 7, 1, undefined],
  ['close', 5, 0, undefined],
])('"%s" at step %i leads to %i and tells the page %s', (useFn, from, to, message) => {
  useNavGuide.setState({ step: from });
  navGuideHook({ useFn });
  expect(useNavGuide.getState().step).toBe(to);
  expect(page.run).toHaveBeenCalledTimes(message ? 1 : 0);
  if (message) expect(page.run.mock.calls[0][0]).toContain(message);
});

test('a page can call nothing else by name', () => {
  expect(() => navGuideHook({ useFn: 'constructor' })).toThrow();
});

test('the frame shows its own steps one after the other', () => {
  useNavGuide.setState({ step: 1 });
  openScreens({ Home });
  const press = (name: string) =>
    act(() => void fireEvent.press(screen.getByRole('button', { name })));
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
