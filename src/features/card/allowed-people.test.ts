import { getValueFromAsyncStorage } from '@/core/stored-values';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractBeneficiary } from '@/session/records';
import { requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import { informacionUsuarioByParams, validarBeneficiariosMiCarne } from './allowed-people';

useSandbox();

const ELENA = '10100001';
const ANDRES = '10100002';
const MATEO = '10100003';

type Outcome = [people?: ContractBeneficiary[], isError?: true];

async function run(people: ContractBeneficiary[]) {
  const [chosen, isError] = await new Promise<Outcome>((resolve) => {
    validarBeneficiariosMiCarne(people, (...outcome) => resolve(outcome));
  });
  return isError ? 'failed' : chosen?.map((person) => person.numidentificacionbeneficiario);
}

const asked = async () =>
  (await requestsTo('/personas/')).map(({ path }) => /numidentificacion\/(\d+)/.exec(path)?.[1]);

const family = (...numbers: string[]) =>
  numbers.map((number) => {
    const { informacionBeneficiarios = [] } = ObserverContracts.contractSelected;
    const found = informacionBeneficiarios.find(
      (person) => person.numidentificacionbeneficiario === number,
    );
    return found as ContractBeneficiary;
  });

const stored = () => getValueFromAsyncStorage('beneficiariosContrato');

it('chooses the member and his children, from the last to the first', async () => {
  await signIn(ELENA);
  expect(await run(family(ELENA, ANDRES, MATEO))).toEqual([MATEO, ELENA]);
  expect(await asked()).toEqual([MATEO, ANDRES]);
  expect(await stored()).toHaveLength(2);
});

it('asks only about children when the member stands at the end', async () => {
  await signIn(ELENA);
  expect(await run(family(ANDRES, MATEO, MATEO, ELENA))).toEqual([ELENA, MATEO]);
  expect(await asked()).toEqual([MATEO, MATEO]);
});

it.each([
  ['without a birth date', { persona: [{}] }, {}],
  ['without a type of document', undefined, { tipoidentificacionbeneficiario: '' }],
])('passes over a child %s', async (_, json, different) => {
  await signIn(ELENA);
  if (json) await steer({ rule: { match: MATEO, do: 'body', json } });
  const [elena, mateo] = family(ELENA, MATEO);
  expect(await run([elena, { ...mateo, ...different }])).toEqual([ELENA]);
});

it('keeps two runs apart', async () => {
  await signIn(ELENA);
  const runs = [run(family(ELENA, MATEO)), run(family(ELENA))];
  expect(await Promise.all(runs)).toEqual([[MATEO, ELENA], [ELENA]]);
});

it('chooses no holder without benefits', async () => {
  await signIn('10100018');
  expect(await run(family('10100018'))).toEqual([]);
  expect(await stored()).toBeNull();
});

it('gives up and stores nothing when one person cannot be asked about', async () => {
  await signIn(ELENA);
  const match = `numidentificacion/${ANDRES}`;
  await steer({ rule: { match, do: 'status', status: 500 } });
  expect(await run(family(ELENA, ANDRES, MATEO))).toBe('failed');
  expect(await asked()).toEqual([MATEO, ANDRES]);
  expect(await stored()).toBeNull();
});

it('tells the callback once what it tells the caller', async () => {
  await signIn(ELENA);
  const callback = jest.fn();
  const son = { tipoidentificacion: 'TI', numidentificacion: '10100003' };
  const answer = await informacionUsuarioByParams(son, callback);
  expect(answer).toMatchObject({
    persona: [{ personaNatural: { datosBasicos: { primerNombre: 'Mateo' } } }],
  });
  await steer({ rule: { match: 'personas/', do: 'status', status: 500 } });
  const failure = new Error('Invalid response status code');
  await expect(informacionUsuarioByParams(son, callback)).rejects.toEqual(failure);
  expect(callback.mock.calls).toEqual([
    [answer, false],
    [failure, true],
  ]);
});
