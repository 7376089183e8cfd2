/*
 * Draws the navigation stack, takes it away and draws it again, to check which screens the member
 * finds. What he gets may come from the container still mounted, from the routes noted in the
 * start-up store, or from a result that arrived while no container was ready. The tests differ
 * mainly in the order of draw, unmount and saveStackNavigations, so that order must be kept.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { useAuthStore } from '@/session/auth-store';
import { navigationRef, openRoute, saveStackNavigations } from '@/shell/navigation';
import '../../test/web-view';
import { WINDOW } from '../../test/device';
import { useSandbox } from '../../test/sandbox';
import { arrives } from '../../test/screen';
import { NavigationStack } from './navigation-stack';
import { goToFreshHome } from './screen-boundary';
import { useStartStore } from './start-up';

useSandbox();

const draw = () =>
  render(
    <SafeAreaProvider initialMetrics={WINDOW}>
      <NavigationStack />
    </SafeAreaProvider>,
  );

// Android draws all screens anew when the size of letters or the language changes. The new ones begin
// before the old ones end.
test('a member whose screens are all drawn anew stays where he was', async () => {
  useAuthStore.setState({ userLoggin: true });
  // With loading false the stack is drawn without waiting for a start-up run; savedRoutes says
  // where it begins.
  useStartStore.setState({ loading: false, savedRoutes: [{ name: 'Configuracion' }] });
  const { unmount } = draw();
  await arrives('Configuracion');
  const document = { html: `<p>${'…'.repeat(50)}</p>`, title: 'Historia de salud' };
  act(() => openRoute('GenericWebView', document));

  // The new stack mounts while the old container still holds its routes, so it can take over the
  // open page with its params.
  draw();
  unmount();
  await arrives('Configuracion', 'GenericWebView');
  expect(navigationRef.currentRoute()?.params).toEqual(document);
  expect(screen.getByText('Historia de salud')).toBeOnTheScreen();
  act(navigationRef.goBack);
  await arrives('Configuracion');

  act(() => useAuthStore.setState({ userLoggin: false }));
  await arrives('MicrofrontPublic');
  // The note is written when the container reports its change of state, which may be after the new
  // screen has arrived.
  await waitFor(() =>
    expect(useStartStore.getState().savedRoutes).toMatchObject([{ name: 'MicrofrontPublic' }]),
  );
});

test('a result that opens just before the screens are drawn anew stays', async () => {
  useAuthStore.setState({ userLoggin: true });
  useStartStore.setState({ loading: false });
  const { unmount } = draw();
  await arrives('Microfront');
  act(() => saveStackNavigations([{ name: 'Ayuda' }]));
  // The open screens are noted a moment later.
  useStartStore.setState({ savedRoutes: [{ name: 'Microfront' }] });
  draw();
  unmount();
  await arrives('Ayuda');
});

test('a result that comes just before the new screens are ready opens', async () => {
  useAuthStore.setState({ userLoggin: true });
  useStartStore.setState({ loading: false });
  const { hold } = navigationRef;
  // Places the result between the attachment of the container and its readiness. The real hold was
  // taken before the spy, and the spy has to be there before draw, as the ref is read in
  // rendering.
  jest.spyOn(navigationRef, 'hold').mockImplementationOnce((mounted) => {
    const release = hold(mounted);
    saveStackNavigations([{ name: 'Ayuda' }]);
    return release;
  });
  draw();
  await arrives('Ayuda');
});

test('a result that comes after the old screens and before the new ones opens, and only once', async () => {
  useAuthStore.setState({ userLoggin: true });
  useStartStore.setState({ loading: false, savedRoutes: undefined });
  const { unmount } = draw();
  await arrives('Microfront');
  unmount();
  // No container is mounted now, so the result has to be kept for the next one.
  saveStackNavigations([{ name: 'Ayuda' }]);
  draw();
  await arrives('Ayuda');
  act(() => openRoute('Configuracion'));
  // unmount belongs to the first drawing; screen stands for the second.
  screen.unmount();
  draw();
  // If the kept result were opened again, the stack would not be just these two.
  await arrives('Ayuda', 'Configuracion');
});

test('whoever leaves an application that could not be drawn begins at home', async () => {
  useAuthStore.setState({ userLoggin: true });
  useStartStore.setState({ loading: false, savedRoutes: undefined });
  const { unmount } = draw();
  await arrives('Microfront');
  act(() => openRoute('Configuracion'));
  await arrives('Microfront', 'Configuracion');
  // Unmounted first, since routes still open would be preferred to the noted ones. Only the note
  // is left for goToFreshHome to overcome.
  unmount();
  goToFreshHome();
  draw();
  await arrives('Microfront');
});
