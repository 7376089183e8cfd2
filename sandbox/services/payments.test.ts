import { app, resetSandbox } from '../app';
import { API, PORTAL } from '../router';
import { testClient } from '../test-client';

const CARDS = `${API}metodospago/v1.0.0/pago/`;
const ELENA = { tipoDocCliente: '1', numDocCliente: 10100001 };

beforeEach(resetSandbox);

/** Elena, ready to pay the bills of one of her contracts. */
async function payer() {
  const client = await testClient().signIn(10100001);
  const header = { codPlan: '20', codProducto: '10', idConcepto: '1', numContrato: '200100' };
  return {
    client,
    async owed() {
      const payload = { requestCabecera: { canalIngreso: '5', ...header } };
      const { body } = await client.send('POST', `${API}recaudo/v1.0.0/consulta/concepto`, payload);
      const months: { valorPeriodo: string }[] = body.responseConsultaCartera.estadoCuenta;
      return months.filter(({ valorPeriodo }) => valorPeriodo !== '0').length;
    },
    async pay(tipoMetodoPago: string, idMetodoPago: number | string) {
      const path = `${PORTAL}transaction-rest/transaction/raised-concept`;
      const { body } = await client.send('POST', path, {
        requestCabecera: { ...header, numFamilia: '1' },
        requestRecaudoConcepto: { tipoMetodoPago, idMetodoPago, ivaTotal: 265000, pagador: {} },
      });
      return body.data[0];
    },
    async state(id: string) {
      const path = `${PORTAL}transaction-rest/transaction/state?idtransaccion=${id}`;
      return (await client.send('GET', path)).body.data[0].informacionPago.estadoTransaccion;
    },
  };
}

it('takes a paid month off the bill, and nothing for a refused card', async () => {
  const { client, owed, pay, state } = await payer();
  const before = await owed();
  const { responseRecaudoConcepto } = await pay('1', 55);
  expect(await state(responseRecaudoConcepto.idTransRecaudo)).toBe('10');
  expect(await owed()).toBe(before - 1);

  const card = { ...ELENA, numTarjeta: '4000000002', productos: '10' };
  await client.send('POST', `${CARDS}agrega`, { requestMetodoPago: card });
  const { body } = await client.send('POST', `${CARDS}consulta`, { requestMetodoPago: ELENA });
  const refused = await pay('1', body.responseMetodoPago.metodoPago.at(-1).idMetodoPago);
  expect(refused.responseRecaudoConcepto).toBeNull();
  expect(await owed()).toBe(before - 1);
});

it('leaves a transfer pending until the member has answered at his bank', async () => {
  const { owed, pay, state } = await payer();
  const before = await owed();
  const { responseRecaudoConcepto, valoresAdicionales } = await pay('4', '');
  const id = responseRecaudoConcepto.idTransRecaudo;
  expect(await state(id)).toBe('1');
  expect(await owed()).toBe(before);

  const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
  const press = { method: 'POST', headers, body: 'state=10' };
  const back = await app.request(valoresAdicionales[0].valor, press);
  expect(back.headers.get('Location')).toMatch(new RegExp(`/recaudo\\?id_pago=${id}&`));
  expect(await state(id)).toBe('10');
  expect(await owed()).toBe(before - 1);
});

it('keeps exactly one principal card, whatever is added, chosen or deleted', async () => {
  const client = await testClient().signIn(10100001);
  const change = (operation: string, request: object) =>
    client.send('POST', CARDS + operation, { requestMetodoPago: { ...ELENA, ...request } });
  const principal = async () => {
    const { body } = await change('consulta', {});
    const cards: { idMetodoPago: number; flagPrincipal: string }[] =
      body.responseMetodoPago.metodoPago;
    return cards.filter((card) => card.flagPrincipal === '1').map((card) => card.idMetodoPago);
  };

  await change('modifica', { idMetodoPago: '56', flagPrincipal: 1 });
  expect(await principal()).toEqual([56]);
  await change('elimina', { idMetodoPago: 56 });
  expect(await principal()).toHaveLength(1);
  await change('agrega', { numTarjeta: '3782820005', productos: '10;20' });
  expect(await principal()).toHaveLength(1);
  expect((await principal())[0]).toBeGreaterThan(57);
});
