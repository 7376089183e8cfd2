import { requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import {
  agregarPrestadorFavorito,
  calificarPrestador,
  notificacionElectronica,
  notificarInconsistencia,
} from './provider-feedback';

useSandbox();
beforeEach(() => signIn('10100001'));

const member = { tipoIdUsuario: 'CC', numIdUsuario: '10100001' };

test('an opinion about a provider comes back with whom it is about', async () => {
  expect(await calificarPrestador({ ...member, idPrestador: '9001', calificacion: 5 })).toEqual({
    codigoRespuesta: 0,
    prestadorId: '9001',
  });
  const favourite = { tipoIdPrestador: 'NI', numIdPrestador: '900', favorito: 1 } as const;
  const { prestadorId } = await agregarPrestadorFavorito({ ...member, ...favourite });
  expect(prestadorId).toBe('900');
});

test('a report is sent again with fresh credentials; any other refusal is a failure', async () => {
  const report = { idPrestador: 'Ana', inconsistencia: 'Telefono' };
  await steer({ rule: { match: 'Inconsistencia', do: 'status', status: 401, times: 1 } });
  expect((await notificarInconsistencia(report)).dataBody).toMatchObject({ codigoRespuesta: 0 });
  expect(await requestsTo('notificarInconsistencia')).toHaveLength(2);
  await steer({ rule: { match: 'Inconsistencia', do: 'status', status: 500 } });
  await expect(notificarInconsistencia(report)).rejects.toThrow('Invalid response status');
});

test('a notification goes out as it was given', async () => {
  await steer({ rule: { match: 'notificacionelectronica', do: 'body', json: { ok: true } } });
  expect(await notificacionElectronica({ asunto: 'Hola' })).toEqual({ ok: true });
  const [{ payload }] = await requestsTo('transversales/v1.0.0/notificacionelectronica');
  expect(payload).toEqual({ asunto: 'Hola' });
});
