/*
 * Walks through the two payments that hang on a request, for an inclusion and for a new contract,
 * from the first form to the data handed to the checkout. The screens are the real ones and the
 * sandbox answers for the services, so the request number picks the case: 4568 has earlier
 * payments, 4567 has none and 4455 belongs elsewhere. The helpers below sign in, open the routes,
 * fill in the form and read what the last route was given.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/shell/navigation';
import { type CheckoutRouteParams, startParams } from '@/shell/payments/payment-context';
import { useQuickTime } from '../../../../test/quick-time';
import { eventsNamed, requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import {
  arrives,
  openRoutes,
  openScreens,
  pressOnTop as press,
  pressAndGoOn,
  shows,
} from '../../../../test/screen';
import { DetallePagoInclusion } from '../inclusion/detalle-pago-inclusion';
import { ListaAbonosInclusion } from '../inclusion/lista-abonos-inclusion';
import { SolicitudInclusion } from '../inclusion/solicitud-inclusion';
import { DetallePagoContratoNuevo } from '../new-contract/detalle-pago-contrato-nuevo';
import { ListaAbonos } from '../new-contract/lista-abonos';
import { PagoContratoNuevo } from '../new-contract/pago-contrato-nuevo';

useSandbox();
useQuickTime();

/**
 * Renders nothing: it is the route at the bottom of the stack, where leaving a flow ends.
 */
const InicioPago = () => null;
/**
 * The keys are route names and must match what the screens navigate to, hence the lower-case
 * detallePagoContratoNuevo.
 */
const NEXT = {
  ListaAbonosInclusion,
  DetallePagoInclusion,
  ListaAbonos,
  detallePagoContratoNuevo: DetallePagoContratoNuevo,
};

const mark = (name: string | RegExp) => pressAndGoOn(name, 'radio');
const type = async (label: string | RegExp, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);

/**
 * Signs in before the screens open, because their checks and loaders run for the signed-in member
 * as soon as they appear. The names in `others` are routes that a flow may end on.
 */
async function open(screens: Parameters<typeof openScreens>[0], member = '10100001', kind = 'CC') {
  await signIn(member, kind);
  const others = ['ConfirmacionPago', 'DatosPagador', 'Microfront'];
  openScreens({ InicioPago, ...screens }, { next: NEXT, others });
}

/**
 * Ignores case in the first label, as both the inclusion and the new contract are filled in
 * through this helper.
 */
async function fill(solicitud: string, valor: string) {
  await type(/^Número de solicitud$/i, solicitud);
  await type('Valor', valor);
  await press('Continuar');
}

/** What the checkout is handed. */
async function handedTo(route: string) {
  // Waits for the route first; read too early, the params would be those of the screen before.
  await waitFor(() => expect(navigationRef.currentRoute()?.name).toBe(route));
  const params = navigationRef.currentRoute()?.params as CheckoutRouteParams;
  return params.pagoInfo;
}

