/*
 * Runs the collection services as a signed-in member against the sandbox, from the way each one
 * fails to a payment followed through to its document. One contract and one payer are shared by
 * the requests below, and single tests steer the sandbox where they need a particular answer.
 * Besides the results, the recorded requests are checked for repeats, addresses and headers.
 */
import { GlobalData } from '@/core/global-data';
import { requestsTo, signIn, steer, useSandbox } from '../../test/sandbox';
import {
  askForBills,
  consultaConcepto,
  consultaValorALiquidar,
  consultaValorAnticipo,
  recaudoConcepto,
  recaudoPreventa,
  respuestaDocEquivalente,
  respuestaTransacion,
} from './collection';
import type { RecaudoConceptoRequest } from './collection-records';
import { getDynamicDataList } from './remote-lists';

useSandbox();
beforeEach(() => signIn('10100001'));

const contract = { codPlan: '20', codProducto: '10', numContrato: '200100', numFamilia: '1' };
const requestCabecera = { ...contract, canalIngreso: '5', idConcepto: '11' };
const pagador = {
  tipoDoc: 'CC',
  numDoc: '10100001',
  nombres: 'ELENA SOFÍA',
  apellidos: 'MORALES PEÑA',
  email: 'elena@correo.test',
  telefono: '3001234567',
};
/**
 * A card payment: 11,900 is the whole amount, of which 1900 is IVA, which leaves 10,000 before it.
 */
const payment: RecaudoConceptoRequest = {
  requestCabecera,
  requestRecaudoConcepto: {
    idMetodoPago: '55',
    tipoMetodoPago: '1',
    ivaTotal: 11_900,
    ivaValor: 1900,
    numUsuario: '1',
    origenPago: '2',
    pagador,
  },
};
const presale = {
  requestCabecera,
  requestPreventaConcepto: {
    numUsuario: '1',
    origenPago: '5',
    tipoMetodoPago: '4',
    telefono: '3001234567',
    categoria: null,
    pagador,
  },
};
const liquidation = {
  requestCabecera: { codPlan: '20' },
  requestLiquidaAnticipo: {
    cantidadMesesAAnticipar: 2,
    iva: '5.00',
    saldoAFavor: '0.00',
    totalAnexos: '0.00',
    valorTotalCuota: '100.00',
  },
};

// Each row holds the exact text of the failure, a piece of the address to match, the service and a
// request it accepts. The texts differ in their capitals and in whether they name the status, and
// the whole message is compared, so "Invalid status code" doesn't pass for "Invalid status code:
// 500".
it.each([
  ['Invalid status code', 'consulta/concepto', consultaConcepto, { requestCabecera }],
  ['Invalid status code: 500', 'consulta/concepto/', askForBills, { requestCabecera }],
  ['invalid status code', 'raised-concept', recaudoConcepto, payment],
  ['Invalid status code: 500', 'preventa', recaudoPreventa, presale],
  ['Invalid status code: 500', 'transaction/state', respuestaTransacion, '7001'],
  [
    'Invalid status code response',
    'documentosequivalentes',
    respuestaDocEquivalente,
    { ...contract, numDocEqui: '7001', fecha: '05/03/2026' },
  ],
  ['Invalid status code', 'consulta/anticipo', consultaValorAnticipo, { requestCabecera }],
  ['invalid status code: 500', 'anticipo/liquida', consultaValorALiquidar, liquidation],
])(
  '"%s" is how %s fails, told to the callback and the caller once each',
  async (text, match, service, request) => {
    await steer({ rule: { match, do: 'status', status: 500 } });
    const callback = jest.fn();
    // The cast is needed because the services in the table take requests of different types.
    await expect(service(request as never, callback)).rejects.toThrow(new Error(text));
    expect(callback.mock.calls).toEqual([[new Error(text), true]]);
    // A charge that may have gone through must not be tried again.
    expect(await requestsTo(match)).toHaveLength(1);
  },
);

