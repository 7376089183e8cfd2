import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readNumber, readRecord, readTexts } from '@/core/read';
import { getValueFromAsyncStorage } from '@/core/stored-values';
import { callService, readService, type ServiceCall } from '@/services/call-service';
import type { ServiceResult } from '@/services/request-types';

const INSURER_TIMEOUT_MS = 50_000;
const RECORD_TIMEOUT_MS = 30_000;

const constants = () => GlobalData.StringConstants;
const portal = (path: string) => EnvironmentConfig.PREPRODUCCION_URL_LIFERAY + path;

interface InsuredPerson {
  tipoIdentificacion: string;
  numeroIdentificacion: string;
  nombres: string;
  apellidos: string;
  /** "DD-MM-YYYY", as the next one. */
  fechaNacimiento: string;
  fechaInicioViaje: string;
  identificador: string;
  correo: string;
}

export interface ActivateBodyRequest extends InsuredPerson {
  nombreContactoEmergencia: string;
  telefonoContactoEmergencia: string;
  correoContactoEmergencia: string;
  canal: 'APP';
  /** Who travels along. */
  adicionales: InsuredPerson[];
}

export interface InsurerAnswer {
  /** 200 means success. The HTTP status tells nothing: it is always 200. */
  api_status?: number;
  /** Empty for what it doesn't say. */
  api_data: { paisesOfac: string; voucher: string; error: string };
}

function readAnswer(answer: unknown): InsurerAnswer {
  const { api_status, api_data } = readRecord(answer);
  return {
    api_status: readNumber(api_status),
    api_data: readTexts(api_data, 'paisesOfac', 'voucher', 'error'),
  };
}

type OnResult = (answer: InsurerAnswer) => void | Promise<void>;

/** The insurer has credentials of its own. */
async function askInsurer(
  call: Pick<ServiceCall, 'url' | 'body' | 'isOrder'>,
  onResult?: OnResult,
): Promise<void> {
  const { status, dataBody } = await callService({
    ...call,
    method: 'POST',
    headers: 'portalWithSystem',
    extraHeaders: {
      Authorization: constants().SEGURO_VIAJE_TOKEN_ZURICH ?? '',
      Accept: 'application/json',
    },
    timeout: INSURER_TIMEOUT_MS,
  });
  // The screens compare this very text.
  if (status !== 200) return Promise.reject('ERROR_SERVICE');
  await onResult?.(readAnswer(dataBody));
}

export const activateTravelInsurance = (body: ActivateBodyRequest, onResult?: OnResult) =>
  askInsurer(
    { url: constants().URL_SERVICE_ACTIVACION_SEGURO_VIAJE, body, isOrder: true },
    onResult,
  );

/** Tells the confirmation's number: `api_data.voucher`. */
export const getActivationState = (
  body: { tipoIdentificacion: string | number; numeroIdentificacion: string },
  onResult?: OnResult,
) => askInsurer({ url: constants().URL_SERVICE_CONSULTA_ESTADO_SEGURO_VIAJE, body }, onResult);

/** Never fails: what went wrong comes as the answer. */
export async function getIdentificadoresActivarSeguroViaje(): Promise<ServiceResult | Error> {
  try {
    return await callService({
      url: portal('dynamicddl-rest/getDdl/listName/IdentificadoresActivarSeguroViaje'),
      headers: 'none',
      extraHeaders: { Authorization: (await getValueFromAsyncStorage('access_token')) ?? '' },
      timeout: INSURER_TIMEOUT_MS,
    });
  } catch (error) {
    return error as Error;
  }
}

/** The whole result, whatever its status: `data[0].respBody.contenido` is the PDF in Base64. */
export const generarCertificadoSeguro = (certificate: {
  typeDocument: string;
  numDocument: string;
  codPlan: string;
  codProduct: string;
  language: 'spanish' | 'english';
}): Promise<ServiceResult> =>
  callService({
    url: portal(constants().URL_SERVICE_CERTIFICADO_SEGURO),
    method: 'POST',
    headers: 'none',
    body: certificate,
  });

/** Has the back office send a certificate that could not be made. */
export const guardarCertificacionFallida = (body: {
  recipient: string;
  /** How often it was tried. */
  attemps: string;
  /** Type and number of the person's document, joined. */
  arrayRecipient: string[];
}): Promise<unknown> =>
  readService(
    {
      url: portal(constants().URL_GUARDAR_CERTIFICADOS_SEGURO),
      method: 'POST',
      headers: 'portalWithSystem',
      body,
      timeout: RECORD_TIMEOUT_MS,
    },
    'Unexpected status code',
  );