describe('another person in the contract', () => {
  test('is paid for by card, after the member has seen what was paid before', async () => {
    await open({ SolicitudInclusion });
    await fill('4568', '120000');
    await shows('Total Pagado: $200.000');
    // The pattern is tied to the start of the text, so the line 'Total Pagado: $200.000' is left
    // out and only the rows are compared: 80.000 + 120.000 = 200.000.
    const amounts = screen.getAllByText(/^\$/).map(({ props }) => props.children);
    expect(amounts).toEqual(['$80.000', '$120.000']);
    await press('Continuar');
    await shows('No. 200100');
    await press('Continuar');
    const { requestBody, datosAdicionales } = await handedTo('ConfirmacionPago');
    // Paying by card adds numCuotasTC before the request number, and the contract is still the
    // member's own, 200100. ivaTotal is the amount typed, not the sum paid earlier.
    expect(requestBody).toMatchObject({
      requestCabecera: { idConcepto: 5, numContrato: '200100', numFamilia: '1' },
      requestRecaudoConcepto: { ivaTotal: '120000', idMetodoPago: '55', tipoMetodoPago: '1' },
      valoresAdicionales: [
        { nombre: 'numCuotasTC', valor: 1 },
        { nombre: 'numSolicitud', valor: '4568' },
      ],
    });
    expect(datosAdicionales).toMatchObject({
      title: 'Pago inclusión beneficiario',
      conceptoDetalle: 'FR-SOL',
      infoInclusion: { solicitud: '4568', valor: '120000' },
    });
    expect(await eventsNamed('inclusion_request_success')).toHaveLength(1);
  });

  test('that nothing was paid for leads on at once, and back to what was typed', async () => {
    await open({ SolicitudInclusion });
    // One peso above the limit of 15.000.000, yet only eight digits long, so the form's own limit
    // of nine digits lets it through and the detail screen has to object.
    await fill('4567', '15000001');
    await shows(/no debe superar \$15\.000\.000/);
    expect(screen.getByRole('button', { name: 'Continuar' })).toBeDisabled();
    // The list of earlier payments is not in the stack, so going back from the detail does not
    // land on an empty list.
    expect(openRoutes()).toEqual(['InicioPago', 'SolicitudInclusion', 'DetallePagoInclusion']);
    await press(/^Selecciona tu método de pago/);
    await mark(/PSE/);
    await press('Aceptar');
    // The limit goes away with the change to PSE, which shows that it depends on the way of paying
    // and not on the amount alone.
    expect(screen.queryByText(/no debe superar/)).toBeNull();
    await press('Continuar');
    const { requestBody } = await handedTo('DatosPagador');
    // With PSE there is no method id, and no numCuotasTC next to the request number.
    expect(requestBody.requestRecaudoConcepto.idMetodoPago).toBeNull();
    expect(requestBody.valoresAdicionales).toEqual([{ nombre: 'numSolicitud', valor: '4567' }]);
    // The form must still hold what was typed, so that the member can correct it without starting
    // again.
    navigationRef.navigate('SolicitudInclusion');
    expect(await screen.findByLabelText('Valor')).toHaveProp('value', '15000001');
  });

  // Each row breaks one rule in one field and leaves the other valid. The amount may have nine
  // digits, so ten ones are too many; '0' consists of digits but is not above zero, and '1.5'
  // fails on its point.
  test.each([
    ['', '1', /Campo requerido/],
    ['1'.repeat(21), '1', /El número de caracteres es mayor/],
    ['12a', '1', /Ingresa solo números/],
    ['.', '1', /Ingresa solo números/],
    ['4567', '0', /El.valor.ingresado.es.menor/],
    ['4567', '1.5', /Ingresa solo números/],
    ['4567', '1'.repeat(10), /El número de caracteres es mayor/],
  ])('a request %j over %j is not even asked about', async (solicitud, valor, text) => {
    await open({ SolicitudInclusion });
    await fill(solicitud, valor);
    await shows(text);
    expect(await requestsTo('numerosolicitud')).toEqual([]);
  });

  // Read as a number, 12E3456 would be in exponent form and overflow to Infinity, so the document
  // has to stay text.
  test('is paid for by a member whose passport is written as it is', async () => {
    await open({ SolicitudInclusion }, '12E3456', 'PA');
    await shows('Pasaporte');
    await shows('12E3456');
  });

  test('needs a request of the same company', async () => {
    await open({ SolicitudInclusion });
    // The credentials run out while the form is open; the member must still be told about the
    // company and not about a failed call.
    await steer({ set: { expireTokens: true } });
    await fill('4455', '1000');
    await shows(/solicitud 4455 no está asociado a la compañía BRIMORA/);
    await press('Cerrar');
    expect(screen.getByLabelText('Número de solicitud')).toHaveProp('value', '4455');
  });

  // A 500 has a status and leads to a refusal that leaves the screen. A dropped call has none and
  // is a plain error, after which the form stays open.
  test.each([
    ['refuses', { do: 'status', status: 500 }, ['InicioPago']],
    ['does not answer', { do: 'drop' }, ['InicioPago', 'SolicitudInclusion']],
  ])('when the service %s, nothing is paid', async (_, rule, routes) => {
    await open({ SolicitudInclusion });
    await steer({ rule: { match: 'numerosolicitud', ...rule } });
    await fill('4567', '1000');
    await shows('Algo salió mal');
    await press('Cerrar');
    await arrives(...routes);
  });

  test.each([
    ['of a minor', '10100016', 'TI', 'Sin Permisos'],
    ['that is collective', '10100015', 'CC', 'Sin Permisos'],
    ['in arrears', '10100010', 'CC', 'Saldo en mora'],
  ])('does not come into a contract %s', async (_, member, kind, expected) => {
    await open({ SolicitudInclusion }, member, kind);
    await shows(expected);
  });
});