it('takes a payment from the card to its document', async () => {
  // Half an hour before midnight the payment still belongs to 5 March, the day asked for below; a
  // shift to a time zone further ahead would already make it the 6th.
  await steer({ set: { now: '2026-03-05T23:30' } });
  const { responseRecaudoConcepto } = await recaudoConcepto(payment);
  const id = responseRecaudoConcepto?.idTransRecaudo ?? '';
  const { informacionPago } = await respuestaTransacion(id);
  expect(informacionPago.estadoTransaccion).toBe('10');

  const query = { ...contract, numDocEqui: id, fecha: '05/03/2026' };
  const found = await respuestaDocEquivalente(query);
  expect(found).toMatchObject({ numeroTransaccion: id, codigoCompania: '10' });
  const [{ path, direct }] = await requestsTo('documentosequivalentes');
  // The day is given with slashes, which would split the path, so it travels with dashes, and it
  // serves as both start and end.
  expect(path).toMatch(/\/numerofamilia\/1\/fechainicio\/05-03-2026\/fechafin\/05-03-2026$/);
  expect(direct).toBe(true);

  const callback = jest.fn();
  // The same transaction as a number instead of a text finds no document, and that is told as a
  // success with undefined, not as a failure.
  const asNumber = { ...query, numDocEqui: Number(id) as never };
  await expect(respuestaDocEquivalente(asNumber, callback)).resolves.toBeUndefined();
  expect(callback.mock.calls).toEqual([[undefined, false]]);
});

it('leaves refusals that come as a success to the caller, but not an answer without an entry', async () => {
  await steer({
    rule: { match: 'anticipo', do: 'body', json: { responseCabecera: {} }, times: 1 },
  });
  // The header has no `messageCode`, yet under status 200 the whole result comes back for the
  // caller to judge.
  await expect(consultaValorAnticipo({ requestCabecera: contract })).resolves.toEqual({
    status: 200,
    dataBody: { responseCabecera: {} },
  });
  // Here the service reads the first entry of `data` itself, so an empty list makes it throw.
  await steer({ rule: { match: 'raised-concept', do: 'body', json: { data: [] } } });
  await expect(recaudoConcepto(payment)).rejects.toThrow();
});

// A number, or zeros in front, still names the same contract. The second row's values give no
// usable number, so they count as naming none and pass.
it.each([
  ['the contract asked about', ['200100', 200100, '0200100'], 'a debt'],
  ['nobody', ['', '0', null, 'ninguno'], 'a debt'],
  ['another contract', ['200300'], 'a failure'],
])('an answer that names %s', async (_, names, expected) => {
  for (const numContrato of names) {
    // The debt block may be empty but has to be there, since the contract is only checked for
    // debts.
    const json = { responseCabecera: { numContrato }, responseConsultaCartera: {} };
    // Each rule serves one request, so that the next name in the row gets its own answer.
    await steer({ rule: { match: 'consulta/concepto', do: 'body', json, times: 1 } });
    const found = consultaConcepto({ requestCabecera }).then(
      () => 'a debt',
      () => 'a failure',
    );
    expect(await found).toBe(expected);
  }
});

it('changes with no remote list, which reaches the headers of all other services', async () => {
  const { CONCEPTO_CONSULTA, HEADER_TIPO_CONSULTA } = GlobalData.StringConstants;
  // Plays a remote list that changes an address and a header at once; the collection call must
  // ignore both, while the list call must take up the header.
  GlobalData.addStringConstants({ CONCEPTO_CONSULTA: 'elsewhere', HEADER_TIPO_CONSULTA: '7' });
  await consultaConcepto({ requestCabecera });
  await getDynamicDataList('name=Productos');
  // Put back before the assertions, so that a failing one doesn't leave the changed values to
  // later tests.
  GlobalData.addStringConstants({ CONCEPTO_CONSULTA, HEADER_TIPO_CONSULTA });
  // Finding the request under this address already shows that "elsewhere" wasn't used.
  const [collection] = await requestsTo('consulta/concepto');
  expect(collection.headers).toMatchObject({ tipoconsulta: '1', codigosistema: '01' });
  const [list] = await requestsTo('name=Productos');
  expect(list.headers).toMatchObject({ tipoconsulta: '7', codigosistema: '01' });
});
