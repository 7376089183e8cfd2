import { EnvironmentConfig } from '@/core/environment';
import { addressConstant, GlobalData } from '@/core/global-data';
import { readList, readTexts } from '@/core/read';
import {
  consultarCiudadesAutorizaciones,
  consultarServiciosNoAutorizados,
} from '@/services/authorisation-changes';
import { readService } from '@/services/call-service';
import { ObserverContracts } from '@/session/observer-contracts';

/** The plans whose members are not asked which service they need. */
async function validarContratoAutorizaciones() {
  const { data } = await readService({
    url:
      EnvironmentConfig.PREPRODUCCION_URL_LIFERAY +
      addressConstant('URL_SERVICE_DYNAMIC_LIST_AUTORIZACIONES'),
    headers: 'none',
  });
  return readList(data).map((plan) => readTexts(plan, 'idPlan', 'idProduct'));
}

/** Whether the selected contract is of such a plan. When nobody can tell, its members are asked. */
export async function isDirectContract(): Promise<boolean> {
  const { idPlan, idProduct } = ObserverContracts.contractSelected;
  const plans = await validarContratoAutorizaciones().catch(() => []);
  return plans.some(
    (plan) => plan.idPlan === String(idPlan) && plan.idProduct === String(idProduct),
  );
}

/** Who asks for medicines needs no list, but finds our own should he change his mind. */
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
