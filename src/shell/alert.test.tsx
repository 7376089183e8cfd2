/*
 * Lets alerts compete with the sheet and an interruption, then reads which texts a screen reader
 * still finds. Requests go straight into the alert store, while closing goes through the drawn
 * button, so both the store and the screen are tested.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from '@/kit/text/text';
import { openScreens } from '../../test/screen';
import { type AlertRequest, useAlertStore } from './alert-store';
import { useBottomSheetStore } from './bottom-sheet-store';
import { LayoutActions } from './layout-actions';

const PAYMENT: AlertRequest = { title: 'No pudimos confirmar tu pago', type: 'error' };
const GENERAL: AlertRequest = { messageId: 'error' };

const tell = (alert: AlertRequest) => act(() => useAlertStore.getState().showAlert(alert));
const close = () => fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));

/** The sheets and alerts that a screen reader finds. */
const reached = () =>
  screen
    .queryAllByText(/^(Lista|Sin conexión|No pudimos.*|Algo.*)$/)
    .map(({ props }) => props.children);

beforeEach(() => openScreens({ Microfront: () => null }));

test('an alert is all that can be reached, whatever is open below', () => {
  const { setState } = useBottomSheetStore;
  // Nothing is closed between rounds: in the third the list is still open under the interruption,
  // yet only the interruption may be found.
  for (const [open, below] of [
    [() => {}, []],
    [() => setState({ isVisible: true, content: <Text>Lista</Text> }), ['Lista']],
    [() => LayoutActions.interrupt('noConnection', { title: 'Sin conexión' }), ['Sin conexión']],
  ] as const) {
    act(open);
    tell(PAYMENT);
    expect(reached()).toEqual([PAYMENT.title]);
    close();
    expect(reached()).toEqual(below);
  }
});

test('the general error waits for any other word, and is left behind by one that leads away', () => {
  for (const [first, then] of [
    [PAYMENT, ['Algo salió mal']],
    [{ ...PAYMENT, onClose: () => {} }, []],
  ] as const) {
    tell(GENERAL);
    tell(first);
    // Asked for again while the payment error shows, the general one must neither replace it nor
    // come back twice: a single further press has to empty the screen.
    tell(GENERAL);
    expect(reached()).toEqual([PAYMENT.title]);
    close();
    expect(reached()).toEqual(then);
    if (then.length > 0) close();
    expect(reached()).toEqual([]);
  }
});
