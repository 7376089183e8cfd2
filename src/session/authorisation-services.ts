import { StateAuth } from '@/core/authorisation-states';
import { EnvironmentConfig } from '@/core/environment';
import { addressConstant, GlobalData } from '@/core/global-data';
import { type AddressPart, pathValue } from '@/services/address';
import {
  readService,
  type ServiceCallback,
  tellingOnce,
  unexpectedStatus,
} from '@/services/call-service';

export interface AuthorizationServiceItem {
  descripcionServicio: string;
  /** Empty for a request that has only been filed. */
  estado: string;
  /** "DD/MM/YYYY" */
  fechaAprobacion: string;
  fechaVigencia: string;
  bilateralidad: string;
  prestador: {
    nombrePrestadorOrdena?: string;
    direccionPrestadorOrdena?: string;
    telefonoPrestadorOrdena?: string;
    nombrePrestadorPractica?: string;
    direccionPrestadorPractica?: string;
    telefonoPrestadorPractica?: string;
  };
  observacion: { observacion?: string };
}

export interface AuthorizationRequestEntry {
  numeroAutorizacion: string;
  compania: string;
  plan: string;
  tipoAutorizacion: string;
  tipoPago: string;
  valorPago: number | string;
  detalleSolicitud: AuthorizationServiceItem[];
}

/** One service with what its request says about it. */
export type AuthorizationCardData = Omit<AuthorizationRequestEntry, 'detalleSolicitud'> &
  AuthorizationServiceItem;

/** What members read for a state; nothing for one that is not known. */
export const authorizationStateLabel = (estado: string) =>
  estado === '' ? 'Radicada' : StateAuth(estado);

const { PREPRODUCCION_URL_BRIMORA, PREPRODUCCION_URL_LIFERAY } = EnvironmentConfig;

export const consultarAutorizaciones = async (patient: {
  /** The document type's number. */
  tDoc: AddressPart;
  numDoc: AddressPart;
}): Promise<{ autorizacion: { solicitudes: AuthorizationRequestEntry[] } }> =>
  readService(
    {
      url:
        PREPRODUCCION_URL_BRIMORA + GlobalData.StringConstants.URL_SERVICE_CONSULTAR_AUTORIZACIONES,
      tail: `tipoId/${pathValue(patient.tDoc)}/numeroId/${pathValue(patient.numDoc)}`,
      headers: 'portalWithSystem',
      extraHeaders: { Accept: 'application/json', tipoConsulta: '1' },
    },
    unexpectedStatus,
  );

/** Files a request. Whatever goes wrong, the callback gets null once. */
export const Radicacion = (
  request: object,
  callback?: ServiceCallback,
): Promise<{ radicacion?: { numeroRadicacion?: string; fechaRadicacion?: string } }> =>
  tellingOnce(
    callback,
    () =>
      readService(
        {
          url:
            PREPRODUCCION_URL_BRIMORA +
            GlobalData.StringConstants.URL_SERVICE_RADICAR_AUTORIZACIONES,
          method: 'POST',
          headers: 'none',
          body: JSON.stringify(request),
          direct: true,
          timeout: null,
        },
        unexpectedStatus,
      ),
    () => null,
  );

/** The plans whose members are not asked which service they need; nothing when they can't be had. */
export async function validarContratoAutorizaciones(): Promise<
  { data: { idPlan: string; idProduct: string }[] } | undefined
> {
  try {
    return await readService({
      url: PREPRODUCCION_URL_LIFERAY + addressConstant('URL_SERVICE_DYNAMIC_LIST_AUTORIZACIONES'),
      headers: 'none',
    });
  } catch {
    return undefined;
  }
}
