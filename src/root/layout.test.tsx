/*
 * Mounts the real Layout around a one-screen navigator and drives it by fake time, button presses
 * and simulated changes of AppState. The set-up signs in, fakes the clock, spies on AppState and
 * only then draws, so that the listeners registered on mounting can be called through
 * changeAppState. The tests follow the inactivity question into the logout, the order in which
 * alerts are read after it, the shields that catch a second press, and the end of an offer when
 * all screens are drawn anew.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Button } from '@/kit/button/button';
import { useAuthStore } from '@/session/auth-store';
import { type AlertRequest, useAlertStore } from '@/shell/alert-store';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { Container } from '@/shell/container/container';
import { CargarArchivo } from '@/shell/file-picker/cargar-archivo';
import { LayoutActions } from '@/shell/layout-actions';
import { navigationRef } from '@/shell/navigation';
import { useVerifyViewMessagePay } from '@/shell/reminders/new-method-pay';
import { useVerifyContract } from '@/shell/reminders/verify-contract';
import { WINDOW } from '../../test/device';
import { signIn, useSandbox } from '../../test/sandbox';
import { inactivityLimit } from './inactivity';
import { Layout } from './layout';

/**
 * As on an iPhone: the system refuses a second window while one is open, but React Native takes it for
 * shown and never tries again.
 */
jest.mock('react-native/Libraries/Modal/Modal', () => {
  const { useEffect, useRef } = jest.requireActual('react');
  // The one window, shared by all mocked modals. It holds the token of the modal that got it, or
  // undefined when it is free.
  let presented: object | undefined;
  function MockModal({ visible = true, children }: { visible?: boolean; children: ReactNode }) {
    // An empty object serves as token: only its identity counts, and the ref keeps it the same
    // from render to render.
    const own = useRef({}).current;
    const isTried = useRef(false);
    // Tried only in the render where visible turns true. If another token is there, ??= leaves it,
    // and isTried prevents a second attempt until visible has been false again.
    if (visible && !isTried.current) presented ??= own;
    isTried.current = visible;
    useEffect(
      () => () => {
        // A modal that was refused must not free the window of the one that has it, hence the
        // comparison.
        if (presented === own) presented = undefined;
      },
      [visible],
    );
    return visible && presented === own ? children : null;
  }
  return { __esModule: true, default: MockModal };
});

useSandbox();

const Stack = createNativeStackNavigator();

/**
 * The choice stays open in this component's own state. Something that merely covers the picker
 * leaves isChoosing true, so the picker can come back afterwards.
 */
function Form() {
  const [isChoosing, setChoosing] = useState(false);
  return (
    <Container>
      <Button text="Adjuntar" onPress={() => setChoosing(true)} />
      <CargarArchivo
        visibleCargarArchivo={isChoosing}
        getData={() => {}}
        getError={() => {}}
        dismiss={() => setChoosing(false)}
      />
    </Container>
  );
}

/**
 * The login flag decides which screen the navigator has. A logout therefore unmounts Form, and an
 * open picker with it.
 */
function Application() {
  const isIn = useAuthStore((state) => state.userLoggin);
  return (
    <Layout>
      <NavigationContainer ref={navigationRef.hold}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          {isIn ? (
            <Stack.Screen name="InicioPago" component={Form} />
          ) : (
            <Stack.Screen name="MicrofrontPublic">{() => null}</Stack.Screen>
          )}
        </Stack.Navigator>
      </NavigationContainer>
    </Layout>
  );
}

const MINUTE = 60_000;
const PAYMENT: AlertRequest = { title: 'No pudimos confirmar tu pago', type: 'error' };
/**
 * The async variant lets promises settle between timers, and act applies React's updates before
 * the next expectation. With 0 it only runs what is already due.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * getByRole throws unless exactly one button matches, so each press also checks that the button
 * can be reached.
 */
const press = (name: string | RegExp) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name })));
const logIn = () => act(async () => useAuthStore.setState({ userLoggin: true }));

const draw = () =>
  render(
    <SafeAreaProvider initialMetrics={WINDOW}>
      <Application />
    </SafeAreaProvider>,
  );

let changeAppState: (state: AppStateStatus) => void;

beforeEach(async () => {
  await signIn('10100001');
  // These three stay real, so that promises and immediate callbacks go on while the clock stands
  // still. signIn comes before this line and still runs on the real clock.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  // Has to precede draw: the spy records the listeners only from here on, and still passes the
  // calls through.
  const listen = jest.spyOn(AppState, 'addEventListener');
  // The reminder after a login has tests of its own.
  useVerifyContract.setState({ open: async () => {} });
  useAuthStore.setState({ userLoggin: true });
  draw();
  changeAppState = (state) => {
    // The recorded calls are read at each change, so a listener added after the first drawing
    // hears it too.
    for (const [event, listener] of listen.mock.calls) if (event === 'change') listener(state);
  };
  await pass(0);
});
afterEach(async () => {
  // Lets the logout finish before the real clock is back.
  await pass(1000);
  jest.useRealTimers();
});

