import { act, render, screen, userEvent } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { VerificationCode, type VerificationCodeHandle } from './verification-code';

const boxes = () => screen.getAllByLabelText(/^Carácter/);
const code = () => boxes().map((box) => box.props.value);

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

  expect(onComplete.mock.calls).toEqual([[['1', '3', '5', '7', '9', '0']]]);
  expect(onChange).toHaveBeenCalledTimes(6);

  act(() => handle?.clear());
  expect(code()).toEqual(['', '', '', '', '', '']);
});
