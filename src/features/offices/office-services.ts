import { EnvironmentConfig } from '@/core/environment';
import { addressConstant } from '@/core/global-data';
import { readTexts } from '@/core/read';
import { type AddressPart, pathValue, queryValue } from '@/services/address';
import { readPlaces } from '@/services/places';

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

const portal = (path: string) => EnvironmentConfig.PREPRODUCCION_URL_LIFERAY + path;

/** What the offices of a town offer. */
export const getTypesOfServices = async (townCode: AddressPart): Promise<OfficeService[]> => {
  const rows = await readPlaces(
    portal(addressConstant('URL_SERVICE_TIPOSERVICIO')),
    `${pathValue(townCode)}/?service=true`,
  );
  return rows.map((row) => readTexts(row, 'codigoServicio', 'nombreServicio'));
};

/** One row for each office and service. */
export async function getListOffices({
  municipality,
  codeService,
}: {
  municipality: AddressPart;
  codeService?: string;
}): Promise<(Office & OfficeService)[]> {
  const wish = codeService ? `/?codeService=${queryValue(codeService)}` : '';
  const rows = await readPlaces(
    portal(addressConstant('URL_SERVICE_LISTAOFICINAS')),
    `municipality/${pathValue(municipality)}${wish}`,
  );
  return rows.map((row) =>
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
