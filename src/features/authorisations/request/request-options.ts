import { EnvironmentConfig } from '@/core/environment';
import { addressConstant, GlobalData } from '@/core/global-data';
import { readAt, readList, readTexts } from '@/core/read';
import { readService } from '@/services/call-service';
import { readPortalList } from '@/services/portal-list';
import { ObserverContracts } from '@/session/observer-contracts';

const portal = (path: string) => EnvironmentConfig.PREPRODUCCION_URL_LIFERAY + path;

/** The plans whose members are not asked which service they need. */
async function validarContratoAutorizaciones() {
  const answer = await readService({
    url: portal(addressConstant('URL_SERVICE_DYNAMIC_LIST_AUTORIZACIONES')),
    headers: 'none',
  });
  return readList(readAt(answer, 'data')).map((plan) => readTexts(plan, 'idPlan', 'idProduct'));
}

/** Whether the selected contract is of such a plan. When nobody can tell, its members are asked. */
export async function isDirectContract(): Promise<boolean> {
  const { idPlan, idProduct } = ObserverContracts.contractSelected;
  const plans = await validarContratoAutorizaciones().catch(() => []);
  return plans.some(
    (plan) => plan.idPlan === String(idPlan) && plan.idProduct === String(idProduct),
  );
}

/** The services that can be asked for; only those not "autorizado" are offered. */
export const consultarServiciosNoAutorizados = () =>
  readPortalList(
    'listaServiciosAutorizaciones',
    ['nombre', 'autorizado'],
    { url: portal(GlobalData.StringConstants.URL_LISTA_SERVICIOS_NO_AUTORIZADOS), headers: 'none' },
    { isOptional: true },
  );

export const consultarCiudadesAutorizaciones = () =>
  readPortalList('DepartamentosDANE', ['TownCode', 'TownName'], {
    url: portal(GlobalData.StringConstants.URL_LISTA_CIUDADES_AUTORIZACIONES),
    headers: 'none',
    direct: true,
  });

/** For medicines a failure doesn't matter: a member who changes his mind finds our own list. */
async function readServices(isForMedicines: boolean) {
  const { listaServiciosAutorizaciones: services } = await consultarServiciosNoAutorizados().catch(
    (error) => {
      if (isForMedicines) return { listaServiciosAutorizaciones: [] };
      throw error;
    },
  );
  const offered =
    services.length > 0 ? services : GlobalData.StringConstants.SERVICIOS_AUTORIZACION;
  return offered.filter(({ autorizado }) => autorizado === 'false');
}

async function readTowns() {
  const codes = GlobalData.StringConstants.CODIGOS_CIUDADES_AUTORIZACIONES.split(';');
  const { DepartamentosDANE } = await consultarCiudadesAutorizaciones();
  return DepartamentosDANE.filter(({ TownCode }) => codes.includes(TownCode)).sort((one, other) =>
    one.TownName.localeCompare(other.TownName),
  );
}

/** What the member can choose from. */
export async function readRequestOptions(isForMedicines: boolean) {
  const [services, towns] = await Promise.all([readServices(isForMedicines), readTowns()]);
  return { services, towns };
}

export type RequestOptions = Awaited<ReturnType<typeof readRequestOptions>>;
