import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { VerificationCode, type VerificationCodeHandle } from './verification-code';

const boxes = () => screen.getAllByLabelText(/^Carácter/);
const code = () => boxes().map((box) => box.props.value);

const focus = jest.spyOn(TextInput.prototype, 'focus');
const focused = () => (focus.mock.contexts.at(-1) as TextInput).props['aria-label'];

test('six digits complete the code once, and clearing starts it anew', async () => {
  const user = userEvent.setup();
  const onComplete = jest.fn();
  const onChange = jest.fn();
  let handle: VerificationCodeHandle | undefined;
  render(
    <VerificationCode
      onRef={(next) => {
        handle = next;
      }}
      onComplete={onComplete}
      onChange={onChange}
    />,
  );

  for (const [index, digit] of [...'135790'].entries()) await user.type(boxes()[index], digit);

  expect(focused()).toBe('Carácter 6 de 6 del código');
  expect(onComplete.mock.calls).toEqual([[['1', '3', '5', '7', '9', '0']]]);
  expect(onChange).toHaveBeenCalledTimes(6);

  act(() => handle?.clear());
  expect(code()).toEqual(['', '', '', '', '', '']);
  expect(focused()).toBe('Carácter 1 de 6 del código');
});

test('a backspace in an empty box goes back and deletes nothing', () => {
  const onComplete = jest.fn();
  render(<VerificationCode digits={3} onComplete={onComplete} />);
  const backspace = () => fireEvent(boxes()[2], 'keyPress', { nativeEvent: { key: 'Backspace' } });
  fireEvent.changeText(boxes()[1], '5');
  fireEvent.changeText(boxes()[2], '7');
  focus.mockClear();

  backspace();
  expect(focus).not.toHaveBeenCalled();
  fireEvent.changeText(boxes()[2], '');
  backspace();

  expect(focused()).toBe('Carácter 2 de 3 del código');
  expect(code()).toEqual(['', '5', '']);
  expect(onComplete.mock.calls).toEqual([[['', '5', '7']]]);
});
