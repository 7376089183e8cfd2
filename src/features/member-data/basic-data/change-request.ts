import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { straightApostrophes } from '@/core/names';
import { readAt, readText, readTexts } from '@/core/read';
import {
  getValueFromAsyncStorage,
  removeValueFromAsyncStorage,
  setValueFromAsyncStorage,
} from '@/core/stored-values';
import { setUserData } from '@/platform/monitoring';
import { Unanswered } from '@/services/call-service';
import type { CoverPerson } from '@/session/cover-person';
import { extensionOf, type PickedFile } from '@/shell/file-picker/picked-file';
import { ModalFactories } from '@/shell/modal-factories';
import { Refusal } from '@/shell/screen/access';
import { Failure } from '@/shell/screen/press';
import { PENDING, readChanges } from '../history/change-history';
import { CrearNovedad } from '../person-data';
import { getPayloadIdFileServer, SubirArchivo } from './attachments';
import { type BasicFields, birthDateOf } from './basic-data';

/** The back office takes the request apart at these signs: in a value they would file another change. */
export const isOnePiece = (text: string) => !/[@|]/.test(text);

function joined(pieces: readonly string[]): string {
  if (!pieces.every(isOnePiece)) throw new Error('Un valor no se puede enviar como está');
  return pieces.join('@');
}

/**
 * Each difference as "CODE@old@new", with "undefined" where there was no old value. The back office
 * writes names in capitals.
 */
function listChanges(person: CoverPerson, fields: BasicFields): string[] {
  const { firstName, secondName, firstFamily, secondFamily } = person.name.name;
  const [type, number] = person.identifier;
  const capitals = (text: string) => text.toUpperCase();
  const rows: [code: string, old: unknown, typed: string, write?: (text: string) => string][] = [
    ['TIPDOC', type.value, fields.tipoDocumento],
    ['NUMDOC', number.value, fields.numDocumento],
    ['PRIMNOMBRE', firstName, fields.primerNombre, capitals],
    ['SEGNOMBRE', secondName, fields.segundoNombre, capitals],
    ['PRIMAPELLIDO', firstFamily, fields.primerApellido, capitals],
    ['SEGAPELLIDO', secondFamily, fields.segundoApellido, capitals],
    ['FENACIMIENTO', birthDateOf(person), fields.fechaNacimiento],
    ['GENERO', person.gender, fields.genero],
  ];
  return rows
    .filter(([, old, typed]) => typed && typed !== straightApostrophes(readText(old)))
    .map(([code, old, typed, write]) =>
      joined([code, String(old ?? undefined), write ? write(typed) : typed]),
    );
}

/** The history knows the number of a request whose answer was lost, and its documents need it. */
async function findPending(person: CoverPerson, changes: string): Promise<string | undefined> {
  // Without a code the service would answer with everybody's requests.
  if (!person.id) throw new Error('La persona no tiene código');
  const wanted = changes.replace(/@[^@]*@/g, '@');
  const requests = await readChanges(person.id);
  const found = requests.find(
    ({ codEstadoNovedad, ListaCambios }) =>
      codEstadoNovedad === PENDING &&
      ListaCambios.map((one) => `${one.nombreCampo}@${one.valorNuevo}`).join(' | ') === wanted,
  );
  return found && String(found.codNovedad);
}

async function fileRequest(person: CoverPerson, changes: string, files: string): Promise<string> {
  try {
    const answer = await CrearNovedad(person, { listaCambios: changes, listaArchivos: files });
    const number = readText(readAt(answer, 'codigoNovedad'));
    if (!number) throw new Unanswered('La novedad no tiene número');
    return number;
  } catch (error) {
    const isLost = error instanceof Unanswered;
    const found = isLost && (await findPending(person, changes).catch(() => undefined));
    if (found) return found;
    throw error;
  }
}

/** The number is empty until the back office has told it. If the phone can't keep this, the order goes on. */
const keepUnproven = (subject: string, number = '') =>
  setValueFromAsyncStorage('unprovenChange', { subject, number }).catch(() => {});

const readUnproven = async () =>
  readTexts(
    await getValueFromAsyncStorage('unprovenChange').catch(() => null),
    'subject',
    'number',
  );

/** If the member sends the same again, the first request is used as long as it waits for its documents. */
async function requestNumber(person: CoverPerson, changes: string, files: string): Promise<string> {
  const [type, document] = person.identifier;
  const subject = [type.value, document.value, changes, files].join();
  const last = await readUnproven();
  if (last.subject === subject) {
    const pending = await findPending(person, changes).catch(() => last.number);
    if (pending) return pending;
  }
  await keepUnproven(subject);
  const codigoNovedad = await fileRequest(person, changes, files);
  await keepUnproven(subject, codigoNovedad);
  reportFirebaseEvent(FIREBASE_EVENTS.EDIT_BASIC_DATA, {
    descripcion: 'El usuario actualizó sus datos básicos',
    usuario: type.value + document.value,
    codigoNovedad,
  });
  return codigoNovedad;
}

async function sendDocuments(
  number: string,
  files: readonly PickedFile[],
  names: readonly string[],
): Promise<void> {
  try {
    await getPayloadIdFileServer();
    await SubirArchivo(
      files.map((archivo, at) => ({ content: { archivo }, name: `${number}_${names[at]}` })),
    );
  } catch {
    throw new Failure({
      title: 'Algo salió mal',
      message:
        'Recibimos tu solicitud, pero faltan los documentos. Guarda de nuevo para enviarlos.',
      type: 'error',
    });
  }
}

/** Files the changes, then the documents that prove them, under names that carry the request's number. */
export async function fileChanges(
  person: CoverPerson,
  fields: BasicFields,
  files: readonly PickedFile[],
): Promise<void> {
  const changes = listChanges(person, fields);
  if (changes.length === 0) throw new Refusal(ModalFactories.changeFailed());
  const names = files.map((file, at) => `${at}.${extensionOf(file)}`);
  try {
    const number = await requestNumber(person, changes.join(' | '), joined(names));
    await sendDocuments(number, files, names);
    await removeValueFromAsyncStorage('unprovenChange').catch(() => {});
    setUserData('successChangeEditBasicData', true);
  } catch (error) {
    setUserData('successChangeEditBasicData', false);
    throw error;
  }
}
