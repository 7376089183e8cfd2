/*
 * Drives the purchase through the real screens against a sandbox, from the choice of type to the
 * parameters the checkout receives. open() signs a member in and mounts the routes, pick() and
 * payBy() make the choices, and handedOver() continues and returns what arrived. The cases cover
 * the contents of the request, choices that must not survive a change of method, the quantity that
 * must, and contracts or prices for which nothing may be sold. Failures are steered before open(),
 * so that the first request already meets them.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { getValueFromAsyncStorage } from '@/core/stored-values';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { goBackAndReload, navigationRef } from '@/shell/navigation';
import type { CheckoutRouteParams, PagoInfo } from '@/shell/payments/payment-context';
import { phone } from '../../../../test/device';
import { useQuickTime } from '../../../../test/quick-time';
import { requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import {
  arrives,
  openRoutes,
  openScreens,
  press,
  pressAndGoOn,
  shows,
} from '../../../../test/screen';
import { ComprarVales } from './comprar-vales';
import { ComprarValesConfirmacion } from './comprar-vales-confirmacion';

useSandbox();
useQuickTime();

/**
 * Stands for the vouchers' home, which matters here only as a route to return to.
 */
const Home = () => null;

const pick = async (name: string | RegExp) => await pressAndGoOn(name, 'radio');

/**
 * The default member has a plan with both types of voucher and a saved card with the id 55.
 */
async function open(member = '10100001') {
  await signIn(member);
  openScreens(
    { InicioVales: Home, ComprarVales },
    {
      next: { ComprarValesConfirmacion },
      others: ['DatosPagador', 'AgregarMetodoPago', 'Microfront'],
    },
  );
}

/**
 * Opens the list of methods, marks one and confirms; the choice counts only after "Aceptar".
 */
async function payBy(method: RegExp) {
  await press(/^Selecciona tu método de pago/);
  await pick(method);
  await press('Aceptar');
}

/** What the checkout is handed. */
async function handedOver() {
  await press('Continuar');
  // The request is built asynchronously after the press, so the route must be awaited before its
  // parameters are read.
  await waitFor(() => expect(openRoutes()).toContain('DatosPagador'));
  return navigationRef.currentRoute()?.params as CheckoutRouteParams;
}

/**
 * The general type does not tell which product was paid, so it is narrowed to vouchers to reach
 * infoVales.
 */
const infoValesOf = (pagoInfo: PagoInfo) =>
  (pagoInfo as PagoInfo<'vouchers'>).datosAdicionales.infoVales;

test('special vouchers are bought with a saved card, in instalments', async () => {
  await open();
  await pick('Vale Especial');
  await press('Continuar');
  await shows('200100 - 1');
  await press('Aumentar los vales');
  await press('Aumentar los vales');
  await shows('$182.700');
  await press('Aumentar las cuotas');

  // Two presses raise the quantity from 1 to 3, and a special voucher costs 58.000 plus 2.900 IVA:
  // 3 × 58.000 = 174.000, 3 × 2.900 = 8.700, together 182.700. One press makes the instalments 2.
  const infoVales = {
    tipoVale: 'especial',
    categoria: 'A',
    tieneCategoria: false,
    numFamilia: '1',
    cantidadVales: 3,
    valorNeto: 174_000,
    valorIva: 8700,
    totalPagar: 182_700,
    numCuotas: 2,
    idMetodoPago: '55',
  };
  // Compared as a whole, so that a field too many fails the test as surely as one missing.
  expect(await handedOver()).toEqual({
    flux: 'vales',
    pagoInfo: {
      requestBody: {
        requestCabecera: {
          canalIngreso: '5',
          codPlan: '20',
          codProducto: '10',
          idConcepto: 6,
          numFamilia: '1',
          numContrato: '200100',
        },
        requestRecaudoConcepto: {
          ivaTotal: 182_700,
          cantidad: 3,
          ivaValor: 8700,
          categoria: 'A',
          numFamilia: '1',
          numUsuario: '1',
          origenPago: '2',
          ciudad: '11001',
          pagador: expect.objectContaining({ numDoc: '10100001', apellidos: 'Morales Peña' }),
          tipoMetodoPago: '1',
          idMetodoPago: '55',
        },
        valoresAdicionales: [{ nombre: 'numCuotasTC', valor: 2 }],
      },
      datosAdicionales: { title: 'Compra de vales', infoVales, conceptoDetalle: 'FR-PIN' },
      navigationActions: { onBack: 'ComprarVales', onClose: 'InicioVales', fromPSE: false },
    },
  });
  // The stored id is the number 55, although the request carries it as the text '55'.
  expect(await getValueFromAsyncStorage('idMetodoPago')).toBe(55);
  // The purchase does not wait for this request, so it may come after the checkout has opened.
  await waitFor(async () => expect(await requestsTo('/modifica')).toHaveLength(1));
});

