import { EnvironmentConfig } from '@/core/environment';
import { addressConstant, GlobalData } from '@/core/global-data';
import {
  consultarCiudadesAutorizaciones,
  consultarServiciosNoAutorizados,
} from '@/services/authorisation-changes';
import { readService } from '@/services/call-service';
import { ObserverContracts } from '@/session/observer-contracts';

/** The plans whose members are not asked which service they need. */
const validarContratoAutorizaciones = (): Promise<{
  data: { idPlan: string | number; idProduct: string | number }[];
}> =>
  readService({
    url:
      EnvironmentConfig.PREPRODUCCION_URL_LIFERAY +
      addressConstant('URL_SERVICE_DYNAMIC_LIST_AUTORIZACIONES'),
    headers: 'none',
  });

/** When the list can't be had, the member is asked. */
async function asksNoService(): Promise<boolean> {
  const { idPlan, idProduct } = ObserverContracts.contractSelected;
  try {
    const { data } = await validarContratoAutorizaciones();
    return data.some(
      (plan) =>
        String(plan.idPlan) === String(idPlan) && String(plan.idProduct) === String(idProduct),
    );
  } catch {
    return false;
  }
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
  const [services, towns, isDirect] = await Promise.all([
    readServices(isForMedicines),
    readTowns(),
    asksNoService(),
  ]);
  return { services, towns, isDirect };
}

export type RequestOptions = Awaited<ReturnType<typeof readRequestOptions>>;
