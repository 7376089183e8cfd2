import { EnvironmentConfig } from '@/core/environment';
import { GlobalData, type TextConstant } from '@/core/global-data';
import { removeAccents } from '@/core/names';
import { readList, readNumber, readRecord, readTexts } from '@/core/read';
import { getMultipleValuesInAsyncStorage } from '@/core/stored-values';
import { type AddressPart, getFullParams } from '@/services/address';
import { callService } from '@/services/call-service';
import type { ServiceResult } from '@/services/request-types';
import { ObserverContracts } from '@/session/observer-contracts';
import { type PrestadorRecord, readProvider } from './providers';

/** A town, a service or a speciality. */
export type DirectoryOption = { cod: string; nombre: string };

/** Null where the member has no wish. */
export interface DirectorySearch {
  codCiudad: string | null;
  codServicio: string | null;
  codEspecialidad: string | null;
  nombrePrestador: string | null;
}

interface DirectoryAnswer {
  /** 0 for found, 1 for none. */
  codigoRespuesta?: number;
  prestadores: PrestadorRecord[];
}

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
  const service = services.find((key) => constants[key] === path);
  if (!service) throw new Error(`El directorio no tiene el servicio "${path}"`);
  return callService({
    url: EnvironmentConfig.PREPRODUCCION_URL_BRIMORA + constants.URL_BASE_SERVICE_DIRECTORIO + path,
    tail: getFullParams(constants[FIELDS[service]], values),
    headers: service === 'URL_SERVICE_DIRECTORIO_MEDICO_PERSONALIZADO' ? 'standard' : 'untyped',
    extraHeaders: { numeroContrato: ObserverContracts.contractSelected.numContrato },
  });
}

/** Every question is about the selected contract's plan. */
async function ask(service: TextConstant, wishes: Record<string, AddressPart> = {}) {
  const { idProduct, idPlan } = ObserverContracts.contractSelected;
  const { status, dataBody } = await obtenerServicioDirectorio(
    { filtroCMW: 'TRUE', codEmpresa: idProduct, codPlan: idPlan, ...wishes },
    GlobalData.StringConstants[service] ?? '',
  );
  if (status !== 200) throw new Error('Status code incorrect');
  return dataBody;
}

const options = (answer: unknown): DirectoryOption[] =>
  readList(answer)
    .map((option) => readTexts(option, 'cod', 'nombre'))
    .filter(({ cod }) => cod !== '');

function readAnswer(answer: unknown): DirectoryAnswer {
  const { codigoRespuesta, prestadores } = readRecord(answer);
  return {
    codigoRespuesta: readNumber(codigoRespuesta),
    prestadores: readList(prestadores).map(readProvider),
  };
}

export const consultarCiudades = async () => options(await ask('URL_SERVICE_DIRECTORIO_CIUDADES'));

export const consultarServicios = async (town: Pick<DirectorySearch, 'codCiudad'>) =>
  options(await ask('URL_SERVICE_DIRECTORIO_SERVICIOS', town));

export const consultarEspecialidades = async (
  service: Pick<DirectorySearch, 'codCiudad' | 'codServicio'>,
) => options(await ask('URL_SERVICE_DIRECTORIO_ESPECIALIDADES', service));

export const consultarDirectorio = async (search: DirectorySearch): Promise<DirectoryAnswer> =>
  readAnswer(await ask('URL_SERVICE_DIRECTORIO_MEDICO', { ...search }));

/** The same search with the member's own document. Only this service wants names without accents. */
export async function consultarDirectorioPersonalizado(
  search: DirectorySearch,
): Promise<DirectoryAnswer> {
  const member = await getMultipleValuesInAsyncStorage(['tipoDocumento', 'identificacion']);
  const answer = await ask('URL_SERVICE_DIRECTORIO_MEDICO_PERSONALIZADO', {
    ...search,
    nombrePrestador: search.nombrePrestador && removeAccents(search.nombrePrestador),
    tipoId: String(member.tipoDocumento),
    numeroId: String(member.identificacion),
  });
  return readAnswer(answer);
}
