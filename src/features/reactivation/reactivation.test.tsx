import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import type { ReactivacionParams } from '@/session/reactivation';
import { navigationRef } from '@/shell/navigation';
import { useQuickTime } from '../../../test/quick-time';
import { useSandbox } from '../../../test/sandbox';
import { openRoutes, openScreens, press } from '../../../test/screen';
import { ComprarReactivacion } from './comprar-reactivacion';
import { ReactivacionContrato } from './reactivacion-contrato';

useSandbox();
useQuickTime();

const Payments = () => null;

const contract = (familyNumber: string, reactivadoSaldoAFecha: number) => ({
  numContract: '200500',
  familyNumber,
  plan: { id: '20', name: 'PLENO' },
  company: { id: '10', name: 'BRIMORA' },
  cityCode: '11001',
  mail: '',
  reactivadoSaldoAFecha,
  reactivadoIvaValor: 5000,
});

const userData = {
  tipoIdentificacion: 'CC',
  numIdentificacion: '10100001',
  mail: 'elena@correo.test',
  newPersona: {
    name: { name: { firstName: 'ELENA', secondName: '', firstFamily: 'MORALES' } },
    telecom: [{ value: '3001112233' }],
  },
} as unknown as ReactivacionParams['userData'];

const open = (params?: object) =>
  openScreens(
    { Payments, ReactivacionContrato },
    { next: { ComprarReactivacion }, others: ['DatosPagador', 'InicioPago'], params },
  );

test('the family whose contract the member wants back is the one that he pays for', async () => {
  await setValueFromAsyncStorage('idMetodoPago', '56');
  open({ userData, contractsToReactivation: [contract('1', 512_000), contract('2', 90_000)] });
  expect(await screen.findByRole('button', { name: 'Continuar' })).toBeDisabled();
  fireEvent.press(screen.getByRole('radio', { name: 'Seleccionar contrato 200500-2' }));
  await press('Continuar');
  expect(await screen.findByText('$90.000')).toBeOnTheScreen();
  await press('Continuar');
  await waitFor(() => expect(openRoutes().at(-1)).toBe('DatosPagador'));
  expect(navigationRef.currentRoute()?.params).toMatchObject({
    flux: 'reactivacion',
    pagoInfo: {
      requestBody: {
        requestCabecera: { idConcepto: 13, numContrato: '200500', numFamilia: '2' },
        requestRecaudoConcepto: {
          ivaTotal: 90_000,
          ivaValor: 0,
          tipoMetodoPago: '2',
          pagador: { nombres: 'ELENA', apellidos: 'MORALES', telefono: '3001112233' },
        },
      },
      navigationActions: { onBack: 'ComprarReactivacion', onClose: 'InicioPago', fromPSE: true },
    },
  });
  // A card that was chosen for something else and given up has no part in it.
  expect(await getValueFromAsyncStorage('idMetodoPago')).toBeNull();
});

test('a single contract needs no choice', async () => {
  open({ userData, contractsToReactivation: [contract('1', 512_000)] });
  await press('Continuar');
  expect(await screen.findByText('Detalle del pago')).toBeOnTheScreen();
});

test('without contracts the member begins at the payments', async () => {
  open();
  await waitFor(() => expect(openRoutes()).toEqual(['Payments', 'InicioPago']));
});
