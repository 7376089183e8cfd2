import { screen } from '@testing-library/react-native';
import { ObserverContracts } from '@/session/observer-contracts';
import { useQuickTime } from '../../../test/quick-time';
import { signIn, steer, useSandbox } from '../../../test/sandbox';
import { openScreens } from '../../../test/screen';
import { ActivateInsurance } from './activation/activate-insurance';
import { CertificateTravelInsurance } from './certificate-travel-insurance';

useSandbox();
useQuickTime();

const NO_BENEFIT = 'Contrato sin beneficio';
const INACTIVE = 'Contrato Inactivo';
const ARREARS = 'Saldo en mora';
const NO_OPTION = /Este plan no tiene habilitada/;

test.each([
  ['in arrears', '10100010', {}, ARREARS, ARREARS],
  ['that ended yesterday', '10100012', {}, INACTIVE, INACTIVE],
  ['of plan 32', '10100014', {}, NO_OPTION, NO_BENEFIT],
  ['of plan 68', '10100001', { idPlan: '68' }, 'Generar', NO_BENEFIT],
  ['without the option', '10100001', { menu: {} }, NO_OPTION, NO_OPTION],
  ['of a holder without benefits', '10100018', {}, NO_OPTION, NO_OPTION],
])('a contract %s', async (_, number, change, certificates, activation) => {
  await signIn(number);
  await ObserverContracts.notify({ ...ObserverContracts.contractSelected, ...change });
  openScreens({ certificateTravelInsurance: CertificateTravelInsurance });
  expect(await screen.findByText(certificates)).toBeOnTheScreen();
  screen.unmount();
  openScreens({ activateInsurance: ActivateInsurance });
  expect(await screen.findByText(activation)).toBeOnTheScreen();
});

test('the server has its word, too', async () => {
  await steer({ set: { denyAccess: ['certTravel'] } });
  await signIn('10100001');
  openScreens({ certificateTravelInsurance: CertificateTravelInsurance });
  expect(await screen.findByText(NO_BENEFIT)).toBeOnTheScreen();
});
