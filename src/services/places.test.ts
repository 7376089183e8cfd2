import { GlobalData } from '@/core/global-data';
import { requestsTo, signIn, steer, useSandbox } from '../../test/sandbox';
import { getCitiesForDepartament, getDeptosAndCities } from './places';

useSandbox();
beforeEach(async () => {
  GlobalData.clear();
  await signIn('10100001');
});

const CATALOGUE = 'DepartamentosDANE';

it('tells towns of one name apart by their departments', async () => {
  const { deptos, cities } = await getDeptosAndCities();
  expect(deptos.map(({ dptoName }) => dptoName)).toEqual([
    'AMAZONAS',
    'ANTIOQUIA',
    'BOGOTA D.C.',
    'CUNDINAMARCA',
    'SANTANDER',
    'VALLE DEL CAUCA',
  ]);
  const rionegro = { townName: 'RIONEGRO', townCode: '05615', dptoCode: '05' };
  expect(getCitiesForDepartament('05', cities)).toContainEqual(rionegro);
  expect(getCitiesForDepartament(68, cities)?.map(({ townCode }) => townCode)).toEqual([
    '68001',
    '68615',
  ]);
  expect(getCitiesForDepartament('05', undefined)).toBeUndefined();
});

it('asks for each variant once until the logout, and keeps no failure', async () => {
  await steer({ rule: { match: CATALOGUE, do: 'status', status: 500, times: 1 } });
  await expect(getDeptosAndCities('office')).rejects.toThrow();
  await steer({ rule: { match: CATALOGUE, do: 'status', status: 401, times: 1 } });
  const first = await getDeptosAndCities('office');
  const second = await getDeptosAndCities('office');
  expect(second.cities).toBe(first.cities);
  await getDeptosAndCities('coverage');
  GlobalData.clear();
  await getDeptosAndCities('office');
  await expect(getDeptosAndCities('offices' as never)).rejects.toThrow();
  const requests = await requestsTo(CATALOGUE);
  expect(requests.map(({ path, status }) => [path.split('&')[1], status])).toEqual([
    ['office=true', 500],
    ['office=true', 401],
    ['office=true', 200],
    ['coverage=true', 200],
    ['office=true', 200],
  ]);
});
