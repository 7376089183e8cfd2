import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { Live } from './live';

test('an iPhone is told what appears and what changes; the others hear it by themselves', () => {
  const announced = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const texts = () => announced.mock.calls.map(([text]) => text);
  const view = (amount: string) => (
    <>
      <Live isUrgent says="Pago exitoso">
        <Text>Pago exitoso</Text>
      </Live>
      <Live changesOnly says={amount} />
    </>
  );
  render(view('$1'));
  expect(texts()).toEqual(['Pago exitoso']);
  screen.rerender(view('$2'));
  expect(texts()).toEqual(['Pago exitoso', '$2']);
});
