/*
 * Checks the history of data changes: which requests are shown and in what order, whose history
 * may be read, and what happens on refusal or failure. The tests steer the sandbox's answers
 * before opening the screen, because it starts loading at once. They then compare what is shown
 * with the requests that were really made, since a history that must stay closed must not be asked
 * for either.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { ObserverContracts } from '@/session/observer-contracts';
import { navigationRef, openRoute } from '@/shell/navigation';
import { useQuickTime } from '../../../../test/quick-time';
import { eventsNamed, requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { openScreens, press, shows } from '../../../../test/screen';
import { HistoricoDatos } from './historico-datos';

useSandbox();
useQuickTime();

/**
 * The other two routes are there so that the screen has somewhere to go back to.
 */
const open = (params?: object) =>
  openScreens({ HistoricoDatos }, { others: ['MisDatos', 'Beneficiarios'], params });

/**
 * A pending request from yesterday, well within the month. The fields in more come last and so
 * replace these.
 */
const request = (codNovedad: number, more: object = {}) => ({
  codNovedad,
  fechaNovedad: dayjs().subtract(1, 'day').format('YYYY-MM-DDTHH:mm:ss'),
  codEstadoNovedad: 1,
  ...more,
});

/** Each request has its own number as the new value, so the test can tell them apart. */
async function answer(...listaNovedades: object[]) {
  await steer({ rule: { match: 'codtiponovedad', do: 'body', json: { listaNovedades } } });
  // Details are steered for these three numbers alone; a test that checks new values has to use
  // them.
  for (const code of [31, 44, 58]) {
    // The word "undefined" as the old value must be shown as nothing, which the first test checks.
    const ListaCambios = [{ nombreCampo: 'NUMDOC', valorAnterior: 'undefined', valorNuevo: code }];
    await steer({ rule: { match: `codnovedad/${code}/`, do: 'body', json: { ListaCambios } } });
  }
}

/**
 * A relative of the signed-in member, as the list of beneficiaries names her to this screen.
 */
const SARA = { tipoId: 'TI', id: '10100004', name: 'SARA', relationship: 'HIJO(A)' };
const OF_SARA = { backView: 'Beneficiarios', ...SARA };

beforeEach(() => signIn('10100001'));

test('the newest request comes first, and a rejection is explained', async () => {
  // The numbers 31, 58, 44 are in neither rising nor falling order, so the result proves a sort.
  // The date of 44 is a UTC string, which tests the second way of reading a date.
  await answer(
    request(31, { codEstadoNovedad: 2 }),
    request(58, { codEstadoNovedad: 3, motNoAprobacion: 'Documento ilegible' }),
    request(44, {
      codEstadoNovedad: 3,
      motNoAprobacion: '-',
      fechaNovedad: dayjs().subtract(1, 'day').toDate().toUTCString(),
    }),
  );
  open();
  await shows('Finalizada');
  const numbers = screen.getAllByText(/^Nuevo:/).map(({ props }) => props.children);
  expect(numbers).toEqual(['Nuevo: 58', 'Nuevo: 44', 'Nuevo: 31']);
  expect(screen.getAllByText('Anterior: ')).toHaveLength(3);
  // Of the three, only the finished request calls for a new card.
  expect(screen.getAllByText('Si')).toHaveLength(1);

  // getByRole fails on more than one match, so this also proves that 44, rejected with a dash, has
  // no button.
  fireEvent.press(screen.getByRole('button', { name: 'Ver por qué se rechazó' }));
  await shows('Documento ilegible');
  expect(await eventsNamed('view_data_history')).toMatchObject([{ document_number: '10100001' }]);
});

test('a request that names no changes hides no other', async () => {
  // A null list must count as no changes: request 44 keeps its card, and the reading goes on to
  // 58.
  const json = { ListaCambios: null };
  await steer({ rule: { match: 'codnovedad/44/', do: 'body', json } });
  await answer(request(44), request(58));
  open();
  await shows('Nuevo: 58');
  expect(screen.getAllByText('Actualización')).toHaveLength(2);
});

