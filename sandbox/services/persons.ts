/*
 * Answers questions about people: cover, basic data, contact data, the full record and their
 * change requests. Most routes find a person by document type and number, and found turns the
 * result into a body or a 404. The contact update writes into the same person object that the
 * reads use, so the next read shows it. Change requests are held elsewhere; here they are only
 * filed, listed and renamed into the answer's fields.
 */
import { fileRequest, findRequest, requestsOf } from '../change-requests';
import { birthDate } from '../clock';
import { coverOf, identifier } from '../cover';
import { everybody, findPerson, type Person } from '../members';
import { persona } from '../records';
import { type Answer, API, answer, get, post, put } from '../router';
import { findTown } from '../towns';

const PATIENT = `${API}user/userManagement/patient/v1.0.0/` as const;
const CHANGES = `${API}afiliados/eps/v1.0.0/novedadesdatosbasicos/` as const;

/** The person's code in the back office. */
const codeOf = ({ number }: Person) => `5${number.replace(/\D/g, '')}`;

/**
 * The names array is read by position: two given names, then two family names. Marital status is
 * derived from age alone, so 17 gives SOLTERO and 18 gives CASADO.
 */
const basicData = (person: Person) => ({
  id: codeOf(person),
  identifier: identifier(person),
  name: {
    name: {
      firstName: person.names[0],
      secondName: person.names[1],
      firstFamily: person.names[2],
      secondFamily: person.names[3],
    },
  },
  birthDate: `${birthDate(person.age, person.birthday)}T00:00:00`,
  gender: person.gender,
  maritalStatus:
    person.age < 18 ? { code: '1', display: 'SOLTERO' } : { code: '2', display: 'CASADO' },
  age: person.age,
});

/**
 * Builds the contact answer from the person's current fields. An unknown town code leaves the city
 * and state fields undefined instead of failing. The mobile is listed twice, under two system
 * names, and the landlines stand between the mail and the second mobile entry.
 */
function contactData(person: Person) {
  const town = findTown(person.address.town);
  const principal = { use: 'PRINCIPAL', code: codeOf(person) };
  return {
    address: [
      {
        code: '1',
        use: 'RESIDENCIA',
        text: person.address.text,
        city: { code: town?.code, name: town?.name },
        state: { code: town?.departmentCode, name: town?.department },
        country: { code: '57', name: 'COLOMBIA' },
      },
    ],
    telecom: [
      { system: 'CELULAR_CONTACTO_PRINCIPAL', ...principal, value: person.mobile },
      { system: 'CORREO_ELECTRONICO', ...principal, value: person.mail },
      ...person.landlines.map((line) => ({
        system: 'TELEFONO_CONTACTO_PRINCIPAL',
        use: 'RESIDENCIAL',
        ...line,
      })),
      { system: 'CELULAR', ...principal, value: person.mobile },
    ],
  };
}

/**
 * Calls body only when there is a person, so the builders passed in need no check of their own.
 */
const found = (person: Person | undefined, body: (person: Person) => unknown) =>
  person ? answer(body(person)) : answer({ message: 'Persona no encontrada' }, 404);

const byQuery = ({ identificationType, identificationNumber }: Record<string, string>) =>
  findPerson(identificationType, identificationNumber);

/**
 * Refusals and success share this shape and pass no status, so a caller has to read errorCode to
 * tell them apart.
 */
const verdict = (code: string, error: string) =>
  answer({ errorDetalle: { errorCode: code }, datosSalida: [{ descripcionError: [{ error }] }] });

// biome-ignore lint/suspicious/noExplicitAny: a record of fifty texts
function changeContact({ payload }: { payload: any }): Answer {
  // Only the first person and the first contact entry of the payload are used.
  const { datosBasicosGenericos: generic, personaNatural } = payload.persona[0];
  const [contact] = personaNatural.datosDeContacto;
  const person = findPerson(generic.tipoIdentificacion, generic.numIdentificacion);
  if (!person) return verdict('PER01', 'PER01 - Persona no encontrada');
  // Both checks come before any assignment, so a refused change leaves the person wholly as it
  // was. The pattern wants text without spaces around an @ and a dot after it.
  if (!/^\S+@\S+\.\S+$/.test(generic.mail)) return verdict('PER28', 'PER28 - Correo inválido');
  // A landline of 0 or an absent one becomes empty text, which skips the append below.
  const landline = String(contact.telefono.telefono || '');
  const last = person.landlines.at(-1);
  // Changes the found object in place; a copy would be lost to later lookups.
  Object.assign(person, {
    mail: generic.mail,
    mobile: String(personaNatural.datosBasicos.celular),
    address: { text: contact.direccionCompleta, town: contact.codCiudadDir },
  });
  // A landline is appended, not replaced, and only when it differs from the last one. Its code is
  // the last code plus one: after '2' comes '3', and the first landline gets '1'. The newest
  // therefore stands last, where the contract letters look for it.
  if (landline && landline !== last?.value) {
    person.landlines.push({ code: String(Number(last?.code ?? 0) + 1), value: landline });
  }
  return verdict('OK', '');
}

export const persons = [
  post(`${API}user/userManagement/cover/v1.0.0/family`, ({ payload }) => {
    // The identifier is read by position, the document type first and the number second.
    const [type, number] = payload.subject.identifier;
    return found(findPerson(type.value, number.value), (person) => ({
      coverFamilyResponse: coverOf(person),
    }));
  }),
  get(`${PATIENT}basicData`, ({ query }) =>
    found(byQuery(query), (person) => ({ data: [basicData(person)] })),
  ),
  get(`${PATIENT}contactInformation`, ({ query }) => found(byQuery(query), contactData)),
  get(
    `${API}afiliados/v1.0.0/personas/tipoidentificacion/:type/numidentificacion/:number/primernombre/:first/segundonombre/:second/primerapellido/:family/segundoapellido/:secondFamily/fechanacimiento/:birth/codlegalsucursal/:branch/nombresucursal/:branchName/tipoempresa/:company`,
    ({ params }) =>
      found(findPerson(params.type, params.number), (person) => ({ persona: [persona(person)] })),
  ),
  get(
    `${CHANGES}codtiponovedad/:kind/codestadonovedad/:state/compania/:company/regional/:region/perscodigo/:person/fechainicio/:from/fechafin/:to`,
    ({ params }) => {
      // The code cannot be turned back into a document number, since letters are dropped: 12E3456
      // becomes 5123456. So the code of each person is computed and compared, and the first match
      // wins. An unmatched code does not lead to the 404 of found.
      const person = everybody().find((one) => codeOf(one) === params.person);
      return answer({
        listaNovedades: requestsOf(person?.number ?? '').map((request) => ({
          codNovedad: request.number,
          fechaNovedad: request.date,
          codEstadoNovedad: request.state,
          motNoAprobacion: request.refusal ?? '',
          observaciones: '',
        })),
      });
    },
  ),
  get(`${CHANGES}codnovedad/:number`, ({ params }) =>
    answer({ ListaCambios: findRequest(params.number)?.changes ?? [] }),
  ),
  post(`${CHANGES}crear`, ({ payload: { datosGenerales: data } }) =>
    answer({ codigoNovedad: fileRequest(String(data.numIdentificacion), data.listaCambios) }),
  ),
  put(`${API}afiliados/v1.0.0/personas/actualizar`, changeContact),
];
