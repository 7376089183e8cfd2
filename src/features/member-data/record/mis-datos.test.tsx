import { fireEvent, screen } from '@testing-library/react-native';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractRecord } from '@/session/records';
import { useQuickTime } from '../../../../test/quick-time';
import { signIn, steer, useSandbox } from '../../../../test/sandbox';
import { openRoutes, openScreens, press, shows } from '../../../../test/screen';
import { MisDatos } from './mis-datos';

useSandbox();
useQuickTime();

const open = () =>
  openScreens({ MisDatos }, { others: ['Microfront', 'EditarBasicos', 'MotivoEliminarCuenta'] });

test('a member reads his record; the landline is the one with the highest code', async () => {
  await signIn('10100001');
  open();
  await shows('Elena Sofía Morales Peña');
  for (const text of ['Titular', '10100001', /^10\/05\//, 'Femenino', '3000100001', '6019876543']) {
    await shows(text);
  }
  expect(screen.queryByText('6013456789')).toBeNull();
});

test('a record with gaps, which comes without its lists, shows what it has', async () => {
  await signIn('10100001');
  const identifier = [{ value: 'CC' }, { value: '10100001' }];
  const birthDate = '1981-05-10T00:00:00Z';
  const basic = { data: { identifier, name: null, gender: 'F', birthDate } };
  const telecom = { system: 'CELULAR_CONTACTO_PRINCIPAL', value: 3001112233 };
  const contact = { address: { text: 'CALLE 1', city: { name: null } }, telecom };
  await steer({ rule: { match: 'basicData', do: 'body', json: basic } });
  await steer({ rule: { match: 'contactInformation', do: 'body', json: contact } });
  open();
  for (const text of ['10/05/1981', 'Femenino', '3001112233', 'CALLE 1']) await shows(text);
});

test.each<[string, Partial<ContractRecord>, string]>([
  ['in arrears', { suspendedForNonPayment: true }, 'Saldo en mora'],
  [
    'suspended and over',
    { nameStateContract: 'SUSPENDIDO', fechaFinVigencia: '2020-01-01' },
    'Contrato Inactivo',
  ],
  [
    'without the option',
    { menu: {} },
    'Este plan no tiene habilitada la funcionalidad seleccionada.',
  ],
  [
    'without it, of a beneficiary',
    { menu: {}, nameRol: 'Beneficiario', suspendedForNonPayment: true },
    'Información básica',
  ],
  [
    'without it, during a journey',
    { menu: {}, exclusionCause: 'SUSPENSION POR VIAJE' },
    'Información básica',
  ],
])('a contract %s', async (_, different, expected) => {
  await signIn('10100001');
  await ObserverContracts.notify({ ...ObserverContracts.contractSelected, ...different });
  // The data come when the access is settled.
  await steer({ rule: { match: 'basicData', do: 'delay', ms: 4000 } });
  open();
  await shows(expected);
});

test('the data stay after the alert of an access check that failed', async () => {
  await signIn('10100001');
  await steer({ rule: { match: 'validate-access', do: 'status', status: 500, times: 0 } });
  open();
  await shows('Algo salió mal');
  fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  await shows('Información básica');
  expect(openRoutes()).toEqual(['MisDatos']);
});

test('without the record the alert leads home', async () => {
  await signIn('10100001');
  await steer({ rule: { match: 'basicData', do: 'body', json: { data: [] } } });
  open();
  await shows('Algo salió mal');
  fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  expect(openRoutes()).toContain('Microfront');
});

test("members of the bank's plan change their data by telephone", async () => {
  await signIn('10100013');
  open();
  await press('Editar información de contacto');
  await shows('Acceso Restringido');
  // The sheet's handle has the same name.
  fireEvent.press(screen.getAllByRole('button', { name: 'Cerrar' })[1]);
  await press('Editar información básica');
  await shows('Aviso importante');
  // His data stay, and the ways to what he may change.
  await shows('Información básica');
  expect(openRoutes()).toEqual(['MisDatos']);
});

test('a cancelled contract takes no changes of the basic data', async () => {
  await signIn('10100011');
  open();
  await shows('Información básica');
  expect(screen.queryByRole('button', { name: 'Editar información básica' })).toBeNull();
});

test('an account is deleted only after a question', async () => {
  await signIn('10100001');
  open();
  await press('Eliminar cuenta');
  await press('Cancelar');
  await press('Eliminar cuenta');
  expect(openRoutes()).toEqual(['MisDatos']);
  await press('Continuar');
  expect(openRoutes()).toEqual(['MisDatos', 'MotivoEliminarCuenta']);
});
