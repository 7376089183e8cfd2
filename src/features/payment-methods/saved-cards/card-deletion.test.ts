/*
 * Checks what is left of a card and its debit when deleting the card goes wrong at different
 * points. Each case steers a few requests to fail, deletes the card, and then compares what the
 * member is told with what the services really hold.
 */
import { consultarDomiciliacion } from '@/services/automatic-debit';
import { ObserverContracts } from '@/session/observer-contracts';
import { requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { selectedContract } from '../debit';
import { consultarTarjetas } from '../read-cards';
import { eliminarMetodoPago } from './card-deletion';

useSandbox();

const DELETE = 'pago/elimina';
const BEGIN = 'domiciliacion/inscribe';
const LOOK = 'domiciliacion/consulta';
const FAILS = { do: 'status', status: 500 };

/** The card pays the selected contract in three instalments. */
test.each([
  ['is refused', [{ match: DELETE, ...FAILS }], 'failed', 1, 3],
  [
    'is heard, without an answer',
    [{ match: DELETE, do: 'drop', carriedOut: true }],
    'done',
    0,
    undefined,
  ],
  [
    'is refused, as is the debit after it',
    [
      { match: DELETE, ...FAILS },
      { match: BEGIN, ...FAILS },
    ],
    'Tu plan quedó sin pago automático',
    1,
    undefined,
  ],
  [
    'is refused when nobody can say what pays the contract now',
    [
      { match: DELETE, ...FAILS },
      { match: LOOK, do: 'delay', ms: 1 },
      { match: LOOK, ...FAILS },
    ],
    'Revisa tu pago automático',
    1,
    undefined,
  ],
])('a deletion that %s', async (_, faults, outcome, cardsLeft, instalments) => {
  await signIn('10100001');
  // Has to come before the cards are read: they are filtered by the product of the selected
  // contract.
  await ObserverContracts.notifyWithIdContract('200300', '1');
  const [card] = await consultarTarjetas();
  // Each fault is used once, so the lookups at the end get true answers. In the last case the
  // short delay uses up the first lookup, and the failure hits the one after the refused deletion.
  for (const fault of faults) await steer({ rule: { times: 1, ...fault } });
  const told = await eliminarMetodoPago(card, []).then(
    () => 'done',
    (error) => (error.shows ?? error.notice)?.title ?? 'failed',
  );
  expect(told).toBe(outcome);
  // The debit is ended once in each case, even where the card stays; the first case has its 3
  // instalments back because the card was inscribed again.
  expect(await requestsTo('domiciliacion/deshabilita')).toHaveLength(1);
  expect(await consultarTarjetas()).toHaveLength(cardsLeft);
  expect((await consultarDomiciliacion(selectedContract()))?.cuotaCantidad).toBe(instalments);
});
