/*
 * Checks the notices that the two catalogues make, by sending them through LayoutActions and
 * looking at the sheet or alert that results. Time is faked throughout: show mounts the sheet,
 * sends the notice and moves the timers on until it is drawn. The tests share the stores and
 * GlobalData, which is why the sheet and alert are closed before each test and the texts are put
 * back after it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { GlobalData } from '@/core/global-data';
import { WindowPlace } from '@/platform/modal-window';
import { useAlertStore } from './alert-store';
import { BottomSheet } from './bottom-sheet';
import { useBottomSheetStore } from './bottom-sheet-store';
import { goToPaymentez } from './card-gate';
import { LayoutActions } from './layout-actions';
import { ModalFactories } from './modal-factories';
import { ModalsData, noticeForPage } from './modals-data';
import type { PropsModal } from './notice-types';

/**
 * Taken while the module loads, before a test changes a text, so that afterEach has something to
 * return to.
 */
const { StringConstants: builtIn } = GlobalData;

beforeEach(() => {
  jest.useFakeTimers();
  useBottomSheetStore.getState().closeBottomSheet();
  useAlertStore.getState().closeAlert();
});
afterEach(() => {
  jest.useRealTimers();
  GlobalData.addStringConstants({ ...builtIn });
});

/**
 * The sheet has to be mounted before the notice is sent. Undefined is allowed because
 * noticeForPage may return it.
 */
function show(notice: PropsModal | (() => PropsModal) | undefined) {
  render(<BottomSheet />, { wrapper: WindowPlace });
  LayoutActions.notifyModal(notice);
  act(() => jest.advanceTimersByTime(1300));
}

test('a service failure is told by the error alert, unless its remote title is another one', () => {
  // The factory itself is passed, not its result, so the notice is made from the texts in force at
  // this moment.
  show(ModalFactories.errorService);
  expect(useAlertStore.getState().title).toBe('Algo salió mal');
  expect(useBottomSheetStore.getState().isVisible).toBe(false);
  act(useAlertStore.getState().closeAlert);

  // The same factory now gives another title, and that alone sends the notice to the sheet instead
  // of the alert.
  GlobalData.addStringConstants({ MSG_SERVICE_ERROR_TITLE: 'Ups' });
  show(ModalFactories.errorService);
  expect(screen.getByRole('heading', { name: 'Ups' })).toBeOnTheScreen();
});

// The rows are built while the tests are being collected, before any of them runs, so these
// notices carry the built-in texts.
test.each<[name: string, notice: PropsModal | undefined, shown: string[], hidden?: string[]]>([
  [
    'the number that can be dialled, and no call button',
    ModalFactories.noActiveByContract({ showCall: false }),
    [`atención al ${builtIn.NUMERO_LLAMADA_EMERGENCIA} o`, 'Cerrar'],
    ['Llamar'],
  ],
  [
    "the caller's body",
    ModalFactories.sendCertidficateEmail('Lo enviamos a ele***@correo.co'),
    ['Resultados enviados', 'Lo enviamos a ele***@correo.co'],
  ],
  [
    'buttons that a caller may not replace',
    ModalsData('Info', 'notificationBlockedAccount', { actions: [{ text: 'Otro' }] }),
    ['Cuenta bloqueada', 'Olvide Mi Contraseña', 'Aceptar'],
    ['Otro'],
  ],
  [
    'buttons that he may',
    ModalsData('Info', 'changePassword', { actions: [{ text: 'Otro' }] }),
    ['Otro'],
    ['Aceptar'],
  ],
  [
    'what a page may ask for',
    noticeForPage('Info', 'deleteCardMethodPay'),
    ['Eliminar tarjeta', 'Eliminar'],
  ],
])('a notice shows %s', (_, notice, shown, hidden = []) => {
  show(notice);
  // A shown text may be part of a longer one or occur several times; a hidden one is compared as a
  // whole.
  for (const text of shown) expect(screen.getAllByText(text, { exact: false })).not.toHaveLength(0);
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});

// Refused for different reasons: toString is merely inherited by the catalogue, which
// Object.hasOwn rules out, and enterSecureCode isn't in the list of information open to pages.
test.each([
  ['Errors', 'deleteCardMethodPay'],
  ['Errors', 'readingErrorBiometrics'],
  ['Errors', 'toString'],
  ['Info', 'enterSecureCode'],
])('a page that asks for %s %s gets an error and no empty sheet', (kind, id) => {
  expect(() => show(noticeForPage(kind, id))).toThrow();
  // The error has ended show early, so the timers are moved on here too; otherwise a sheet that
  // opens late would go unnoticed.
  act(() => jest.advanceTimersByTime(1300));
  expect(useBottomSheetStore.getState().isVisible).toBe(false);
});

test('the remote recommendations for passwords, a list written as a text, become lines', () => {
  GlobalData.addStringConstants({ MSG_PASSWORD_RECOMMENDATIONS: "['Cámbiala', 'No la prestes']" });
  show(ModalFactories.forcePassword);
  // The text has to match as a whole, so a bracket or quote left over from the list would fail.
  expect(screen.getByText('Cámbiala')).toBeOnTheScreen();
  expect(screen.getByText('No la prestes')).toBeOnTheScreen();
});

test('remote line breaks in the question about a card are drawn as such', () => {
  // The doubled backslash makes two characters, a backslash and an n, as opposed to a real line
  // break. The spaces after them have to go as well.
  GlobalData.addStringConstants({ MSG_MODAL_DELETE_CARD: '¿Seguro?\\n\\n   Ten en cuenta' });
  expect(ModalsData('Info', 'deleteCardMethodPay').content).toBe('¿Seguro?\n\nTen en cuenta');
});

test('after too many attempts the sensor can be tried again in half a minute', () => {
  const onPressAction = jest.fn();
  show(ModalsData('Errors', 'tooManyAttemptsTryAgain', { onPressAction }));
  // One second at a time, so that the button is drawn again between two steps of the countdown.
  const tick = () => act(() => jest.advanceTimersByTime(1000));
  tick();
  expect(screen.getByRole('button', { name: 'Vuelve a intentarlo en 29 seg' })).toBeDisabled();
  // 29 more ticks after the first one, 30 seconds in all.
  for (let second = 1; second < 30; second += 1) tick();
  fireEvent.press(screen.getByRole('button', { name: 'Vuelve a intentarlo' }));
  // The button has no action name, so the handler hears its position, 0. The event is undefined
  // because fireEvent was given none.
  expect(onPressAction).toHaveBeenCalledWith(undefined, 0);
  expect(useBottomSheetStore.getState().isVisible).toBe(false);
});

test('the maintenance of the card gateway lasts to the end of its last day', () => {
  const proceed = jest.fn();
  // Month 8 is September, so this is the last minute of the 7th in local time.
  jest.setSystemTime(new Date(2023, 8, 7, 23, 59));
  render(<BottomSheet />, { wrapper: WindowPlace });
  goToPaymentez(proceed);
  act(() => jest.advanceTimersByTime(1300));
  expect(screen.getByText('Estamos en mantenimiento')).toBeOnTheScreen();
  expect(proceed).not.toHaveBeenCalled();
  // The first moment of the 8th. This moves the clock without running timers, so proceed has to be
  // called directly.
  jest.setSystemTime(new Date(2023, 8, 8));
  goToPaymentez(proceed);
  expect(proceed).toHaveBeenCalledTimes(1);
});
