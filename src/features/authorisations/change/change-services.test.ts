/*
 * Exercises the calls behind a change against the sandbox: the lists, the PDF, the time limit and
 * the renewal. They fail in different ways, and the tests pin that down. The lists and the renewal
 * reject, `crearPdfAutorizaciones` resolves to undefined, and `obtenerValorANS` resolves to a
 * value without `members`. Callers rely on these differences, for example when filing stops for
 * want of a form.
 */
import { phone } from '../../../../test/device';
import { requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import {
  consultarCiudadesAutorizaciones,
  consultarServiciosNoAutorizados,
} from '../request/request-options';
import {
  ampliarVigenciaService,
  type ChangeAuthorizationRequest,
  consultarCiudadesNuevo,
  crearPdfAutorizaciones,
  homologarTipoDocumentoUlvex,
  obtenerValorANS,
} from './change-services';

useSandbox();
beforeEach(() => signIn('10100001'));

const change: ChangeAuthorizationRequest = {
  dataUser: { typeDocument: 'CC', numDocument: '10100001', numContract: '200100' },
  dataRequest: {
    idAuthorization: '80001',
    typeAuthorization: 2,
    reasonChange: 'Otro cambio',
    descReasonChange: 'Me queda lejos',
    attentionLocation: ' ',
    cityProvideService: 'BOGOTA NORTE',
    phone: '',
    mobile: '3001234567',
    email: 'elena@correo.test',
    statusAppoinment: true,
    dateAppoinment: '',
  },
};
const PDF = 'app-generate-pdf-renew-novelty';

it.each([
  ['listaServiciosAutorizaciones', consultarServiciosNoAutorizados],
  ['DepartamentosDANE', consultarCiudadesAutorizaciones],
  ['SucursalesReembolsos', consultarCiudadesNuevo],
  ['TiposDocumentoConector', homologarTipoDocumentoUlvex],
])(
  '%s comes under its name, after a refusal too, and fails with the server',
  async (list, read) => {
    // The refusal holds for one request only, so the read must get past it by itself to return a
    // list. The status 500 below has no such limit, and there the read has to reject.
    await steer({ rule: { match: list, do: 'status', status: 401, times: 1 } });
    const answer: Record<string, unknown[]> = await read();
    expect(answer[list].length).toBeGreaterThan(0);
    await steer({ rule: { match: list, do: 'status', status: 500 } });
    await expect(read()).rejects.toThrow('Status code invalid');
  },
);

it('makes the PDF of a change into a form, ready to be sent', async () => {
  // Replacing `append` lets the test see the part as the plain object that was passed in. It is
  // restored below, so that later tests get the real one.
  const append = jest.spyOn(FormData.prototype, 'append').mockImplementation(() => {});
  await expect(crearPdfAutorizaciones(change)).resolves.toBeInstanceOf(FormData);
  // The simulated phone keeps its files as pairs of path and base64 content, which is why the
  // document is decoded before its first letters are compared.
  const [[path, document]] = [...phone.files];
  expect(path).toMatch(/^\/cache\/RU_ZOD_80001_\d{8}-\d{6}\.pdf$/);
  expect(atob(document)).toMatch(/^%PDF/);
  // The name in the form is the path without its folder, so the authorisation number 80001 and the
  // time of writing travel with the file.
  const part = { uri: path, type: 'application/pdf', name: path.replace('/cache/', '') };
  expect(append.mock.calls).toEqual([['file', part]]);
  append.mockRestore();
  const [{ headers, payload }] = await requestsTo(PDF);
  expect(headers).toMatchObject({ numcontract: '200100' });
  expect(payload.dataUser).toEqual(change.dataUser);
});

it.each([
  ['the server fails', { do: 'status', status: 500 }],
  ['the answer holds no document', { do: 'body', json: { data: [{}] } }],
  ['the answer is a web page', { do: 'html' }],
])('has no form and no file when %s', async (_, rule) => {
  // The three rules differ in kind: an error status, a good answer without a document, and an
  // answer that is not JSON. Each must end before a file is written, since without a form the
  // caller has nothing to remove.
  await steer({ rule: { match: PDF, ...rule } });
  await expect(crearPdfAutorizaciones(change)).resolves.toBeUndefined();
  expect(phone.files.size).toBe(0);
});

it('asks the back office how long it takes with its own credentials, and never fails', async () => {
  await expect(obtenerValorANS('91906')).resolves.toEqual({ members: { ans: 600 } });
  await expect(obtenerValorANS('../91906')).resolves.toBeInstanceOf(Error);
  await steer({ rule: { match: 'MotivoTramite', do: 'status', status: 401 } });
  await expect(obtenerValorANS('91906')).resolves.not.toHaveProperty('members');
  // Three calls leave two requests: the reason with '../' does not get as far as this service, and
  // the 401 is not followed by a second try.
  expect(await requestsTo('MotivoTramite')).toHaveLength(2);
});

it('renews what can be renewed', async () => {
  // The number of the authorisation is found by its type in `serviceRequest.identifier`; the list
  // of the patient may be empty.
  const renew = (value: string) =>
    ampliarVigenciaService({
      patient: { identifier: [] },
      serviceRequest: { identifier: [{ type: 'NUMERO_AUTORIZACION', value }] },
    });
  await expect(renew('80001')).resolves.toHaveProperty('period.end');
  await expect(renew('80002')).rejects.toThrow('invalid status code');
});
