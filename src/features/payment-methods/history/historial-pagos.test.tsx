/*
 * Runs the history screen against a sandboxed service, from signing in to the notices that send
 * the member away. Each test steers the service's answer before it opens the screen, because the
 * screen reads its payments as soon as it is there. The scrolling test feeds made-up heights to
 * the list, since what counts is how `grow` judges them.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useQuickTime } from '../../../../test/quick-time';
import { eventsNamed, requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { openRoutes, openScreens, pressOnTop } from '../../../../test/screen';
import { HistorialPagos } from './historial-pagos';

useSandbox();
useQuickTime();

const SERVICE = 'historical-payment-fees';
const Payments = () => null;

async function open(member = '10100001') {
  await signIn(member);
  openScreens({ Payments, HistorialPagos }, { others: ['InicioPago'] });
}

/**
 * Gives no origin of the payment, though the card puts that text in lower case: the rows can only
 * be drawn because `readTexts` yields a text for a missing field.
 */
const payment = (fechaRecaudo: string, valorRecaudos: string) => ({ fechaRecaudo, valorRecaudos });
const answer = (historicoPagoCuotas: unknown) => ({ data: [{ historicoPagoCuotas }] });

test('the payments stand in the order in which they come', async () => {
  const json = answer([payment('2025-03-05', '$ 2'), payment('2024-12-31', '$ 1')]);
  await steer({ rule: { match: SERVICE, do: 'body', json } });
  await open();
  expect(await screen.findByText('05/03/2025')).toBeOnTheScreen();
  // The newer payment is sent first and stays first: the screen neither sorts nor reverses what it
  // gets.
  expect(screen.getAllByText(/^\$ /).map(({ props }) => props.children)).toEqual(['$ 2', '$ 1']);
  expect((await requestsTo(SERVICE))[0].payload.idFrequencyPayment).toBe('4');
  expect(await eventsNamed('view_payment_history')).toHaveLength(1);
});

test('of many payments the next ones are drawn when the member nears their end', async () => {
  const years = Array.from({ length: 100 }, (_, row) => payment('2025-03-05', `$ ${row}`));
  await steer({ rule: { match: SERVICE, do: 'body', json: answer(years) } });
  await open();
  const drawn = () => screen.getAllByText(/^\$ /).length;
  const scrollTo = (y: number, height: number) =>
    fireEvent.scroll(screen.getByText('$ 0'), {
      nativeEvent: {
        contentOffset: { y },
        contentSize: { height },
        layoutMeasurement: { height: 800 },
      },
    });
  await screen.findByText('$ 0');
  // Leaves 8000 - 1000 - 800 = 6200 below the visible part, far more than two screens of 800, so
  // the first 40 payments stay alone.
  scrollTo(1000, 8000);
  expect(drawn()).toBe(40);
  // A quick finger sends many of these before the phone has drawn anything.
  for (const y of [6000, 6500, 7000]) scrollTo(y, 8000);
  // At 6000 only 1200 are left below, so 40 payments are added. The events at 6500 and 7000 still
  // tell the height 8000 and add nothing; without that check the count would pass 80.
  await waitFor(() => expect(drawn()).toBe(80));
  scrollTo(15_000, 16_000);
  // The new height lets the count grow to 120, but only 100 payments exist, so all of them are
  // drawn and no more.
  await waitFor(() => expect(drawn()).toBe(100));
});

test.each([
  ['there are none', { do: 'body', json: answer([]) }, 'No hay resultados'],
  ['the answer is no list', { do: 'body', json: answer(undefined) }, 'Algo salió mal'],
  ['the service fails', { do: 'status', status: 500 }, 'Algo salió mal'],
])('when %s, the member returns to the payments', async (_, rule, title) => {
  await steer({ rule: { match: SERVICE, ...rule } });
  await open();
  expect(await screen.findByText(title)).toBeOnTheScreen();
  await pressOnTop('Cerrar');
  await waitFor(() => expect(openRoutes()).toEqual(['InicioPago']));
});

test('a beneficiary without the option sees none', async () => {
  await open('10100002');
  expect(await screen.findByText('Sin Permisos')).toBeOnTheScreen();
  // The access checks have to come before the reading, so a refused member causes no request at
  // all.
  expect(await requestsTo(SERVICE)).toEqual([]);
});
