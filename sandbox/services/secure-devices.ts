/*
 * Registers, lists and removes the devices a person has marked as secure. Each route first finds
 * the person by document, then works on the device list under that person's number. Registration
 * also needs the one-time code.
 */
import { slashDay } from '../clock';
import { devicesOf, forgetDevice, trustDevice } from '../devices';
import { findPerson, ONE_TIME_CODE } from '../members';
import { get, ok, PORTAL, post } from '../router';

const SECURITY = `${PORTAL}data-portal-rest/security/` as const;

export const secureDevices = [
  post(
    `${SECURITY}update-secure-device`,
    ({ payload }) => {
      const person = findPerson(payload.documentType, payload.documentNumber);
      if (!person) return ok([], 404);
      // The person is checked before the code, so an unknown document gives 404 whatever the code,
      // and a wrong code gives 301. Nothing is stored in either case.
      if (String(payload.verificationCode) !== ONE_TIME_CODE) return ok([], 301);
      // These keys are the labels of the stored record, spaces included.
      trustDevice(person.number, {
        Plataforma: payload.plataform,
        nombre: payload.device,
        'Sistema Operativo': payload.operativeSystem,
        Departamento: payload.department,
        Pais: payload.country,
        'Fecha de actualizacion': slashDay(),
        IP: payload.ipDevice,
        MAC: payload.macDevice,
      });
      return ok([{}]);
    },
    'early',
  ),
  get(`${SECURITY}get-secure-device`, ({ query }) => {
    const person = findPerson(query.documentType, query.documentNumber);
    return person ? ok([{ securedDevices: devicesOf(person.number) }]) : ok([], 404);
  }),
  post(`${SECURITY}delete-secure-device`, ({ payload }) => {
    const person = findPerson(payload.documentType, payload.documentNumber);
    if (!person) return ok([], 404);
    // A device is removed by its MAC, the value stored at registration.
    forgetDevice(person.number, payload.macDevice);
    return ok([{}]);
  }),
];
