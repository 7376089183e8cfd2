import { readList } from '@/core/read';
import { requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import { obtenerServicioDirectorio } from './directory-service';

useSandbox();
beforeEach(() => signIn('10100001'));

it('names the values that the service asks for, and the selected contract', async () => {
  const values = { codEmpresa: 10, filtroCMW: 'TRUE', codServicio: 'not asked for' };
  const { status, dataBody } = await obtenerServicioDirectorio(values, 'consultarCiudades/');
  expect([status, readList(dataBody).length > 0]).toEqual([200, true]);
  const [{ path, headers }] = await requestsTo('consultarCiudades');
  expect(path).toMatch(/consultarCiudades\/filtroCMW\/TRUE\/codEmpresa\/10\/codPlan\/null\/$/);
  expect(headers).toMatchObject({ numerocontrato: '200100', tipoconsulta: '1' });
  expect(headers).not.toHaveProperty('content-type');
});

it('asks again with fresh credentials, and leaves any other status to the caller', async () => {
  await steer({ rule: { match: 'consultarServicios', do: 'status', status: 401, times: 1 } });
  expect((await obtenerServicioDirectorio({}, 'consultarServicios/')).status).toBe(200);
  await steer({ rule: { match: 'consultarServicios', do: 'status', status: 500 } });
  expect((await obtenerServicioDirectorio({}, 'consultarServicios/')).status).toBe(500);
  await expect(obtenerServicioDirectorio({}, 'otro/')).rejects.toThrow();
});
