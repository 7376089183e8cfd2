import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { WindowPlace } from '@/platform/modal-window';
import { AppDynamicsMannager } from '../context/quorvane-context';
import { Text } from '../text/text';
import { Modal } from './modal';
import { ModalActions } from './modal-actions';
import { ModalHeader } from './modal-header';

test('a press beside the card asks to close, a press on it does not', () => {
  const report = jest.spyOn(AppDynamicsMannager, 'setSessionFrame');
  const onRequestClose = jest.fn();
  render(
    <Modal open appDynamics={{ moreData: 'datos' }} onRequestClose={onRequestClose}>
      <Text>Contenido</Text>
    </Modal>,
    { wrapper: WindowPlace },
  );

  fireEvent.press(screen.getByText('Contenido'));
  expect(onRequestClose).not.toHaveBeenCalled();

  fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  expect(onRequestClose).toHaveBeenCalledTimes(1);
  expect(report).toHaveBeenCalledWith('NMB Modal onRequestClose moreData: datos');
  expect(screen.getByText('Contenido')).toBeOnTheScreen();
});

test('a modal takes presses once the second of a quick pair is over, each time it opens', () => {
  jest.useFakeTimers();
  const shield = () => screen.queryByTestId('shield', { includeHiddenElements: true });
  const { rerender } = render(<Modal open />, { wrapper: WindowPlace });
  for (let opening = 0; opening < 2; opening += 1) {
    expect(shield()).toBeTruthy();
    act(() => jest.advanceTimersByTime(500));
    expect(shield()).toBeNull();
    rerender(<Modal open={false} />);
    rerender(<Modal open />);
  }
  jest.useRealTimers();
});

test("the header's close hides the modal until its caller opens it anew", async () => {
  const onPressClose = jest.fn();
  const modal = (open: boolean) => (
    <Modal open={open}>
      <ModalHeader title="Tus datos" onPressClose={onPressClose} />
    </Modal>
  );
  const { rerender } = render(modal(true), { wrapper: WindowPlace });

  fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  expect(onPressClose).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Tus datos')).toBeNull();

  rerender(modal(true));
  expect(screen.queryByText('Tus datos')).toBeNull();
  rerender(modal(false));
  rerender(modal(true));
  expect(await screen.findByText('Tus datos')).toBeOnTheScreen();
});

test('an action hands over its own name or else its position', () => {
  const onPressAction = jest.fn();
  render(
    <ModalActions
      actions={[{ text: 'No' }, { action: 'hidden' }, { text: 'Sí', action: 'send' }]}
      onPressAction={(_event, action) => onPressAction(action)}
    />,
  );
  for (const button of screen.getAllByRole('button')) fireEvent.press(button);
  expect(onPressAction.mock.calls).toEqual([[0], ['send']]);
});
