import { EnvironmentConfig } from '@/core/environment';
import { fileStamp, safeFileName } from '@/core/file-names';
import { GlobalData } from '@/core/global-data';
import { readAt, readTexts } from '@/core/read';
import { attachFile, folders, removeFile, writeFile } from '@/platform/files';
import { type AddressPart, pathValue } from '@/services/address';
import { callService, readService } from '@/services/call-service';
import { readPortalList } from '@/services/portal-list';

/* What a member needs to have an authorisation changed. */

const constants = () => GlobalData.StringConstants;
const portal = (path: string) => EnvironmentConfig.PREPRODUCCION_URL_LIFERAY + path;

/** The company's branches. */
export const consultarCiudadesNuevo = () =>
  readPortalList('SucursalesReembolsos', ['venueId', 'venueDesc', 'regionalId'], {
    url: portal(constants().URL_CONSULTA_CIUDADES_CAMBIAR_AUTORIZACION),
    headers: 'portal',
  });

/** How the back office numbers the document types. */
export const homologarTipoDocumentoUlvex = () =>
  readPortalList('TiposDocumentoConector', ['Code', 'IdTipoDocumento'], {
    url: portal(constants().URL_HOMOLOGAR_TIPO_DOCUMENTO_CAMBIAR_AUTORIZACION),
    headers: 'portal',
  });

interface Identifier {
  type: 'TIPO_IDENTIFICACION' | 'NUMERO_IDENTIFICACION' | 'NUMERO_AUTORIZACION';
  value: string;
}

/** Makes an authorisation valid for longer, and tells until when. */
export async function ampliarVigenciaService(renewal: {
  patient: { identifier: Identifier[] };
  serviceRequest: { identifier: Identifier[] };
}) {
  const answer = await readService(
    {
      url:
        EnvironmentConfig.PREPRODUCCION_URL_BRIMORA +
        constants().URL_AMPLIAR_VIGENCIA_CAMBIAR_AUTORIZACION,
      method: 'PUT',
      headers: 'none',
      body: renewal,
      isOrder: true,
    },
    'invalid status code',
  );
  return { period: readTexts(readAt(answer, 'period'), 'end') };
}

/** The minutes that the back office takes. Never throws: a result without `members` is the error. */
export async function obtenerValorANS(reason: AddressPart): Promise<unknown> {
  try {
    const { dataBody } = await callService({
      url:
        EnvironmentConfig.PREPRODUCCION_URL_CONECTOR_ULVEX +
        constants().URL_OBTENER_ANS_CAMBIAR_AUTORIZACION,
      tail: pathValue(reason),
      headers: 'none',
      extraHeaders: { Authorization: constants().TOKEN_BASIC_CAMBIAR_AUTORIZACION ?? '' },
    });
    return dataBody;
  } catch (error) {
    return error;
  }
}

export interface ChangeAuthorizationRequest {
  dataUser: { typeDocument: string; numDocument: string; numContract: string };
  dataRequest: {
    idAuthorization: string;
    /** 1 medicines, 2 services. */
    typeAuthorization: 1 | 2;
    reasonChange: string;
    descReasonChange: string;
    attentionLocation: string;
    cityProvideService: string;
    phone: string;
    mobile: string;
    email: string;
    statusAppoinment: boolean;
    /** "DD/MM/YYYY" or empty. */
    dateAppoinment: string;
  };
}

/** The path of the PDF in each upload, to delete it afterwards. */
const documents = new WeakMap<FormData, string>();

/** Has a change written down as a PDF, ready to be uploaded; nothing when that failed. */
export async function crearPdfAutorizaciones(
  request: ChangeAuthorizationRequest,
): Promise<FormData | undefined> {
  const name = safeFileName(`RU_ZOD_${request.dataRequest.idAuthorization}_${fileStamp()}.pdf`);
  const path = `${folders.cache}/${name}`;
  try {
    const answer = await readService({
      url: portal(constants().URL_CREAR_PDF_CAMBIAR_AUTORIZACION),
      method: 'POST',
      headers: 'addressed',
      extraHeaders: request.dataUser,
      body: JSON.stringify(request),
    });
    const { document } = readTexts(readAt(answer, 'data', 0), 'document');
    if (!document) return undefined;
    await writeFile(path, document);
    const form = new FormData();
    documents.set(form, path);
    await attachFile(form, 'file', { uri: path, type: 'application/pdf', name });
    return form;
  } catch {
    return undefined;
  }
}

/** Deletes the PDF from the phone, sent or not: it is full of the member's data. */
export async function removePdfAutorizaciones(form: FormData): Promise<void> {
  const path = documents.get(form);
  if (path) await removeFile(path).catch(() => {});
}
