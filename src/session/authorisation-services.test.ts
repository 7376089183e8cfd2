import { GlobalData } from '@/core/global-data';
import { requestsTo, signIn, steer, useSandbox } from '../../test/sandbox';
import {
  authorizationStateLabel,
  consultarAutorizaciones,
  Radicacion,
  validarContratoAutorizaciones,
} from './authorisation-services';
import { consultarFotosUsuario } from './portraits';

useSandbox();
beforeEach(() => signIn('10100001'));

const ELENA = { documentType: 'CC', documentNumber: '10100001' };
const PORTRAITS = 'get-portraits';
const FILING = 'radicacion';

it('enciphers the people whose portraits it asks for, anew for a repeat', async () => {
  await steer({ rule: { match: PORTRAITS, do: 'status', status: 401, times: 1 } });
  const { data } = await consultarFotosUsuario([ELENA]);
  expect(data).toEqual([{ documentNumber: '10100001', urlPhoto: expect.any(String) }]);
  const requests = await requestsTo(PORTRAITS);
  expect(requests.map(({ direct, status }) => [direct, status])).toEqual([
    [true, 401],
    [true, 200],
  ]);
  for (const { payload } of requests) {
    expect(payload).toHaveLength(1);
    expect(JSON.stringify(payload)).not.toMatch(/10100001|"CC"/);
  }
});

it('sends them in clear when the remote switch says so', async () => {
  GlobalData.addStringConstants({ CONSULTA_ENCRIPTADA_FOTO: 'false' });
  await consultarFotosUsuario([ELENA]);
  GlobalData.addStringConstants({ CONSULTA_ENCRIPTADA_FOTO: 'true' });
  expect((await requestsTo(PORTRAITS))[0].payload).toEqual([ELENA]);
});

it('tells once how a filing ended', async () => {
  const callback = jest.fn();
  await steer({ rule: { match: FILING, do: 'status', status: 500, times: 1 } });
  await expect(Radicacion({}, callback)).rejects.toThrow('Unexpected status code: 500');
  expect(callback.mock.calls).toEqual([[null, true]]);
});

it('never takes the fault of a callback for a failed filing', async () => {
  const json = { radicacion: { numeroRadicacion: '7', fechaRadicacion: '2026-03-05T14:07:42' } };
  await steer({ rule: { match: FILING, do: 'body', json } });
  const callback = jest.fn(() => {
    throw new Error('The screen failed');
  });
  await expect(Radicacion({}, callback)).rejects.toThrow('The screen failed');
  expect(callback.mock.calls).toEqual([[json, false]]);
});

it('reads the authorisations of a patient, and fails with the status', async () => {
  const { autorizacion } = await consultarAutorizaciones({ tDoc: 1, numDoc: '10100001' });
  expect(autorizacion.solicitudes.length).toBeGreaterThan(0);
  await steer({ rule: { match: 'autorizaciones/', do: 'status', status: 404 } });
  await expect(consultarAutorizaciones({ tDoc: 1, numDoc: '10100001' })).rejects.toThrow(
    'Unexpected status code: 404',
  );
});

it('does without the list of plans when it cannot be had', async () => {
  expect((await validarContratoAutorizaciones())?.data[0]).toHaveProperty('idPlan');
  await steer({ rule: { match: 'contratos-autorizaciones', do: 'status', status: 500 } });
  expect(await validarContratoAutorizaciones()).toBeUndefined();
});

test.each([
  ['', 'Radicada'],
  ['Aprobado', 'En trámite'],
  ['Otro', undefined],
])('the state "%s" reads %s', (state, label) => {
  expect(authorizationStateLabel(state)).toBe(label);
});
