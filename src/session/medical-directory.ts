/*
 * Asks one of the medical directory's services and passes its result on unjudged. The path that
 * the caller gives is traced back to its key in the string constants, and FIELDS turns that key
 * into the name of the constant from which the address's tail is filled with the values. The
 * selected contract's number goes along as a header, so it must be selected before the call.
 */
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { type AddressPart, getFullParams } from '@/services/address';
import { callService } from '@/services/call-service';
import type { ServiceResult } from '@/services/request';
import { ObserverContracts } from './observer-contracts';

/** Which values each of the directory's services is asked with. */
const FIELDS = {
  URL_SERVICE_DIRECTORIO_CIUDADES: 'PARAMETROS_DIRECTORIO_CIUDAD',
  URL_SERVICE_DIRECTORIO_SERVICIOS: 'PARAMETROS_DIRECTORIO_SERVICIOS',
  URL_SERVICE_DIRECTORIO_ESPECIALIDADES: 'PARAMETROS_DIRECTORIO_ESPECIALIDADES',
  URL_SERVICE_DIRECTORIO_MEDICO: 'PARAMETROS_DIRECTORIO_MEDICO',
  URL_SERVICE_DIRECTORIO_MEDICO_PERSONALIZADO: 'PARAMETROS_DIRECTORIO_MEDICO_PERSONALIZADO',
} as const;

/** Asks one of the directory's services, by its path. The caller judges the status. */
export async function obtenerServicioDirectorio(
  values: Record<string, AddressPart>,
  path: string,
): Promise<ServiceResult> {
  const { StringConstants: constants } = GlobalData;
  const services = Object.keys(FIELDS) as (keyof typeof FIELDS)[];
  // The constants are compared at each call; if two services shared a path, the first in FIELDS
  // would win.
  const service = services.find((key) => constants[key] === path);
  if (!service) throw new Error(`El directorio no tiene el servicio "${path}"`);
  return callService({
    url: EnvironmentConfig.PREPRODUCCION_URL_BRIMORA + constants.URL_BASE_SERVICE_DIRECTORIO + path,
    tail: getFullParams(constants[FIELDS[service]], values),
    headers: service === 'URL_SERVICE_DIRECTORIO_MEDICO_PERSONALIZADO' ? 'standard' : 'untyped',
    extraHeaders: { numeroContrato: ObserverContracts.contractSelected.numContrato },
  });
}
