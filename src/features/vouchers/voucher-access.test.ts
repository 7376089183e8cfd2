/*
 * Checks the rules on who may open and buy vouchers, and how the answer on prices is read. The
 * cases for accessVales() need no request, as it decides on the contract alone. The others sign in
 * first, since the query takes the person from storage, and steer the answer where its form
 * matters. Most contracts are the selected one with a few fields changed.
 */
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractRecord } from '@/session/records';
import { requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import { accessComprarVales, accessVales, validateRequiredVales } from './voucher-access';

useSandbox();

const CONCEPT = 'consulta/concepto';
/**
 * Dates this far off keep the outcome independent of the day on which the tests run.
 */
const LATER = '2999-01-01T00:00:00';
const OVER = '2000-01-01T00:00:00';
const TRAVELLING = { exclusionCause: 'SUSPENSION POR VIAJE' };

/**
 * Reads the selected contract when called, so after signIn() the changes lie over that member's
 * contract.
 */
const selectedWith = (different: object) =>
  ({ ...ObserverContracts.contractSelected, ...different }) as ContractRecord;

test.each([
  [{ fechaFinVigencia: LATER }, [true, true, true]],
  [{ fechaFinVigencia: LATER, nameStateContract: 'SUSPENDIDO' }, [true, true, true]],
  [{ fechaFinVigencia: LATER, nameStateContract: 'RETIRADO' }, [false, true, true]],
  [{ fechaFinVigencia: OVER }, [false, true, true]],
  [{ fechaFinVigencia: LATER, famUsr: '' }, [false, false, false]],
])('a contract with %j may buy, see its own, see used ones: %j', (different, expected) => {
  // The family number comes first so that a case can override it, as the last one does with an
  // empty text.
  const access = accessVales(selectedWith({ famUsr: '1', ...different }));
  expect([
    access.hasAccessComprarVales,
    access.hasAccessDisponibles,
    access.hasAccessConsumidos,
  ]).toEqual(expected);
});

it('asks for the prices as the back office numbers products and documents', async () => {
  await signIn('10100001');
  await validateRequiredVales();
  // A code of two digits stays the number 12, while the member's own code went out as the text
  // '01'. Product 20 likewise turns concept '6' into '7'.
  await setValueFromAsyncStorage('codTipoDocumento', 12);
  await validateRequiredVales(selectedWith({ numContrato: '200300', idProduct: '20' }));
  const sent = (await requestsTo(CONCEPT)).map(({ payload }) => [
    payload.requestCabecera.idConcepto,
    payload.requestConsultaConcepto.tipoDoc,
    payload.requestConsultaConcepto.numDoc,
  ]);
  expect(sent).toEqual([
    ['6', '01', '10100001'],
    ['7', 12, '10100001'],
  ]);
});

/**
 * The parameters are unknown because the difference between the number 0 and the text '0' is what
 * the cases are about.
 */
const prices = (valorTotal: unknown, valorBase: unknown, requierePin: unknown) => ({
  responseCabecera: { messageCode: '0' },
  responseConsultaventa: { valorTotal, valorBase, requierePin },
});

test.each([
  [prices(0, 0, 0), false],
  [prices(0, 0, 1), true],
  [prices('0', '0', '0'), true],
])('%j: vouchers are used: %s', async (json, expected) => {
  await signIn('10100001');
  await steer({ rule: { match: CONCEPT, do: 'body', json } });
  expect(await validateRequiredVales()).toBe(expected);
});

// A refused query and one without a record must both fail. Read as "uses none", the first would
// pass for a plan without vouchers, as its prices are all 0.
test.each([
  [{ ...prices(0, 0, 0), responseCabecera: { messageCode: '1' } }],
  [{ responseCabecera: { messageCode: '0' } }],
])('%j says nothing about vouchers', async (json) => {
  await signIn('10100001');
  await steer({ rule: { match: CONCEPT, do: 'body', json } });
  await expect(validateRequiredVales()).rejects.toThrow();
});

// The first case meets two reasons at once and so fixes their order: a suspension past its end
// date comes before arrears. In the second the same suspension is still in force, and arrears
// decide.
test.each([
  [{ ...TRAVELLING, fechaFinVigencia: OVER, suspendedForNonPayment: true }, 'contratoSuspendido'],
  [{ ...TRAVELLING, suspendedForNonPayment: true }, 'suspendedForNonPayment'],
  [{ idPlan: '' }, 'namePlan'],
])('no vouchers are sold to a contract with %j: %s', async (different, code) => {
  await signIn('10100001');
  expect(await accessComprarVales(selectedWith(different))).toBe(code);
});

// The counterpart to the first case above: suspension alone does not stop a sale.
it('sells vouchers to a suspended contract that is still in force', async () => {
  await signIn('10100019');
  expect(await accessComprarVales()).toMatchObject({
    responseConsultaventa: { valorTotal: expect.any(Number) },
  });
});
