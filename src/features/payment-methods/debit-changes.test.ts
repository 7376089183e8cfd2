import { consultarDomiciliacion, type DomiciliacionContrato } from '@/services/automatic-debit';
import { requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import { changeDebit, endDebit } from './debit-changes';

useSandbox();

const BEGIN = 'domiciliacion/inscribe';
const END = 'domiciliacion/deshabilita';
const ASK = 'domiciliacion/consulta';

/** A card pays it in three instalments. */
const CONTRACT = { producto: '20', codigoPlan: '30', numContrato: '200300', numFamilia: '1' };
const NEXT = { idMetodoPago: '57', cuotaCantidad: 5 };

const code = (messageCode: string, more = {}) => ({
  do: 'body',
  json: { responseCabecera: { messageCode }, ...more },
});
const NEW_DEBIT = code('0', {
  responseConsultaDomiciliacion: {
    domiciliados: [{ idDomicMetPago: 999, idMetodoPago: 57, numCuotas: 5 }],
  },
});
const FAILS = { do: 'status', status: 500 };
const CUT = { do: 'drop' };

let former: DomiciliacionContrato;

beforeEach(async () => {
  await signIn('10100001');
  former = (await consultarDomiciliacion(CONTRACT)) as DomiciliacionContrato;
});

/** What the member is told of a change that fails, by its title. */
const told = async (work: Promise<void>) =>
  work.then(
    () => 'done',
    (error) => (error.shows ?? error.notice)?.title ?? 'failed',
  );

const asked = async () =>
  (await requestsTo(BEGIN)).map(({ payload }) => payload.requestInscribeDomiciliacion.numCuotas);

/** Lets the question pass that comes before all changes. */
const AT_FIRST = { match: ASK, do: 'delay', ms: 1, times: 1 };

/** An answer about another contract. */
const OTHER_CONTRACT = {
  do: 'body',
  json: { ...NEW_DEBIT.json, responseCabecera: { messageCode: '0', numContrato: '0200100' } },
};

test.each([
  ['is made', [], 'done', [5], 5],
  ['is refused', [{ match: BEGIN, ...code('5'), times: 1 }], 'failed', [5, 3], 3],
  ['is not answered', [{ match: BEGIN, ...CUT, times: 1 }], 'failed', [5, 3], 3],
  [
    'is heard but not answered',
    [AT_FIRST, { match: BEGIN, ...FAILS }, { match: ASK, ...NEW_DEBIT }],
    'done',
    [5],
    5,
  ],
  [
    'is refused, and so is the former one',
    [{ match: BEGIN, ...code('5') }],
    'Tu plan quedó sin pago automático',
    [5, 3],
    undefined,
  ],
  [
    'can not be looked up',
    [AT_FIRST, { match: BEGIN, ...FAILS }, { match: ASK, ...CUT, times: 1 }],
    'Revisa tu pago automático',
    [5],
    undefined,
  ],
  ['finds the old one still there', [{ match: END, ...FAILS }], 'failed', [], 3],
  ['is told of another contract', [{ match: ASK, ...OTHER_CONTRACT, times: 1 }], 'failed', [], 3],
  [
    'meets the monthly debit of a bank',
    [{ match: BEGIN, ...code('78'), times: 1 }],
    'Débito mensual en cuenta bancaria',
    [5, 3],
    3,
  ],
])('a new debit that %s', async (_, faults, outcome, instalments, now) => {
  for (const rule of faults) await steer({ rule });
  expect(await told(changeDebit(CONTRACT, NEXT))).toBe(outcome);
  expect(await asked()).toEqual(instalments);
  expect((await consultarDomiciliacion(CONTRACT))?.cuotaCantidad).toBe(now);
});

test('a debit that was set up elsewhere since ends for a new one, but not in place of the one seen', async () => {
  await changeDebit(CONTRACT, NEXT);
  expect(await told(endDebit(CONTRACT, former))).toBe('Tu pago automático cambió');
  expect((await consultarDomiciliacion(CONTRACT))?.cuotaCantidad).toBe(5);
  await changeDebit(CONTRACT, { ...NEXT, cuotaCantidad: 2 });
  const ended = (await requestsTo(END)).map(({ payload }) => payload);
  expect(ended.map((one) => one.requestDeshabilitaDomiciliacion.idDomicMetPago)).toEqual([
    901, 902,
  ]);
});

test('a debit has ended when it is gone, whatever the answer was', async () => {
  await steer({ rule: { match: END, ...FAILS, times: 1 } });
  expect(await told(endDebit(CONTRACT, former))).toBe('failed');
  await steer({ rule: { match: END, ...FAILS, times: 1 } });
  await steer({ rule: { match: ASK, ...code('1'), times: 1 } });
  expect(await told(endDebit(CONTRACT, former))).toBe('done');
});
