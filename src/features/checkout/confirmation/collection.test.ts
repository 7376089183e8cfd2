import { consultarDomiciliacion } from '@/services/automatic-debit';
import type { PersonaRecord } from '@/session/records';
import { storedPerson } from '@/session/signed-in-person';
import { requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { invoice } from '../payments.fixture';
import { enrolCard } from './collection';

useSandbox();

const ASK = 'domiciliacion/consulta';
const BEGIN = 'domiciliacion/inscribe';
const CONTRACT = { producto: '10', codigoPlan: '20', numContrato: '200100', numFamilia: '1' };

const enrol = async (card: string) =>
  enrolCard(invoice(card), (await storedPerson()) as PersonaRecord).catch(() => 'unknown');

test.each([
  ['is heard', { match: BEGIN, do: 'drop', carriedOut: true }, true, '55'],
  ['is not heard', { match: BEGIN, do: 'drop' }, false, undefined],
  ['can not be asked for safely', { match: ASK, do: 'status', status: 500 }, 'unknown', undefined],
])('a debit that %s, without an answer', async (_, rule, outcome, card) => {
  await signIn('10100001');
  await steer({ rule: { times: 1, ...rule } });
  expect(await enrol('55')).toBe(outcome);
  expect((await consultarDomiciliacion(CONTRACT))?.idMetodoPago).toBe(card);
});

test('a contract that a card pays already gets no second debit', async () => {
  await signIn('10100001');
  await enrol('55');
  expect(await enrol('56')).toBe(true);
  expect(await requestsTo(BEGIN)).toHaveLength(1);
});