test('older requests than a month are not even asked about', async () => {
  // One minute past the limit is enough to be left out. "ayer" can't be read as a date, and such a
  // request is left out too.
  const older = dayjs().subtract(1, 'month').subtract(1, 'minute');
  await answer(
    request(31, { fechaNovedad: older.format('YYYY-MM-DDTHH:mm:ss') }),
    request(44, { fechaNovedad: 'ayer' }),
  );
  open(OF_SARA);
  await shows('No hay resultados');
  // The path carries the relative's code in the back office, which differs from her document
  // number 10100004.
  expect((await requestsTo('codtiponovedad'))[0].path).toContain('/perscodigo/510100004/');
  // Both requests are dropped before their details are read, so no detail request is made.
  expect(await requestsTo('codnovedad/')).toEqual([]);

  fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  const arrival = { name: 'Beneficiarios', params: SARA };
  await waitFor(() => expect(navigationRef.currentRoute()).toMatchObject(arrival));
});

test("the member's own history never shows somebody else's", async () => {
  await answer(request(31));
  open(OF_SARA);
  await shows('Actualización');
  // The same screen is opened again without parameters. The relative named before must not linger,
  // so the second request has to carry another code.
  act(() => openRoute('HistoricoDatos'));
  await waitFor(async () => expect(await requestsTo('codtiponovedad')).toHaveLength(2));
  expect((await requestsTo('codtiponovedad'))[1].path).not.toContain('/perscodigo/510100004/');
});

// A stranger's full document is refused outright. A code without a document is ignored, and the
// member's own history is read instead, under 510100001.
test.each([
  ['a stranger', { tipoId: 'CC', id: '10100010' }, 'Sin Permisos', []],
  ['a mere code', { codigo: '510100010', name: 'CARLOS' }, 'Finalizada', ['510100001']],
])('a page that names %s shows nothing of him', async (_, named, expected, codes) => {
  open({ backView: 'Beneficiarios', ...named });
  await shows(expected);
  expect(screen.queryByText(/Carlos/i)).toBeNull();
  // Not even the stranger's contact data may be looked up.
  expect(await requestsTo('identificationNumber=10100010')).toEqual([]);
  const asked = await requestsTo('codtiponovedad');
  expect(asked.map(({ path }) => /perscodigo\/(\d+)/.exec(path)?.[1])).toEqual(codes);
});

test.each([
  ['type', { tipoId: '', id: '10100004' }],
  ['type or number', { tipoId: '', id: '' }],
])("a relative whose document has no %s isn't taken for the member", async (_, person) => {
  // The contracts lose the type as well, so the relative with a number is still found among them
  // and the loading fails for want of a type. With neither type nor number she isn't found at all.
  ObserverContracts.contracts = ObserverContracts.contracts.map((held) => ({
    ...held,
    informacionBeneficiarios: held.informacionBeneficiarios?.map((one) => ({
      ...one,
      tipoidentificacionbeneficiario: '',
    })),
  }));
  open({ ...OF_SARA, ...person });
  await shows(person.id ? 'No pudimos cargar esta información.' : 'Sin Permisos');
  expect(await requestsTo('codtiponovedad')).toEqual([]);
});

test('of a refused member nothing is read or reported', async () => {
  // Access has to be denied before the screen opens, as both the reading and the event must be
  // held back.
  await steer({ set: { denyAccess: ['misDastoHistorico'] } });
  open();
  await shows(/Este plan no tiene habilitada/);
  expect(await requestsTo('basicData')).toEqual([]);
  expect(await eventsNamed('view_data_history')).toEqual([]);
});

test('ten fit on a page', async () => {
  // Eleven requests, numbered 100 to 110, are one more than a page holds.
  await answer(...Array.from({ length: 11 }, (_, at) => request(100 + at)));
  open();
  expect(await screen.findAllByText('Actualización')).toHaveLength(10);
});

test('a failure can be tried again', async () => {
  // Fails a single time, so the second attempt gets the sandbox's usual answer.
  await steer({ rule: { match: 'codtiponovedad', do: 'status', status: 500, times: 1 } });
  open();
  await press('Reintentar');
  await shows('Finalizada');
});
