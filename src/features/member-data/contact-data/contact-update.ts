/*
 * Sends changed contact data to the company and, once accepted, brings the phone's records in
 * line. Values that the form doesn't offer are taken from the stored person and sent along.
 * Anything but an OK answer becomes an error, which the caller gets instead of a normal return.
 */
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { readAt, readText } from '@/core/read';
import type { CoverPerson } from '@/session/cover-person';
import { storedPerson } from '@/session/signed-in-person';
import { Refusal } from '@/shell/screen/access';
import { ActualizarDatosPersonales } from '../person-data';
import type { ContactFields } from './contact-data';
import { actualizarCache } from './stored-contact';

/** What the company has against the change, in its own words when it gives some. */
function refusalOf(answer: unknown): Error {
  // An answer that lacks any step of this path has no reason to show, so an empty object ends in
  // the plain error below. With a reason, only the first "PER28 - " is cut out.
  const reason = readText(readAt(answer, 'datosSalida', 0, 'descripcionError', 0, 'error'));
  if (!reason) return new Error('Los datos no se cambiaron');
  return new Refusal({
    titulo: GlobalData.StringConstants.MSG_CAMBIO_FALLIDO_TITLE,
    cuerpo: reason.replace('PER28 - ', ''),
    textoBtn: 'Cerrar',
  });
}

export async function updateContactData(person: CoverPerson, fields: ContactFields): Promise<void> {
  const persona = await storedPerson();
  const home = persona?.personaNatural.datosContacto[0];
  if (!persona || !home) throw new Error('Faltan datos de la persona');
  const known = persona.personaNatural.datosBasicos;
  const event = {
    descripcion: 'El usuario actualizó sus datos de contacto',
    usuario: person.identifier[0].value + person.identifier[1].value,
  };
  // Reported before the request, so refused attempts count too. The second event below is for
  // accepted changes alone.
  reportFirebaseEvent(FIREBASE_EVENTS.EDIT_CONTACT_DATA, event);
  const answer = await ActualizarDatosPersonales(person, {
    ...fields,
    indicadorExtranjero: known.indicadorExtranjero,
    codGrupoPoblacional: known.codGrupoPoblacional,
    codGradoEscolaridad: known.codGradoEscolaridad,
    codProfesion: known.codProfesion,
    codEstrato: known.codEstrato,
    localidad: home.localidad,
    codTipoDireccion: '1',
  });
  // An answer without an error code counts as refused as well.
  if (readAt(answer, 'errorDetalle', 'errorCode') !== 'OK') throw refusalOf(answer);
  reportFirebaseEvent(FIREBASE_EVENTS.EDIT_CONT_DATA, event);
  // The company has the new data: if the phone can't keep them, the change is a success all the same.
  await actualizarCache(person, persona, fields).catch(() => {});
}
