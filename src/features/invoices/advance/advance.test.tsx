import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/shell/navigation';
import type { CheckoutRouteParams } from '@/shell/payments/payment-context';
import { useQuickTime } from '../../../../test/quick-time';
import {
  eventsNamed,
  holdBack,
  requestsTo,
  signIn,
  steer,
  useSandbox,
} from '../../../../test/sandbox';
import { openRoutes, openScreens, pressOnTop as press, shows } from '../../../../test/screen';
import { settlementSummary } from './advance-payment';
import { DetallePagoAnticipado } from './detalle-pago-anticipado';
import { PagoAnticipado } from './pago-anticipado';

useSandbox();
useQuickTime();

const SETTLE = 'anticipo/liquida';
const InicioPago = () => null;

const more = () => press(/^Aumentar/);

async function open(member = '10100001') {
  await signIn(member);
  openScreens(
    { InicioPago, PagoAnticipado },
    { next: { DetallePagoAnticipado }, others: ['ConfirmacionPago'] },
  );
}

test('three months less the credit are paid as they were shown', async () => {
  await open();
  await more();
  await more();
  expect(screen.getByRole('button', { name: 'Continuar' })).toBeDisabled();
  await shows('$779.100');
  expect(screen.getByRole('button', { name: /^Aumentar/ })).toBeDisabled();
  fireEvent.press(screen.getByRole('checkbox', { name: /Saldo A Favor \$15\.000/ }));
  await shows('$764.100');
  await press('Continuar');
  await shows('No. 200100');
  await press('Continuar');
  await waitFor(() => expect(openRoutes()).toContain('ConfirmacionPago'));
  const params = navigationRef.currentRoute()?.params as CheckoutRouteParams;
  expect(params.pagoInfo.requestBody).toMatchObject({
    requestCabecera: { idConcepto: 10, numContrato: '200100', numFamilia: '1' },
    requestRecaudoConcepto: { ivaTotal: 764_100, ivaValor: 37_857, cantidad: 3 },
    valoresAdicionales: [
      { nombre: 'numCuotasTC', valor: 1 },
      { nombre: 'PagoAnticipo', valor: expect.stringMatching(/\|NAP:764100\|.*\|VPA:764100$/) },
    ],
  });
  expect(params.pagoInfo.datosAdicionales).toMatchObject({
    title: 'Pago Anticipado',
    valoresLiquidacion: { netoAPagar: '764100', cantidad: 3 },
  });
  expect(await eventsNamed('continue_advance_payment')).toMatchObject([
    {},
    { document_type: 'CC', document_number: 10_100_001 },
  ]);
});

test('a late answer for fewer months changes nothing', async () => {
  await open();
  await shows('Total a pagar');
  const answer = await holdBack(SETTLE);
  await more();
  await waitFor(async () => expect(await requestsTo(SETTLE)).toHaveLength(2));
  await more();
  await shows('$779.100');
  await answer();
  await new Promise((resolve) => setTimeout(resolve, 400 * 20));
  await shows('$779.100');
});

test.each([
  [
    'a month without its fee',
    'consulta/anticipo',
    { responseConsultaAnticipo: { listaMes: [3] } },
    0,
  ],
  ['a settlement without a total', SETTLE, {}, 1],
  ['a settlement of nothing', SETTLE, { responseLiquidaAnticipo: { netoAPagar: '0.00' } }, 1],
])('%s is no payment of nothing', async (_, match, answer, settled) => {
  const json = { responseCabecera: { messageCode: '0' }, ...answer };
  await steer({ rule: { match, do: 'body', json } });
  await open();
  await shows('Algo salió mal');
  expect(screen.queryByText('Total a pagar')).toBeNull();
  expect(await requestsTo(SETTLE)).toHaveLength(settled);
});

test('months that can not be settled are not counted', async () => {
  await open();
  await shows('Total a pagar');
  await steer({ rule: { match: SETTLE, do: 'status', status: 500, times: 0 } });
  await more();
  await shows('Algo salió mal');
  await press('Cerrar');
  expect(openRoutes()).toEqual(['InicioPago', 'PagoAnticipado']);
  expect(screen.getByRole('button', { name: /^Disminuir/ })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Continuar' })).toBeEnabled();
});

test.each([
  ['40', /solo es para contratos con periodicidad mensual/],
  ['7', /esta por fuera del tiempo permitido/],
])('the answer %s says why not', async (messageCode, text) => {
  const json = { responseCabecera: { messageCode } };
  await steer({ rule: { match: 'consulta/anticipo', do: 'body', json } });
  await open();
  await shows(text);
  await press('Cerrar');
  await waitFor(() => expect(openRoutes()).toEqual(['InicioPago']));
});

test('a collective contract is asked nothing', async () => {
  await open('10100015');
  await shows('Sin Permisos');
  expect(await requestsTo('consulta/anticipo')).toEqual([]);
});

test('the summary of a settlement has its sixteen values in order', () => {
  const info = {
    valorCuotaMes: '1.00',
    valorTotalCuota: '2.00',
    listaMes: [3, 4, 5],
    mesInicioAnticipo: '3',
  };
  const settlement = {
    cantidad: 1,
    baseALiquidar: '4.00',
    valorIVA: '5.00',
    descuentoAnticipo: '6.00',
    netoAPagar: '123456.78',
    anexo: '8.00',
    netoAPagarMenosSaldoAFavor: '9.00',
  };
  expect(settlementSummary(info, settlement)).toBe(
    'VCM:1.00|VDC:|VTC:2.00|SAF:|LME:3,4,5|MIA:3|TAN:|DAN:6.00|VIV:5.00|BAL:4.00|NAP:123456.78|ANE:8.00|NSF:9.00|CMA:1|DSF:|VPA:123456.78',
  );
});
