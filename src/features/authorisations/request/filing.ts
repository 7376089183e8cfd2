import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import type { DocumentTypeCode } from '@/core/document-type-codes';
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readService, unexpectedStatus } from '@/services/call-service';
import { searchDocumentInfo } from '@/services/document-types';
import { extensionOf } from '@/shell/file-picker/picked-file';
import { ModalFactories } from '@/shell/modal-factories';
import { Refusal } from '@/shell/screen/access';
import { patientName } from '../patient';
import { SLOTS } from './attachments';
import type { ContactData } from './contact-data';
import type { AuthorizationRequestDraft } from './request-draft';

export interface Filed {
  numeroRadicacion: string;
  /** "2026-03-05T14:07:42" */
  fechaRadicacion?: string;
}

const Radicacion = (request: object): Promise<{ radicacion?: Partial<Filed> }> =>
  readService(
    {
      url:
        EnvironmentConfig.PREPRODUCCION_URL_BRIMORA +
        GlobalData.StringConstants.URL_SERVICE_RADICAR_AUTORIZACIONES,
      method: 'POST',
      headers: 'none',
      body: JSON.stringify(request),
      direct: true,
      timeout: null,
    },
    unexpectedStatus,
  );

/** The service wants an age, and nobody has told the patient's. */
const ANY_AGE = 43;

const withoutBlanks = (text: string) => text.replace(/\s/g, '');

async function radicacionRequest(draft: AuthorizationRequestDraft, contact: ContactData) {
  const { infoUser, contrato_seleccionado: contract } = draft;
  const document = await searchDocumentInfo({
    searchKey: 'code',
    searchValue: infoUser.documentType as DocumentTypeCode,
  });
  if (!document) throw new Error('The back office has no such document type');
  const place = contact.direccion || draft.medicoB;
  return {
    numeroFijoAfiliado: withoutBlanks(contact.numFijo),
    adjunto: SLOTS.flatMap((slot, at) => {
      const file = draft[slot];
      if (!file) return [];
      const nombre = `${file.nombreFinal}_${at + 1}`;
      return [{ extension: extensionOf(file), nombre, contenido: file.image, ruta: '' }];
    }),
    tipoAutorizacion: draft.autorizationType === 'medicamentos' ? 'M' : 'P',
    prestadorRemite: draft.medicoA,
    emailAfiliado: contact.correo || undefined,
    numeroCelularAfiliado: withoutBlanks(contact.numCel),
    prestadorPractica: place ? `${contact.ciudad}% ${place}` : contact.ciudad,
    rol: 'Usuario',
    login: `${infoUser.documentType}${infoUser.documentNumber}`,
    estadoRadicacion: '3',
    persona: {
      nombre: patientName(infoUser),
      genero: contact.genero,
      numeroUsuario: infoUser.userNumber,
      plan: { Codigo: contract.idPlan },
      edad: ANY_AGE,
      familia: contract.famUsr,
      producto: { Codigo: contract.idProduct },
      tidentificacion: {
        tipoIdentificacion: document.idSM,
        numIdentificacion: String(infoUser.documentNumber),
      },
      contrato: contract.numContrato,
    },
    origen: 'Movil',
  };
}

/** Files the request. Without a number nothing has been filed, whatever the status says. */
export async function fileRequest(
  draft: AuthorizationRequestDraft,
  contact: ContactData,
): Promise<Filed> {
  const request = await radicacionRequest(draft, contact);
  const { radicacion } = await Radicacion(request).catch(() => ({ radicacion: undefined }));
  const { numeroRadicacion, fechaRadicacion } = radicacion ?? {};
  if (!numeroRadicacion) throw new Refusal(ModalFactories.errorGeneratingFiling());
  reportFirebaseEvent(FIREBASE_EVENTS.AUTHORIZATION_REQUEST, {
    descripcion: 'El usuario solicitó una autorización',
    usuario: request.login,
  });
  return { numeroRadicacion, fechaRadicacion };
}
