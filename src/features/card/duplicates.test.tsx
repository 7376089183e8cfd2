import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { GlobalData } from '@/core/global-data';
import type { PagoInfo } from '@/services/payment-context';
import { ObserverContracts } from '@/session/observer-contracts';
import { navigationRef } from '@/shell/navigation';
import { useQuickTime } from '../../../test/quick-time';
import { eventsNamed, requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import { openRoutes, openScreens } from '../../../test/screen';
import { DetalleDuplicadoCarne } from './detalle-duplicado-carne';
import { EnvioDatos } from './envio-datos';
import { ListaDuplicado } from './lista-duplicado';
import { PagoDuplicado } from './pago-duplicado';

useSandbox();
useQuickTime();
beforeEach(() => GlobalData.clear());

const Procedures = () => null;
const OTHERS = { EnvioDatos, ListaDuplicado, DetalleDuplicadoCarne };

const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', { name }));
const shows = async (text: string | RegExp) =>
  expect(await screen.findByText(text)).toBeOnTheScreen();

async function open(member = '10100001') {
  await signIn(member);
  openScreens(
    { indexMyInsurance: Procedures, PagoDuplicado },
    { next: OTHERS, others: ['DatosPagador', 'EditarContacto'] },
  );
}

const addFor = async (name: string) => press(new RegExp(`^Aumentar los carnés de ${name}`));

/** What the checkout is handed. */
async function pagoInfo() {
  await waitFor(() => expect(openRoutes()).toContain('DatosPagador'));
  const { params } = navigationRef.currentRoute() ?? {};
  return (params as { pagoInfo: PagoInfo }).pagoInfo;
}

test('cards are ordered for a family, to the address of the member, with a saved card', async () => {
  await open();
  await shows('Bogota D.C. / Bogota D.C.');
  await press(/Solicitar carnés/i);
  expect(await screen.findByRole('button', { name: 'Continuar' })).toBeDisabled();
  await addFor('ELENA');
  await addFor('ELENA');
  await addFor('MATEO');
  expect(screen.getAllByText('$64.260')).toHaveLength(1);
  await press('Continuar');
  await shows('$54.000');
  await press('Aumentar las cuotas');
  await press('Continuar');

  expect(await pagoInfo()).toEqual({
    flux: 'duplicadoCarne',
    datosAdicionales: {
      title: 'Solicitar carnés',
      isDetalleCarne: true,
      infoDuplicado: { cantidadCarnes: 3 },
      conceptoDetalle: 'FR-DPC',
    },
    requestBody: {
      requestCabecera: {
        codPlan: '20',
        codProducto: '10',
        numContrato: '200100',
        numFamilia: '1',
        idConcepto: '11',
        canalIngreso: '5',
      },
      requestRecaudoConcepto: {
        idMetodoPago: '55',
        cantidad: 3,
        numUsuario: '1',
        origenPago: '2',
        valorNeto: 54_000,
        ivaValor: 10_260,
        ivaTotal: 64_260,
        tipoMetodoPago: '1',
        ciudad: '11001',
      },
      valoresAdicionales: [
        { nombre: 'beneficiariosDuplicadoCarne', valor: 'x' },
        { nombre: 'numCuotasTC', valor: 2 },
      ],
    },
    navigationActions: {
      onBack: 'DetalleDuplicadoCarne',
      onClose: 'indexMyInsurance',
      fromPSE: false,
    },
  });
});
