import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readTexts } from '@/core/read';
import { consultarContratosMP } from '@/services/affiliate-contracts';
import { readService } from '@/services/call-service';
import { obtenerIp } from '@/services/ip-address';
import { getDeptosAndCities } from '@/services/places';
import { signedInDocument } from '@/session/signed-in-person';
import { NOWHERE, type Place, type Residence } from '@/shell/pickers/place-fields';
import type { PlanEntry } from './plan-entry';

const SAVING_TIMEOUT_MS = 30_000;

/** Where the company writes to the holder of a family, ready to be changed. */
export interface Correspondence extends Residence {
  direccion: string;
  celular: string;
  telFijo: string;
  correo: string;
}

/** Letters can't be sent to a place without a code. Its name may come from the catalogue. */
const place = (code: string, name?: string): Place => (code && name ? { code, name } : NOWHERE);

/** The holder of the plan's family, with where the company writes to him. */
async function readHolder({ contratoNumber }: PlanEntry) {
  const { tipoIdentificacion, numIdentificacion } = await signedInDocument();
  const { contratos } = await consultarContratosMP({
    tipoidentificacioncontratantetitfamilia: tipoIdentificacion,
    numidentificacioncontratantetitfamilia: numIdentificacion,
  });
  const holder = contratos.find(
    ({ caratula }) => caratula.numContrato === String(contratoNumber),
  )?.titularFamilia;
  const address = holder?.direccionCorrespondenciaFamilia;
  if (!address) throw new Error('El contrato no tiene titular con dirección');
  return {
    ...readTexts(
      holder,
      'numeroCelularTitularFamilia',
      'numeroTelefonoTitularFamilia',
      'mailTitularFamilia',
    ),
    ...readTexts(
      address,
      'codDeptoDir',
      'descDeptoDir',
      'codCiudadDir',
      'descCiudadDir',
      'direccionCompleta',
    ),
  };
}

export async function readCorrespondence(plan: PlanEntry): Promise<Correspondence> {
  const [places, holder] = await Promise.all([getDeptosAndCities(), readHolder(plan)]);
  const { codDeptoDir, codCiudadDir } = holder;
  const department = places.deptos.find(({ dptoCode }) => dptoCode === codDeptoDir);
  const city = places.cities.find(({ townCode }) => townCode === codCiudadDir);
  return {
    departamento: place(codDeptoDir, holder.descDeptoDir || department?.dptoName),
    ciudad: place(codCiudadDir, holder.descCiudadDir || city?.townName),
    direccion: holder.direccionCompleta,
    celular: holder.numeroCelularTitularFamilia,
    telFijo: holder.numeroTelefonoTitularFamilia,
    correo: holder.mailTitularFamilia,
  };
}

/** Any record in the answer means that the service has saved. An empty list doesn't. */
export async function saveCorrespondence(plan: PlanEntry, letters: Correspondence): Promise<void> {
  const { tipoIdentificacion, numIdentificacion } = await signedInDocument();
  await obtenerIp();
  const answer = await readService({
    url:
      EnvironmentConfig.PRODUCCION_URL_BRIMORA +
      GlobalData.StringConstants.ACTUALIZAR_DATOS_CORRESPONDENCIA,
    method: 'PUT',
    headers: 'letters',
    timeout: SAVING_TIMEOUT_MS,
    succeeds: ({ status = 0 }) => status >= 200 && status < 300,
    body: {
      datosContacto: {
        numTelefonoTitFamilia: letters.telFijo,
        numCelularTitFamilia: letters.celular,
        codigoPlan: plan.idPlan,
        tipoIdentificacionTitularFamilia: tipoIdentificacion,
        direccionCorrespondenciaFamilia: letters.direccion,
        numeroFamilia: plan.famUsr,
        producto: plan.idProduct,
        numIdentificacionTitularFamilia: numIdentificacion,
        numContrato: plan.contratoNumber,
        mailTitularFamilia: letters.correo,
        codCiudadDir: letters.ciudad.code,
        indEnvioFactura: '1',
      },
    },
  });
  if (Array.isArray(answer) && answer.length === 0) throw new Error('No se guardaron los datos');
}
