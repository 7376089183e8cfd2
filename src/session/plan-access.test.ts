/*
 * Checks which code accessMiPlan gives for the plan's home and for one contract's screens, and
 * which plan number hasBankPlan recognises. Every case passes its own contracts, so no result
 * depends on what the session holds.
 */
import { accessMiPlan, hasBankPlan } from './plan-access';
import type { ContractRecord } from './records';

/**
 * The id '5/2' becomes numContrato '5' and famUsr '2'. The differences are spread last, so they
 * replace the defaults.
 */
const contract = (id: string, different: object = {}) => {
  const [numContrato, famUsr] = id.split('/');
  return {
    numContrato,
    famUsr,
    idPlan: '20',
    idRol: '1',
    codTipoContrato: '1',
    idStateContract: '1',
    ...different,
  } as ContractRecord;
};

const OVER = { fechaFinVigencia: '2000-01-01' };
const TRAVELLING = { exclusionCause: 'SUSPENSION POR VIAJE' };

const open = contract('1/1');
const over = contract('2/1', OVER);
const beneficiary = contract('3/1', { idRol: '3' });
/**
 * Both over and suspended: the expected 'contratoSuspendido' shows that suspension is judged
 * first.
 */
const travelling = contract('4/1', { ...OVER, ...TRAVELLING });

test.each([
  ['one of two is over', open, [open, over], null],
  ['the selected one is over', over, [open, over], 'contratoCancelado'],
  ['he is a beneficiary', beneficiary, [beneficiary], 'contratoCancelado'],
  ['the session has no contracts', open, [], 'contratoCancelado'],
  ['the selected one is suspended', travelling, [travelling], 'contratoSuspendido'],
])("the plan's home when %s", (_, contractSelected, contracts, code) => {
  const onCode = jest.fn();
  const answer = accessMiPlan({ name_module: 'Mi_PLAN' }, onCode, { contracts, contractSelected });
  // [[code]] demands exactly one call of the callback, with the returned code, also when that is
  // null.
  expect([answer, onCode.mock.calls]).toEqual([code, [[code]]]);
});

// All three share number 5 and differ in famUsr. A search by number alone would find 5/1 each time
// and answer null.
test.each([
  ['5/1', null],
  ['5/2', 'hasNoAccess'],
  ['5/3', 'contratoSuspendido'],
])('the screen of contract %s, which shares its number: %s', (id, code) => {
  const session = {
    contracts: [contract('5/1'), contract('5/2', OVER), contract('5/3', TRAVELLING)],
    contractSelected: open,
  };
  const { numContrato, famUsr } = contract(id);
  const request = { name_module: 'CORRESPONDENCIA', numContrato, famUsr } as const;
  expect(accessMiPlan(request, undefined, session)).toBe(code);
});

it("fails for a contract that is not the session's, whatever is selected", () => {
  const request = { name_module: 'EDITAR_BASICOS', numContrato: '9', famUsr: '1' } as const;
  expect(() =>
    accessMiPlan(request, undefined, { contracts: [open], contractSelected: open }),
  ).toThrow();
});

// The number 55 is written without quotes in JSON, and '555' lacks the closing quote after 55, so
// neither matches.
test.each([
  ['55', true],
  [55, false],
  ['555', false],
])("the plan %j is the bank's: %s", (idPlan, expected) => {
  expect(hasBankPlan([open, contract('6/1', { idPlan })])).toBe(expected);
});
