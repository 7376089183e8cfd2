import { requestsTo, signIn, steer, useSandbox } from '../../test/sandbox';
import { readBills } from './bills';
import { ObserverContracts } from './observer-contracts';

useSandbox();
beforeEach(() => signIn('10100001'));
afterEach(() => jest.useRealTimers());

const period = (fechaInicioPeriodo: string, valorPeriodo: string) => ({
  fechaInicioPeriodo,
  fechaFinPeriodo: '',
  saldoAnterior: '0',
  saldoAFecha: '0',
  valorPeriodo,
  ivaValor: '0',
});

async function read(
  idFrequencyPayment: string,
  responseConsultaCartera: unknown,
  messageCode = '0',
) {
  const json = { responseCabecera: { messageCode }, responseConsultaCartera };
  await steer({ rule: { match: 'consulta/concepto', do: 'body', json } });
  return readBills({ ...ObserverContracts.contractSelected, idFrequencyPayment });
}

const bills = async (...answer: Parameters<typeof read>) => (await read(...answer)).bills;

test.each([
  ['2025-02-11T23:30:00-05:00', 'Factura nueva'],
  ['2025-02-12T00:30:00-05:00', 'Factura vencida'],
])('on %s a bill of February is a "%s"', async (now, estadoFactura) => {
  jest.useFakeTimers({ advanceTimers: true, now: new Date(now) });
  const estadoCuenta = [period('28/02/2025', '100')];
  const dates = { fechaOportuna: '06/02/2025', fechaLimite: '11/02/2025' };
  expect(await bills('4', { estadoCuenta })).toMatchObject([{ ...dates, estadoFactura }]);
});

test('a contract that is paid by the quarter has one bill for it', async () => {
  const estadoCuenta = [period('01/03/2025', '50000'), period('01/04/2025', '70000')];
  const facturacionNoMensual = { fechaInicioPerFact: '01/03/2025', fechaFinPerFact: '31/05/2025' };
  expect(await bills('2', { estadoCuenta, facturacionNoMensual })).toMatchObject([
    {
      fechaInicioPeriodo: '01/03/2025',
      fechaFinPeriodo: '31/05/2025',
      fechaLimite: '11/03/2025',
      valorPeriodo: '50000',
    },
  ]);
});

test.each([
  ['no months', '4', { estadoCuenta: [] }],
  ['nothing owed', '4', { estadoCuenta: [period('01/03/2025', '0')] }],
  ['less than a peso', '4', { estadoCuenta: [period('01/03/2025', '0.60')] }],
  ['nothing owed for the quarter', '2', { estadoCuenta: [period('01/03/2025', '0')] }],
])('%s: no bills', async (_, frequency, statement) => {
  expect(await read(frequency, statement)).toEqual({ bills: [], unread: 0 });
});

test('months without an amount or a start take none of the others away', async () => {
  const months = [
    ['01/01/2025', '100'],
    ['01/02/2025', ''],
    ['', '300'],
    ['', '0'],
    ['01/05/2025', '500'],
  ];
  const found = await read('4', {
    estadoCuenta: months.map(([start, owed]) => period(start, owed)),
  });
  expect(found.bills.map(({ valorPeriodo }) => valorPeriodo)).toEqual(['500', '100']);
  expect(found.unread).toBe(2);
});

test.each([
  ['two months', null, ['70000', '50000']],
  ['a quarter', { fechaInicioPerFact: '01/03/2025', fechaFinPerFact: '31/05/2025' }, ['50000']],
])('where nobody says how often is paid, the answer tells: %s', async (_, whole, expected) => {
  const estadoCuenta = [period('01/03/2025', '50000'), period('01/04/2025', '70000')];
  const found = await bills('', { estadoCuenta, facturacionNoMensual: whole });
  expect(found.map(({ valorPeriodo }) => valorPeriodo)).toEqual(expected);
});

test.each([
  ['the service failed', '4', { estadoCuenta: [] }, '9'],
  ['the statement is missing', '4', null, '0'],
  ['the quarter has no dates', '2', { estadoCuenta: [period('01/03/2025', '1')] }, '0'],
  ['a month has no total', '4', { estadoCuenta: [period('01/03/2025', '')] }, '0'],
])('%s: that is not the same as no bills', async (_, frequency, statement, code) => {
  await expect(read(frequency, statement, code)).rejects.toThrow();
});

test('the family is told too, for the number alone may belong to several', async () => {
  await read('4', { estadoCuenta: [] });
  const [{ payload }] = await requestsTo('consulta/concepto');
  expect(payload.requestCabecera).toEqual({
    canalIngreso: '5',
    codPlan: '20',
    codProducto: '10',
    idConcepto: '1',
    numContrato: '200100',
    numFamilia: '1',
  });
});
