/*
 * Draws the sheet and its interruptions inside a window place and drives them mostly through the
 * store. The tests check what can be found and pressed after each change: which notice lies on
 * top, what survives below it, and how long presses are held off. Setting the store's state
 * directly shows a sheet at once, without the delay of `openBottomSheet`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { Text } from '@/kit/text/text';
import { WindowPlace } from '@/platform/modal-window';
import { useAlertStore } from './alert-store';
import { BottomSheet } from './bottom-sheet';
import { useBottomSheetStore } from './bottom-sheet-store';
import { LayoutActions } from './layout-actions';

const sheet = () => useBottomSheetStore.getState();

// The store outlives each test, so it is emptied before drawing; BottomSheet then builds nothing
// until something shows.
beforeEach(() => {
  useBottomSheetStore.setState({ isVisible: false, content: null, interruptions: {} });
  render(<BottomSheet />, { wrapper: WindowPlace });
});

test('a sheet that was interrupted comes back with what was typed', () => {
  const content = <TextInput aria-label="Código" />;
  act(() => useBottomSheetStore.setState({ isVisible: true, content, closeInOverlay: false }));
  const field = screen.getByLabelText('Código');
  act(() => sheet().interrupt('noConnection', <Text>Sin conexión</Text>));
  expect(screen.getByText('Sin conexión')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Código')).toBeNull();
  act(() => sheet().endInterruption('noConnection'));
  // The same field, not one that was built anew: what stands in it was never lost.
  expect(screen.getByLabelText('Código')).toBe(field);
});

test('what may not be dismissed is never hidden by anything lesser', () => {
  const notice = (title: string) => ({
    title,
    actions: [{ text: `Cerrar ${title}`, closeModal: true }],
  });
  // The order of INTERRUPTIONS decides, not the order of arrival: 'security' stands after
  // 'sessionEnded' there and stays on top though it came first. The query throws if it finds two
  // headings, so it also proves that the lesser notice is hidden.
  act(() => LayoutActions.interrupt('security', notice('Riesgo')));
  act(() => LayoutActions.interrupt('sessionEnded', notice('Sesión')));
  act(() => useBottomSheetStore.setState({ isVisible: true, content: <Text>Lista</Text> }));
  expect(screen.queryByRole('heading')).toHaveTextContent('Riesgo');
});

test('a button of an interruption closes that alone', async () => {
  act(() => useBottomSheetStore.setState({ isVisible: true, content: <Text>Lista</Text> }));
  act(() =>
    LayoutActions.interrupt('sessionEnded', {
      title: 'Sesión expirada',
      actions: [{ text: 'Aceptar', closeModal: true }],
    }),
  );
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Aceptar' })));
  expect(screen.queryByText('Sesión expirada')).toBeNull();
  expect(screen.getByText('Lista')).toBeOnTheScreen();
});

test('whatever comes up, or comes back, takes no press that was meant for something else', () => {
  jest.useFakeTimers();
  const { setState } = useBottomSheetStore;
  const { showAlert, closeAlert } = useAlertStore.getState();
  // The steps build on each other, and each changes what the member sees: ending 'sessionEnded'
  // brings 'noConnection' back, and closing the alert brings back the sheet. The same alert shown
  // twice must raise the shield again.
  for (const change of [
    () => setState({ isVisible: true, content: <Text>Lista</Text> }),
    () => setState({ content: <Text>¿Seguro?</Text> }),
    () => sheet().interrupt('noConnection', <Text>Sin conexión</Text>),
    () => sheet().interrupt('sessionEnded', <Text>Sesión expirada</Text>),
    () => sheet().endInterruption('sessionEnded'),
    () => sheet().endInterruption('noConnection'),
    () => showAlert({ title: 'Pago rechazado' }),
    () => showAlert({ title: 'Pago rechazado' }),
    closeAlert,
  ]) {
    act(change);
    // The shield has to last 500 ms: still there at 499, gone one later.
    act(() => jest.advanceTimersByTime(499));
    expect(screen.queryByTestId('shield')).toBeTruthy();
    act(() => jest.advanceTimersByTime(1));
    expect(screen.queryByTestId('shield')).toBeNull();
  }
  jest.useRealTimers();
});

test('content that can not be drawn has a way out', () => {
  // React logs an error even when a boundary catches it; this keeps the expected one out of the
  // output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const broken = <Text>{{ not: 'a text' } as unknown as string}</Text>;
  act(() => useBottomSheetStore.setState({ isVisible: true, content: broken }));
  fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  expect(sheet().isVisible).toBe(false);
});
