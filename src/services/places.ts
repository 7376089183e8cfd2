import { EnvironmentConfig } from '@/core/environment';
import { addressConstant, GlobalData } from '@/core/global-data';
import { filterAndOrder, sortByKey } from '@/core/lists';
import { readAt, readList, readTexts } from '@/core/read';
import { type AddressPart, pathValue, queryValue } from './address';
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

export interface OfficeService {
  codigoServicio: string;
  nombreServicio: string;
}

export interface Office {
  codigoOficina: string;
  nombreOficina: string;
  direccionOficina: string;
  HorariosOficina: string;
  /** With a comma or a point. */
  latitud: string;
  longitud: string;
}

/** All places, those with an office, those where plans are valid. */
const VARIANTS = { default: '', office: '&office=true', coverage: '&coverage=true' };

const portal = (path: string) => EnvironmentConfig.PREPRODUCCION_URL_LIFERAY + path;

/** These services want to know where the phone is now, not where it was. */
async function readPlaces(url: string, tail: string): Promise<unknown> {
  await obtenerIp();
  return readAt(await readService({ url, tail, headers: 'portal' }), 'data');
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
  const rows = readList(data).map((row) =>
    readTexts(row, 'dptoName', 'dptoCode', 'townName', 'townCode'),
  );
  // What is kept here stays until the logout.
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

/** What the offices of a town offer. */
export const getTypesOfServices = async (townCode: AddressPart): Promise<OfficeService[]> =>
  readList(
    await readPlaces(
      portal(addressConstant('URL_SERVICE_TIPOSERVICIO')),
      `${pathValue(townCode)}/?service=true`,
    ),
  ).map((row) => readTexts(row, 'codigoServicio', 'nombreServicio'));

/** One row for each office and service. */
export async function getListOffices({
  municipality,
  codeService,
}: {
  municipality: AddressPart;
  codeService?: string;
}): Promise<(Office & OfficeService)[]> {
  const wish = codeService ? `/?codeService=${queryValue(codeService)}` : '';
  const data = await readPlaces(
    portal(addressConstant('URL_SERVICE_LISTAOFICINAS')),
    `municipality/${pathValue(municipality)}${wish}`,
  );
  return readList(data).map((row) =>
    readTexts(
      row,
      'codigoOficina',
      'nombreOficina',
      'direccionOficina',
      'HorariosOficina',
      'latitud',
      'longitud',
      'codigoServicio',
      'nombreServicio',
    ),
  );
}

/** An office without its services. */
export const functionalKeysForOffices = (row: Office): Office => ({
  codigoOficina: row.codigoOficina,
  nombreOficina: row.nombreOficina,
  direccionOficina: row.direccionOficina,
  HorariosOficina: row.HorariosOficina,
  latitud: row.latitud,
  longitud: row.longitud,
});
