/*
 * Supplies the reasons offered for a deletion and carries the deletion out. The saved person is
 * read first, because the request, the analytics event, the password key and the mail all take
 * their data from that one record. The remote deletion is the turning point: if it fails, nothing
 * on the phone has been touched yet. After it, the stored mark and the mail may fail without
 * stopping the rest, and the stored account is forgotten last, once the member is confirmed to be
 * the same.
 */
import dayjs from 'dayjs';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { followMember } from '@/core/current-session';
import { addressConstant } from '@/core/global-data';
import { readAt, readList, readText } from '@/core/read';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { capitalizeFirstLetter } from '@/core/text';
import { device } from '@/platform/device';
import { forgetPass } from '@/session/keychain';
import type { PersonaRecord } from '@/session/records';
import { storedPerson } from '@/session/signed-in-person';
import { forgetAccount } from '@/session/stored-account';
import { ordering } from '@/shell/screen/order';
import { deleteUser, serviceListaMotivos } from '../person-data';
import { fillMailTemplate, serviceEnviarCorreo } from './mail';

export interface DeletionReason {
  motivo: string;
  /** In the member's own words; absent when he has typed none. */
  otroMotivo?: string;
}

/**
 * An entry whose motivoDesicion comes out as empty text is dropped, so the form gets no blank
 * choice.
 */
export async function readReasons(): Promise<string[]> {
  const { dataBody } = await serviceListaMotivos();
  return readList(readAt(dataBody, 'ListaMotivosEliminacionCuentaAPP'))
    .map(({ motivoDesicion }) => readText(motivoDesicion))
    .filter(Boolean);
}

/** Tells the company, not the member. */
async function sendNotice({ datosBasicosGenericos: person, personaNatural }: PersonaRecord) {
  // One moment serves both the hour and the date, so the two can't fall on different sides of
  // midnight.
  const now = dayjs();
  // The keys 1 and 2 become the strings "1" and "2" in Object.entries, and so fill the places {1}
  // and {2}.
  const subject = addressConstant('MSG_NOTIFICACION_ELECTRONICA_ASUNTO_OPERACION');
  await serviceEnviarCorreo({
    asunto: fillMailTemplate(subject, {
      1: person.tipoIdentificacion,
      2: person.numIdentificacion,
    }),
    destinatario: addressConstant('MSG_NOTIFICACION_ELECTRONICA_DESTINATARIO_OPERACION'),
    mensaje: fillMailTemplate(addressConstant('MSG_NOTIFICACION_ELECTRONICA_MENSAJE_OPERACION'), {
      tipoIdentificacion: person.tipoIdentificacion,
      numeroIdentificacion: person.numIdentificacion,
      nombreCompleto: capitalizeFirstLetter(person.nombreCompleto),
      correo: person.mail,
      telefono: personaNatural.datosBasicos.celular,
      horaSolicitud: now.format('HH:mm:ss'),
      fechaSlicitud: now.format('DD/MM/YYYY'),
      sistemaOperativo: device.platform,
      dispositivo: device.systemVersion,
    }),
  });
}

/**
 * Handed to ordering along with the deletion request. The screen's tests expect this text after a
 * 504 or a web page, where the outcome is unknown, but not after a 500.
 */
const MAY_BE_DELETED = {
  title: 'No sabemos si tu cuenta se eliminó',
  text: 'Es posible que tu cuenta ya esté eliminada. Si no puedes ingresar y quieres volver, tendrás que registrarte de nuevo.',
  needsNoSession: true,
};

/**
 * Once the back end has deleted the account, nothing that fails here may tell the member otherwise,
 * and the phone forgets him, whatever ends his session or the application meanwhile.
 */
export async function deleteAccount(reason: DeletionReason): Promise<void> {
  // Taken before the first await, so the check near the end refers to whoever asked for the
  // deletion.
  const isSameMember = followMember();
  const persona = await storedPerson();
  if (!persona) throw new Error('No hay una persona guardada');
  const { tipoIdentificacion, numIdentificacion } = persona.datosBasicosGenericos;
  // A rejection here leaves the function at once: no mark, no event, no mail, and the password
  // stays.
  await ordering(MAY_BE_DELETED, () =>
    deleteUser({
      channel: 1,
      documentNumber: numIdentificacion,
      documentType: tipoIdentificacion,
    }),
  );
  // Written only after the back end has agreed. A failed write is ignored, since the account is
  // already gone.
  await setValueFromAsyncStorage('isDeletingAccount', true).catch(() => {});
  reportFirebaseEvent(FIREBASE_EVENTS.DELETE_ACCOUNT, {
    UsuarioTipoDocumento: tipoIdentificacion,
    UsuarioNumeroDocumento: numIdentificacion,
    fechaSolicitud: dayjs().format('DD/MM/YYYY'),
    horaSolicitud: dayjs().format('HH:mm:ss'),
    ...reason,
    dispositivo: device.systemVersion,
    sistemaOperativo: device.platform,
  });
  // The key is type and number joined: "CC" and "10100001" give "CC10100001". Passwords kept under
  // other documents stay.
  await forgetPass(tipoIdentificacion + numIdentificacion);
  // Works from the record in memory, and a mail that fails must not keep the account on the phone.
  await sendNotice(persona).catch(() => {});
  // His session may have ended meanwhile, and somebody else's begun.
  if (!(await isSameMember())) throw new Error('El teléfono ya es de otra persona');
  await forgetAccount();
}