test('who changes his mind about the card leaves none of it behind', async () => {
  await open();
  await press('Continuar');
  // Sets 2 instalments for the card; the counter payment below must start from 1 again.
  await press('Aumentar las cuotas');
  await handedOver();
  navigationRef.goBack();

  await payBy(/corresponsal/);
  const cash = await handedOver();
  expect(cash.pagoInfo.requestBody).toMatchObject({
    requestRecaudoConcepto: { idMetodoPago: 'corresponsal', tipoMetodoPago: '1' },
    valoresAdicionales: [{ nombre: 'numCuotasTC', valor: 1 }],
  });
  // The card stored by the first try has to be gone once another method is handed over.
  expect(await getValueFromAsyncStorage('idMetodoPago')).toBeNull();
  navigationRef.goBack();

  await payBy(/PSE/);
  const { pagoInfo } = await handedOver();
  expect(pagoInfo.navigationActions.fromPSE).toBe(true);
  expect(pagoInfo.requestBody.requestRecaudoConcepto.tipoMetodoPago).toBe('2');
  const sent = Object.keys(pagoInfo.requestBody.requestRecaudoConcepto);
  // One name per check on purpose: arrayContaining() matches only if all the names are present, so
  // a negated check of both would pass with one of them still there.
  expect(sent).not.toEqual(expect.arrayContaining(['idMetodoPago']));
  expect(sent).not.toEqual(expect.arrayContaining(['categoria']));
  expect(pagoInfo.requestBody).not.toHaveProperty('valoresAdicionales');
  // The plan has categories, which the general voucher reports as true, though it has no category
  // itself and so sends none.
  expect(infoValesOf(pagoInfo)).toMatchObject({ tieneCategoria: true });
  expect(infoValesOf(pagoInfo)).not.toHaveProperty('numCuotas');
});

test('the number of vouchers outlives a card that is added on the way', async () => {
  await open();
  await press('Continuar');
  await press('Aumentar los vales');
  await press('Aumentar los vales');
  await press('Añadir método de pago');
  // The confirmation stays in the stack beneath the new screen, and going back reloads it.
  await arrives('InicioVales', 'ComprarVales', 'ComprarValesConfirmacion', 'AgregarMetodoPago');
  goBackAndReload();
  const { pagoInfo } = await handedOver();
  // 3 × 33.600 = 100.800; a quantity lost on the way would give 33.600.
  expect(infoValesOf(pagoInfo)).toMatchObject({ cantidadVales: 3, totalPagar: 100_800 });
});

test('without the card service vouchers are paid at the bank or at a counter', async () => {
  // Only the query for the cards fails. The prices still load, so after closing the notice the
  // member can go on with methods that need no card.
  await steer({ rule: { match: 'pago/consulta', do: 'status', status: 500 } });
  await open();
  await press('Continuar');
  await shows('Algo salió mal');
  await press('Cerrar');
  await payBy(/corresponsal/);
  const { pagoInfo } = await handedOver();
  expect(pagoInfo.requestBody.requestRecaudoConcepto.idMetodoPago).toBe('corresponsal');
  navigationRef.goBack();
  await payBy(/PSE/);
  expect((await handedOver()).pagoInfo.navigationActions.fromPSE).toBe(true);
});

test('a plan with one type of voucher asks for none, and going back asks neither', async () => {
  await open('10100014');
  await shows('$33.600');
  // ComprarVales is absent because it was replaced, not covered: going back leads straight home.
  expect(openRoutes()).toEqual(['InicioVales', 'ComprarValesConfirmacion']);
  const { pagoInfo } = await handedOver();
  expect(infoValesOf(pagoInfo)).toMatchObject({ tipoVale: 'estandar', tieneCategoria: false });
});

test('the link saves what the special vouchers cover', async () => {
  await open();
  await shows('Vale General');
  // The link belongs to the special type and must not show while the general one is chosen.
  expect(screen.queryByRole('link', { name: 'aquí' })).toBeNull();
  await pick('Vale Especial');
  await pressAndGoOn('aquí', 'link');
  await shows('Archivo descargado');
  expect([...phone.files.keys()]).toEqual(['/documents/cobertura.pdf']);
  await waitFor(() => expect(useBottomSheetStore.getState().isVisible).toBe(true));
});

test('special vouchers without a price are not sold for nothing', async () => {
  // With category B the plan counts as one with categories, so the question is asked. Special
  // vouchers are looked up under A, however, and reading the offer fails rather than yielding a
  // price of 0.
  const price = { valorBase: 1, valorIVA: 1, valorTotal: 2 };
  const categorias = [{ categoria: 'B', ...price }];
  const json = {
    responseCabecera: { messageCode: '0' },
    responseConsultaventa: { ...price, requierePin: 1, categorias },
  };
  await steer({ rule: { match: 'consulta/concepto', do: 'body', json } });
  await open();
  await pick('Vale Especial');
  await press('Continuar');
  await shows('Algo salió mal');
  await press('Cerrar');
  expect(openRoutes()).toEqual(['InicioVales']);
});

// None of these is the number 0: 1, a missing value and the text '0' all count as a need for
// vouchers. The member must therefore see an error, not an offer at 0.
test.each([{ requierePin: 1 }, {}, { requierePin: '0' }])(
  'vouchers that are needed (%j) but have no price are not sold for nothing',
  async (need) => {
    const responseConsultaventa = { valorBase: 0, valorIVA: 0, valorTotal: 0, ...need };
    const json = { responseCabecera: { messageCode: '0' }, responseConsultaventa };
    await steer({ rule: { match: 'consulta/concepto', do: 'body', json } });
    await open();
    await shows('Algo salió mal');
    await press('Cerrar');
    expect(openRoutes()).toEqual(['InicioVales']);
  },
);

// The first column only completes the title of the test; the last is the notice expected, as exact
// text or as a pattern.
test.each([
  ['in arrears', '10100010', 'Saldo en mora'],
  ['that is over', '10100012', 'Contrato Inactivo'],
  ['without benefits', '10100018', /Este plan no tiene habilitada/],
])('a contract %s buys nothing', async (_, member, expected) => {
  await open(member);
  await shows(expected);
});
