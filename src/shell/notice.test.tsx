/*
 * Checks what a press in a notice does: which handlers run, in which order, and whether the sheet
 * closes. The notice is mostly drawn without the sheet around it, so whether it is open is read
 * from the store, which show sets to visible beforehand. Handlers take part through what they
 * return, with 'dontClose' as the answer that keeps the sheet.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WindowPlace } from '@/platform/modal-window';
import { BottomSheet } from './bottom-sheet';
import { useBottomSheetStore } from './bottom-sheet-store';
import { GeneralOpenBottomSheet } from './notice';
import type { PropsModal } from './notice-types';

const isOpen = () => useBottomSheetStore.getState().isVisible;

function show(notice: PropsModal) {
  useBottomSheetStore.setState({ isVisible: true });
  render(<GeneralOpenBottomSheet propsModal={notice} />);
}

/**
 * The async act lets promises returned by the handlers settle before the caller goes on to its
 * checks.
 */
async function press(name: string) {
  await act(async () => {
    fireEvent.press(screen.getByRole('button', { name }));
  });
}

const stay = () => 'dontClose';
const go = () => undefined;
/**
 * Without closeModal an entry doesn't close the sheet by itself, which leaves the decision to the
 * handlers.
 */
const staying = [{ text: 'Aceptar' }];

// With a list whose entry doesn't close, one handler that returns something other than 'dontClose'
// is enough to close. Without a list that answer has no effect, but a rejected promise keeps the
// sheet open.
test.each<[when: string, notice: PropsModal, stillOpen: boolean]>([
  ['without a list, whatever the handlers say', { textoBtn: 'Aceptar', onPressBtn: stay }, false],
  ['on an entry that closes', { actions: [{ text: 'Aceptar', closeModal: true }] }, false],
  ['on an entry that does not close', { actions: staying }, true],
  ['when a handler lets it', { actions: staying, onPressClose: stay, onPressBtn: go }, false],
  ['when no handler lets it', { actions: staying, onPressClose: stay, onPressBtn: stay }, true],
  ['with an empty list', { actions: [], textoBtn: 'Aceptar' }, true],
  ['when a handler fails', { textoBtn: 'Aceptar', onPressBtn: () => Promise.reject() }, true],
])('a press closes the sheet: %s', async (_, notice, stillOpen) => {
  show(notice);
  await press('Aceptar');
  expect(isOpen()).toBe(stillOpen);
});

test('a press leaves the sheet that a handler has put in place of the notice', async () => {
  const next = <></>;
  // Returns undefined, which would normally close the sheet. The changed content in the store is
  // what has to prevent it.
  const onPressBtn = () => useBottomSheetStore.setState({ content: next });
  const content = <GeneralOpenBottomSheet propsModal={{ textoBtn: 'Aceptar', onPressBtn }} />;
  // The notice is put into the store too, since that is where the handler replaces it.
  useBottomSheetStore.setState({ isVisible: true, content });
  render(<BottomSheet />, { wrapper: WindowPlace });
  await press('Aceptar');
  expect(useBottomSheetStore.getState()).toMatchObject({ isVisible: true, content: next });
});

test('"Llamar" stands first, runs the handlers in their order and dials last', async () => {
  // The callback uses heard, which is declared further down. That works because it runs at the
  // press, after the declaration.
  const openURL = jest.spyOn(Linking, 'openURL').mockImplementation(async () => {
    heard.push('dials');
  });
  const heard: unknown[] = [];
  // The empty title may not win over titulo, whose text is expected as the heading.
  show({
    titulo: 'Aviso',
    title: '',
    textoBtn: 'Cerrar',
    showCall: true,
    onPressBtn: () => heard.push('onPressBtn'),
    onPressClose: () => heard.push('onPressClose'),
    onPressAction: (_, key) => heard.push(key),
  });
  expect(screen.getByRole('heading', { name: 'Aviso' })).toBeOnTheScreen();
  await press('Llamar');
  // The call button brings a key of its own, 'openCall', instead of a position.
  expect(heard).toEqual(['openCall', 'onPressClose', 'onPressBtn', 'dials']);
  await press('Cerrar');
  // The fifth thing heard is the key of 'Cerrar': position 1, because 'Llamar' takes position 0.
  expect(heard[4]).toBe(1);
  openURL.mockRestore();
});

test('a button that is still at work does nothing more; the others do', async () => {
  const deletions: Array<() => void> = [];
  // A deletion stays pending until its stored resolver is called, so the length of deletions
  // counts the presses that got through.
  const onPressAction = jest.fn(
    (_, key) => key === 'delete' && new Promise<void>((resolve) => deletions.push(resolve)),
  );
  show({
    actions: [
      { text: 'Cancelar', action: 'cancel', closeModal: true },
      { text: 'Eliminar', action: 'delete' },
    ],
    onPressAction,
  });
  await press('Eliminar');
  await press('Eliminar');
  expect(deletions).toHaveLength(1);
  // Ends the first deletion, after which the same button has to work again.
  await act(async () => deletions[0]());
  await press('Eliminar');
  expect(deletions).toHaveLength(2);
  // The second deletion is still pending here, and the other button has to respond all the same.
  await press('Cancelar');
  expect(isOpen()).toBe(false);
});