test('earlier payments that can not be read are not the same as none', async () => {
  await open({ SolicitudInclusion });
  // A body of {} lacks the 'Pagos Realizados' key. An empty record under that key would mean that
  // nothing was paid, and the flow would have gone on to the detail.
  await steer({ rule: { match: 'pagosSolicitudDetallado', do: 'body', json: {}, times: 0 } });
  await fill('4567', '1000');
  await shows('Algo salió mal');
  expect(openRoutes()).not.toContain('DetallePagoInclusion');
  await press('Cerrar');
  await arrives('Microfront');
});

describe('a new contract', () => {
  const choose = async (field: string, option: string) => {
    await pressAndGoOn(field, 'combobox');
    await mark(option);
    await press('Aceptar');
    // Waits until the options are gone, so that the next choice can't press one of the sheet that
    // is closing.
    await waitFor(() => expect(screen.queryByRole('radio')).toBeNull());
  };

  test('is paid under the number of its request', async () => {
    await open({ PagoContratoNuevo });
    // The types depend on the company, so without one the field reports an error.
    await pressAndGoOn('Tipo de solicitud', 'combobox');
    await shows(/Campo requerido/);
    await choose('Compañía', 'BRIMORA');
    await choose('Tipo de solicitud', 'Plan pleno');
    // Changing the company must drop the type already chosen: 'Plan pleno' was picked under
    // BRIMORA and may not go out with the product of OVELIA.
    await choose('Compañía', 'OVELIA');
    const type = screen.getByRole('combobox', { name: 'Tipo de solicitud' });
    expect(type).not.toHaveAccessibilityValue({ text: 'Plan pleno' });
    await choose('Tipo de solicitud', 'Plan integral');
    await fill('4567', '90000');
    await shows('4567');
    await press('Continuar');
    const { requestBody, datosAdicionales } = await handedTo('ConfirmacionPago');
    // Product 20 is not 10, so idConcepto is 4, and the request number 4567 takes the place of the
    // contract number.
    expect(requestBody).toMatchObject({
      requestCabecera: {
        idConcepto: 4,
        codProducto: '20',
        codPlan: '30',
        numContrato: '4567',
        numFamilia: '1',
      },
      requestRecaudoConcepto: { ivaTotal: '90000', ciudad: '11001' },
    });
    expect(datosAdicionales).toMatchObject({
      title: 'Pago de contrato nuevo',
      newContractData: { compania: 'OVELIA', tipoSolicitud: 'Plan integral' },
    });
    expect(await eventsNamed('request_verified')).toHaveLength(1);
  });

  test('is not paid for a contract that may not', async () => {
    await signIn('10100018');
    const newContractData = {
      compania: 'BRIMORA',
      idProduct: '10',
      tipoSolicitud: 'Plan pleno',
      idPlan: '20',
      numSolicitud: '4567',
      ivaTotal: '90000',
      ivaValor: 0,
    };
    // Opens the detail directly with complete data, so the refusal has to come from that screen
    // and not from the form before it.
    const params = startParams('newContract', { newContractData });
    openScreens({ detallePagoContratoNuevo: DetallePagoContratoNuevo }, { params });
    await shows(/Este plan no tiene habilitada/);
    // The refusal must come before the payment service is asked anything.
    expect(await requestsTo('pago/consulta')).toEqual([]);
  });
});