test('who is choosing a file is asked whether he is still there, and told when he is not', async () => {
  await press('Adjuntar');
  expect(screen.getByText('Cargar Archivo')).toBeOnTheScreen();
  // The question is due after the limit less COUNT_DOWN_MS, so it must be there one minute before
  // the limit.
  await pass(inactivityLimit() - MINUTE);
  expect(screen.getByText('¿Sigues ahí?')).toBeOnTheScreen();
  expect(screen.queryByText('Cargar Archivo')).toBeNull();

  await press('Continuar');
  // Without the answer the full limit would be over by now: (limit - 1 minute) + 1 minute. Still
  // being logged in shows that the wait began anew.
  await pass(MINUTE);
  expect(useAuthStore.getState().userLoggin).toBe(true);
  expect(screen.getByText('Cargar Archivo')).toBeOnTheScreen();

  // One untouched stretch covers both the wait for the question and its count-down.
  await pass(inactivityLimit());
  expect(useAuthStore.getState().userLoggin).toBe(false);
  expect(screen.getByText('Sesión expirada')).toBeOnTheScreen();
  await press('Aceptar');

  // What follows shows that nothing left over from the ended session keeps the next one's windows
  // from opening.
  await logIn();
  await press(/Contrato: /);
  await pass(1300);
  // The reminder of the payment methods comes first, once.
  await press('Entendido');
  await press(/Contrato: /);
  await pass(1300);
  expect(screen.getByText('Selecciona un contrato')).toBeOnTheScreen();
});

test('a member who comes back to a phone that slept is logged out, or asked', async () => {
  // setSystemTime moves the clock without firing timers, as when a phone suspends the application.
  // Only a look at the time on coming back can notice the absence.
  const sleep = async (ms: number) => {
    changeAppState('background');
    jest.setSystemTime(Date.now() + ms);
    await act(async () => changeAppState('active'));
  };
  await sleep(inactivityLimit() - MINUTE);
  expect(screen.getByText('¿Sigues ahí?')).toBeOnTheScreen();
  // Both absences together make exactly the limit. No timer fired meanwhile, so the count-down has
  // to go by the clock and not by its ticks.
  await sleep(MINUTE);
  await pass(0);
  expect(screen.getByText('Sesión expirada')).toBeOnTheScreen();
  await press('Aceptar');

  await logIn();
  // One millisecond beyond the limit there is nothing left to ask: the logout comes at once.
  await sleep(inactivityLimit() + 1);
  expect(screen.queryByText('¿Sigues ahí?')).toBeNull();
  expect(screen.getByText('Sesión expirada')).toBeOnTheScreen();
});

// Each row gives the alert shown before the wait, the one that arrives after the session has
// ended, and whether the payment's title must follow the notice. In the second row the general
// error is dropped, and the payment alert that came later is read after "Aceptar".
test.each<[string, AlertRequest, AlertRequest, boolean]>([
  ['then what nobody has told him of his payment', PAYMENT, { messageId: 'error' }, true],
  ['also when that comes later', { messageId: 'error' }, PAYMENT, true],
  ['and nothing of what went wrong besides', { messageId: 'error' }, { messageId: 'error' }, false],
])('a member reads first that his session has ended, %s', async (_, before, meanwhile, isOwed) => {
  const { showAlert } = useAlertStore.getState();
  await act(async () => showAlert(before));
  await pass(inactivityLimit() - MINUTE);
  await pass(MINUTE);
  await act(async () => showAlert(meanwhile));
  expect(screen.getByText('Sesión expirada')).toBeOnTheScreen();
  // Collects either title in the order drawn, so one comparison checks both which alert is there
  // and that no other is.
  const alerts = () =>
    screen
      .queryAllByText(/^(No pudimos confirmar tu pago|Algo salió mal)$/)
      .map(({ props }) => props.children);
  expect(alerts()).toEqual([]);
  await press('Aceptar');
  expect(alerts()).toEqual(isOwed ? [PAYMENT.title] : []);
  if (isOwed) await press('Cerrar');
});

// Each row opens and closes one kind of layer. The first three go through stores or LayoutActions;
// the picker's state is local to Form, so it takes real presses.
test.each([
  [
    'a sheet',
    () => useBottomSheetStore.setState({ isVisible: true, content: <Button text="Aceptar" /> }),
    () => useBottomSheetStore.getState().closeBottomSheet(),
  ],
  [
    'an alert',
    () => useAlertStore.getState().showAlert({ messageId: 'error' }),
    () => useAlertStore.getState().closeAlert(),
  ],
  [
    'a menu',
    () => LayoutActions.notifySideBar('left', true),
    () => LayoutActions.notifySideBar('left', false),
  ],
  ['the choice of a file', () => press('Adjuntar'), () => press('Cerrar')],
])('the second of two presses that close %s presses nothing below', async (_, open, close) => {
  const shields = () => screen.queryAllByTestId('shield').length;
  await act(async () => open());
  await pass(500);
  await act(async () => close());
  // Over the way to the menu, the screen's button and the tabs.
  expect(shields()).toBe(3);
  // Nothing else happens in between: the shields have to go by time alone.
  await pass(500);
  expect(shields()).toBe(0);
});

// Android begins the new screens before the old ones end. The old ones would get the member's choice.
test.each([
  ['shows', 1300],
  ['is on its way', 1000],
])('what a screen has offered ends with all screens, while it %s', async (_, ms) => {
  // Replaced so that the press leads straight to the choice of a contract, without the reminder
  // that the first test has to dismiss.
  useVerifyViewMessagePay.setState({ openMessageInfoPay: async () => {} });
  const choice = () => screen.queryByText('Selecciona un contrato');
  await press(/Contrato: /);
  await pass(ms);
  // The library points screen at the latest render, so the old one must be taken before draw
  // replaces it.
  const old = screen;
  draw();
  old.unmount();
  await pass(1300);
  expect(choice()).toBeNull();
  // The withdrawal may end only the old offer; the new screens must still be able to make their
  // own.
  await press(/Contrato: /);
  await pass(1300);
  expect(choice()).toBeOnTheScreen();
});
