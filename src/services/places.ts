import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { filterAndOrder, sortByKey } from '@/core/lists';
import { type Fields, readAt, readNeededList, readTexts } from '@/core/read';
import { readService } from './call-service';
import { obtenerIp } from './ip-address';

interface Department {
  dptoName: string;
  dptoCode: string;
}

export interface City {
  townName: string;
  townCode: string;
  dptoCode: string;
}

export interface PlaceCatalogue {
  deptos: Department[];
  cities: City[];
}

/** All places, those with an office, those where plans are valid. */
const VARIANTS = { default: '', office: '&office=true', coverage: '&coverage=true' };

/** These services want the phone's present IP address, so it is found anew. */
export async function readPlaces(url: string, tail: string): Promise<Fields[]> {
  await obtenerIp();
  return readNeededList(readAt(await readService({ url, tail, headers: 'portal' }), 'data'));
}

/** Departments and cities by name, asked for once in a session. Every caller gets the same lists. */
export async function getDeptosAndCities(
  variant: keyof typeof VARIANTS = 'default',
): Promise<PlaceCatalogue> {
  if (!Object.hasOwn(VARIANTS, variant)) throw new Error(`No hay lugares de tipo "${variant}"`);
  const [deptosKey, citiesKey] = [`deptos${variant}`, `cities${variant}`];
  const kept = [GlobalData.getItem(deptosKey), GlobalData.getItem(citiesKey)];
  if (kept[0] && kept[1]) return { deptos: kept[0] as Department[], cities: kept[1] as City[] };

  const { PREPRODUCCION_URL_LIFERAY_PUT } = EnvironmentConfig;
  const { URL_SERVICE_LISTADEPARTAMENTOS } = GlobalData.StringConstants;
  const data = await readPlaces(
    PREPRODUCCION_URL_LIFERAY_PUT + URL_SERVICE_LISTADEPARTAMENTOS,
    VARIANTS[variant],
  );
  const rows = data.map((row) => readTexts(row, 'dptoName', 'dptoCode', 'townName', 'townCode'));
  // An empty list would be kept until the logout.
  if (rows.length === 0) throw new Error('No llegaron los lugares');
  const deptos = filterAndOrder(
    rows,
    ({ dptoName, dptoCode }) => ({ dptoName, dptoCode }),
    'dptoName',
    sortByKey('dptoName'),
  );
  // By code: towns of two departments may share a name.
  const cities = filterAndOrder(
    rows,
    ({ townName, townCode, dptoCode }) => ({ townName, townCode, dptoCode }),
    'townCode',
    sortByKey('townName'),
  );
  GlobalData.setItem(deptosKey, deptos);
  GlobalData.setItem(citiesKey, cities);
  return { deptos, cities };
}

export const getCitiesForDepartament = (departmentCode: string | number, cities?: City[]) =>
  cities?.filter(({ dptoCode }) => dptoCode === String(departmentCode));
