import { EnvironmentConfig } from '@/core/environment';
import { addressConstant, GlobalData } from '@/core/global-data';
import { readAt, readNumber, readText } from '@/core/read';
import { type AddressPart, pathValue } from '@/services/address';
import {
  invalidStatus,
  readService,
  type ServiceCall,
  type ServiceCallback,
  tellingOnce,
} from '@/services/call-service';

interface OrientationQuery {
  tipoIdentificacion: AddressPart;
  numeroIdentificacion: AddressPart;
  producto: string;
}

/** Whether the member may ask for health orientation: `codigoRespuesta` 1 says that he may not. */
export const AccesoOrientacionSaludN = (
  { tipoIdentificacion, numeroIdentificacion, producto }: OrientationQuery,
  callback?: ServiceCallback,
) =>
  tellingOnce(callback, async () => {
    const answer = await readService(
      {
        url: `${EnvironmentConfig.PREPRODUCCION_URL_BRIMORA}afiliados/mp/orientacionsalud/v1.0.0/accesoOrientacionSalud/`,
        tail: `tipoId/${pathValue(tipoIdentificacion)}/numeroId/${pathValue(numeroIdentificacion)}`,
        headers: 'portal',
        extraHeaders: { tipoConsulta: 2, producto },
      },
      invalidStatus,
    );
    return { codigoRespuesta: readNumber(readAt(answer, 'codigoRespuesta')) };
  });

/** The chat's vendor has credentials of its own. The callback gets the field `name` of the answer. */
async function askVendor(
  callback: ServiceCallback,
  makeCall: () => ServiceCall,
  name: string,
): Promise<void> {
  const work = async () =>
    readText(readAt(await readService({ method: 'POST', headers: 'bare', ...makeCall() }), name));
  await tellingOnce(callback, work, () => null).catch(() => {});
}

const json = () => ({
  'Content-Type': GlobalData.StringConstants.HEADER_CONTENT_TYPE_APPLICATION_JSON,
});

/** Tells the callback the token that the next message needs. It never fails. */
export const whatsappGeneracionToken = (callback: ServiceCallback) =>
  askVendor(
    callback,
    () => ({
      url: GlobalData.StringConstants.URL_TOKEN_CARIAI,
      extraHeaders: json(),
      body: { credentials: addressConstant('BODY_CARIAI_BOTCREDENTIALS') },
      secretAnswer: true,
    }),
    'cariSec',
  );

export interface MensajeWhatsappParams {
  url: string;
  token: string;
  type: string;
  /** One phone number and what the template says to it. */
  numbers: string;
  parameters: string;
  /** The template's name. */
  hsm: string;
}

/** Has the assistant write to the member first. It never fails. */
export const mensajeWhatsapp = (
  { url, token, type, numbers, parameters, hsm }: MensajeWhatsappParams,
  callback: ServiceCallback,
) =>
  askVendor(
    callback,
    () => ({
      url,
      extraHeaders: { ...json(), CariSec: token },
      body: { type, numbers: [numbers], parameters: [parameters], hsm },
    }),
    'message',
  );
