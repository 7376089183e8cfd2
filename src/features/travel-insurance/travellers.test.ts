import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractBeneficiary } from '@/session/records';
import { signIn, useSandbox } from '../../../test/sandbox';
import { findTravellers } from './travellers';

useSandbox();

const FAMILY = ['ELENA_SOFIA', 'ANDRES_FELIPE', 'MATEO_', 'SARA_', 'JULIAN_'];

async function names(change: (person: ContractBeneficiary) => object = () => ({})) {
  const { contractSelected } = ObserverContracts;
  const people = contractSelected.informacionBeneficiarios ?? [];
  await ObserverContracts.notify({
    ...contractSelected,
    informacionBeneficiarios: people.map((person) => ({ ...person, ...change(person) })).reverse(),
  });
  return (await findTravellers()).map(({ nombreBeneficiario }) => nombreBeneficiario.split(',')[1]);
}

const NO_KIND = { tipoUsuario: '', codigoTipoUsuario: '' };

const ofElena = (change: object) => (person: ContractBeneficiary) =>
  person.numidentificacionbeneficiario === '10100001' ? change : {};

test('a holder acts for everybody in force, himself first; who left counts to his last day', async () => {
  await signIn('10100001');
  const found = await names();
  expect(found[0]).toBe('ELENA_SOFIA');
  expect(found.sort()).toEqual([...FAMILY].sort());
});

test.each([
  ['a beneficiary', '10100002', () => ({}), ['ANDRES_FELIPE']],
  [
    'a holder who sees only himself',
    '10100001',
    ofElena({ codigoTipoUsuario: '1' }),
    ['ELENA_SOFIA'],
  ],
  ['a beneficiary whose kind is missing', '10100002', () => NO_KIND, ['ANDRES_FELIPE']],
  [
    'a beneficiary whom the contract lists without a number',
    '10100002',
    () => ({ numidentificacionbeneficiario: '' }),
    [],
  ],
  [
    'a beneficiary who is over',
    '10100001',
    ofElena({ tipoUsuario: 'BENEFICIARIO', fechaFinVigencia: '2020-01-01T00:00:00' }),
    [],
  ],
])('%s', async (_, number, change, expected) => {
  await signIn(number);
  expect(await names(change)).toEqual(expected);
});

test('a holder without cover of his own acts for the others', async () => {
  await signIn('10100001');
  const found = await names(ofElena({ numidentificacionbeneficiario: '999' }));
  expect(found).toHaveLength(5);
});
