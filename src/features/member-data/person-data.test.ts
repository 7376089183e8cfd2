import { readAt, readList } from '@/core/read';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { type CoverPerson, getDataPersonCoverage } from '@/session/cover-person';
import { requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import type { ContactUpdateValues } from './person-changes';
import {
  ActualizarDatosPersonales,
  CrearNovedad,
  deleteUser,
  getHistoricoUsuario,
  historicoDetallesUsuario,
  historicoUsuario,
  serviceListaMotivos,
} from './person-data';

useSandbox();
beforeEach(() => signIn('10100001'));

const CHANGES = 'novedadesdatosbasicos';
const DATA_CHANGE = { listaCambios: 'GENERO@M@F', listaArchivos: '0.pdf' };

const elena = async (secondName: string): Promise<CoverPerson> => {
  const person = (await getDataPersonCoverage()) as CoverPerson;
  return { ...person, name: { name: { ...person.name.name, secondName } } };
};

it('names every value in the path, and says null for one that is missing', async () => {
  const changes = await historicoUsuario({ codtiponovedad: 5, perscodigo: '510100001' });
  expect(readList(readAt(changes, 'listaNovedades')).length).toBeGreaterThan(0);
  const details = await historicoDetallesUsuario({ codnovedad: 58 });
  expect(details).toMatchObject({ ListaCambios: [{}, {}] });
  await historicoUsuario({ codtiponovedad: 5, perscodigo: '' });
  await setValueFromAsyncStorage('user_codigo', 42);
  await getHistoricoUsuario();
  const paths = (await requestsTo(CHANGES)).map(({ path }) => path.split(`${CHANGES}/`)[1]);
  const list = (person: string) =>
    `codtiponovedad/5/codestadonovedad/null/compania/null/regional/null/perscodigo/${person}/fechainicio/null/fechafin/null`;
  expect(paths).toEqual([`${list('510100001')}/`, 'codnovedad/58/', `${list('')}/`, list('42')]);
});

it('lets no value lead to another service', async () => {
  await expect(historicoDetallesUsuario({ codnovedad: '../../x' })).rejects.toThrow();
  expect(await requestsTo(CHANGES)).toEqual([]);
});

it('files a change again when its credentials have lapsed, and sends nothing else', async () => {
  const person = await elena('undefined');
  await steer({ rule: { match: `${CHANGES}/crear`, do: 'status', status: 401, times: 1 } });
  expect(await CrearNovedad(person, DATA_CHANGE)).toMatchObject({
    codigoNovedad: expect.any(Number),
  });
  const [refused, filed, ...more] = await requestsTo(CHANGES);
  expect([refused.status, filed.status, more]).toEqual([401, 200, []]);
  expect(filed.payload).toEqual(refused.payload);
  expect(filed.payload.datosGenerales).toMatchObject({
    persCodigo: '510100001',
    segundoNombre: 'undefined',
    listaDocumentos: '0.pdf',
  });
  expect(await requestsTo('personas/actualizar')).toEqual([]);
});

const VALUES = {
  telefono_cont: '',
  celular_cont: '3001234567',
  correo_cont: 'elena@correo.test',
  direccion_cont: 'CALLE 1',
  cod_ciu: '11001',
} as ContactUpdateValues;

it('sends contact data as the back office wants them', async () => {
  expect(await ActualizarDatosPersonales(await elena('undefined'), VALUES)).toMatchObject({
    errorDetalle: { errorCode: 'OK' },
  });
  await ActualizarDatosPersonales(await elena(''), { ...VALUES, telefono_cont: '6011234567' });
  const sent = (await requestsTo('personas/actualizar')).map(({ payload: { persona } }) => [
    persona[0].personaNatural.datosBasicos.segundoNombre,
    persona[0].personaNatural.datosDeContacto[0].telefono.telefono,
  ]);
  expect(sent).toEqual([
    [null, 0],
    ['', '6011234567'],
  ]);
});

it('sends no contact data of a person without an address', async () => {
  const person = { ...(await elena('')), address: [] };
  await expect(ActualizarDatosPersonales(person, VALUES)).rejects.toThrow();
  expect(await requestsTo('personas/actualizar')).toEqual([]);
});

const ACCOUNT = { channel: 1, documentType: 'CC', documentNumber: '10100001' } as const;

test.each<[name: string, match: string, call: () => Promise<unknown>, message: string]>([
  ['historicoUsuario', CHANGES, () => historicoUsuario({}), 'Status code invalid'],
  ['serviceListaMotivos', 'ListaMotivos', () => serviceListaMotivos(), 'Status code invalid'],
  ['deleteUser', 'delete-user', () => deleteUser(ACCOUNT), 'Invalid status code: 500'],
])('%s fails with its own text', async (_, match, call, message) => {
  await expect(call()).resolves.toBeTruthy();
  await steer({ rule: { match, do: 'status', status: 500 } });
  await expect(call()).rejects.toThrow(message);
});
