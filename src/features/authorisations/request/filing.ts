/*
 * Turns a finished draft and the member's contact data into the body of the filing service, sends
 * it and returns the number and date of the request. fileRequest first has radicacionRequest
 * gather what the draft lacks: the document type's code, the patient's age and gender, and the
 * stored contact data. Then Radicacion posts the body, and the event is reported only once a
 * number has come back.
 */
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import type { DocumentTypeCode } from '@/core/document-type-codes';
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readAt, readNumber, readText, readTexts } from '@/core/read';
import { readService, unexpectedStatus } from '@/services/call-service';
import { searchDocumentInfo } from '@/services/document-types';
import { withTimeLimit } from '@/services/time-limit';
import { getDataPersonCoverage } from '@/session/cover-person';
import { extensionOf } from '@/shell/file-picker/picked-file';
import { ModalFactories } from '@/shell/modal-factories';
import { failingWith } from '@/shell/screen/access';
import { patientName, type UserSel } from '../patient';
import { SLOTS } from './attachments';
import { type ContactData, readContactData, readMember } from './contact-data';
import type { AuthorizationRequestDraft } from './request-draft';

export interface Filed {
  numeroRadicacion: string;
  /** "2026-03-05T14:07:42" */
  fechaRadicacion: string;
}

/** Four papers take long on a slow line. */
const FILING_LIMIT_MS = 300_000;

async function Radicacion(request: object): Promise<Filed> {
  const answer = await readService(
    {
      url:
        EnvironmentConfig.PREPRODUCCION_URL_BRIMORA +
        GlobalData.StringConstants.URL_SERVICE_RADICAR_AUTORIZACIONES,
      method: 'POST',
      headers: 'none',
      body: JSON.stringify(request),
      direct: true,
      isOrder: true,
      timeout: FILING_LIMIT_MS,
    },
    unexpectedStatus,
  );
  const filed = readTexts(readAt(answer, 'radicacion'), 'numeroRadicacion', 'fechaRadicacion');
  // Without a number nothing has been filed, whatever the status says.
  if (!filed.numeroRadicacion) throw new Error('The request has no number');
  return filed;
}

const ANY_AGE = 43;
const PATIENT_LIMIT_MS = 15_000;

/** The patient's own; when nobody can tell them, any age and the gender of the member who asks. */
async function ageAndGender({ documentType, documentNumber }: UserSel) {
  // A failed lookup and one that outlasts the limit both end as undefined, so a slow coverage
  // service delays the filing by about 15 seconds at most and doesn't stop it.
  const person = await withTimeLimit(PATIENT_LIMIT_MS, () =>
    getDataPersonCoverage({ tipoIdentificacion: documentType, numIdentificacion: documentNumber }),
  ).catch(() => undefined);
  const member = readTexts((await readMember()).datosBasicos, 'genero');
  // With ?? an age of 0 is kept, where || would turn a newborn into 43. The gender uses || so that
  // an empty text also falls back to the member's.
  return {
    edad: readNumber(person?.age) ?? ANY_AGE,
    genero: readText(person?.gender) || member.genero,
  };
}

async function radicacionRequest(draft: AuthorizationRequestDraft, contact: ContactData) {
  const { infoUser, contrato_seleccionado: contract } = draft;
  const document = await searchDocumentInfo({
    searchKey: 'code',
    searchValue: infoUser.documentType as DocumentTypeCode,
  });
  // Ends the work before the patient is looked up and before anything is sent.
  if (!document) throw new Error('The back office has no such document type');
  const { edad, genero } = await ageAndGender(infoUser);
  // An address wins over the desired provider. With the town MEDELLIN and the address "Calle 1",
  // prestadorPractica becomes "MEDELLIN% Calle 1"; with neither, it is the town alone.
  const place = contact.direccion || draft.medicoB;
  // Read again from the login because the form's value alone can't tell a deleted address from one
  // that never existed. JSON.stringify drops an undefined property, so emailAfiliado is then
  // absent from the body.
  const stored = await readContactData();
  return {
    numeroFijoAfiliado: contact.numFijo,
    adjunto: SLOTS.flatMap((slot, at) => {
      // The suffix is the position of the slot, not a running count: files in the first and third
      // slots end in _1 and _3. An empty slot adds no entry.
      const file = draft[slot];
      if (!file) return [];
      const nombre = `${file.nombreFinal}_${at + 1}`;
      return [{ extension: extensionOf(file), nombre, contenido: file.image, ruta: '' }];
    }),
    tipoAutorizacion: draft.autorizationType === 'medicamentos' ? 'M' : 'P',
    prestadorRemite: draft.medicoA,
    // Empty when the member has deleted the one that was stored; left out when none was.
    emailAfiliado: contact.correo || (stored.correo ? '' : undefined),
    numeroCelularAfiliado: contact.numCel,
    prestadorPractica: place ? `${contact.ciudad}% ${place}` : contact.ciudad,
    rol: 'Usuario',
    login: `${infoUser.documentType}${infoUser.documentNumber}`,
    estadoRadicacion: '3',
    persona: {
      nombre: patientName(infoUser),
      genero,
      numeroUsuario: infoUser.userNumber,
      plan: { Codigo: contract.idPlan },
      edad,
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

/** Files the request. */
export async function fileRequest(
  draft: AuthorizationRequestDraft,
  contact: ContactData,
): Promise<Filed> {
  // Built outside failingWith, so an error in gathering the data keeps its own form. Inside it are
  // the call itself and an answer without a number, which both count as a failed filing.
  const request = await radicacionRequest(draft, contact);
  const filed = await failingWith(ModalFactories.errorGeneratingFiling, () => Radicacion(request));
  reportFirebaseEvent(FIREBASE_EVENTS.AUTHORIZATION_REQUEST, {
    descripcion: 'El usuario solicitó una autorización',
    usuario: request.login,
  });
  return filed;
}
