/*
 * Renders three small parts of the saved cards by themselves, with data written out in the tests,
 * and checks the words and roles a member would meet. Texts are found by their exact wording, so a
 * changed mask or label shows up here first.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { RadioGroup } from '@/kit/radio/radio-group';
import { WindowPlace } from '@/platform/modal-window';
import { LastestHistoryPay } from './lastest-history-pay';
import { PaySummary } from './pay-summary';
import { PaymentKebabMenu } from './payment-kebab-menu';

// All rows have the same digits, so the masks alone tell them apart, and `getByText` fails if one
// mask appears twice. The group's value "57" equals only the `isChecked` of the first row, whose
// radio is therefore the checked one.
test('a card shows its digits in the form of its brand, and whether it pays first', () => {
  render(
    <RadioGroup value="57">
      <PaySummary cardNumber="1005" entitie="AMERICAN EXPRESS" isChecked="57" />
      <PaySummary
        cardNumber="1005"
        entitie="AMERICAN EXPRESS"
        isChecked="59"
        isGrouped
        textCheckox="Otra"
      />
      <PaySummary cardNumber="1005" entitie="VISA" isChecked="58" textCheckox="Usar esta" />
    </RadioGroup>,
  );
  expect(screen.getByText('**** ****** * 1005')).toBeOnTheScreen();
  expect(screen.getByText('**** ****** *1005')).toBeOnTheScreen();
  expect(screen.getByText('**** **** **** 1005')).toBeOnTheScreen();
  expect(screen.getByRole('radio', { name: 'Tarjeta predeterminada' })).toBeChecked();
  expect(screen.getByRole('radio', { name: 'Usar esta' })).not.toBeChecked();
});

test('an option of a plan runs once its menu has gone', async () => {
  // The expectation sits in the handler because only there can the moment be seen: a menu item
  // still on screen when the option runs would make it fail.
  const onPress = jest.fn(() => expect(screen.queryByRole('menuitem')).toBeNull());
  render(<PaymentKebabMenu name="Plan oro" options={[false, { text: 'Ver cuotas', onPress }]} />, {
    wrapper: WindowPlace,
  });
  fireEvent.press(screen.getByRole('button', { name: /^Opciones de/ }));
  fireEvent.press(await screen.findByRole('menuitem', { name: 'Ver cuotas' }));
  await waitFor(() => expect(onPress).toHaveBeenCalledTimes(1));
});

test('the latest payments are dated in words', () => {
  const sheet = { title: 'Tus últimos pagos', details: '@Plan plan oro@', description: '' };
  const payment = {
    valorRecaudos: '$ 265.000',
    fechaRecaudo: '2025-03-05',
    origenRecaudo: 'PSE',
  };
  render(<LastestHistoryPay {...sheet} content={[payment]} />);
  expect(screen.getByText('Fecha: 5 de marzo de 2025')).toBeOnTheScreen();
  expect(screen.getByText('Plan oro')).toBeOnTheScreen();
  screen.rerender(<LastestHistoryPay {...sheet} content={[]} contentNull="" />);
  expect(screen.getByText('Aún no tienes pagos registrados.')).toBeOnTheScreen();
});
