/*
 * Signs members in and looks after their passwords, one-time codes and portraits. Most handlers
 * find the person by the document in the payload and change that record in place, so a new
 * password counts from the next login on. Refusals go out with HTTP status 200 and a code from
 * CODES in the envelope. What would be mailed or texted is put into seen.mails.
 */
import { plain } from '../cipher';
import { now } from '../clock';
import { devicesOf } from '../devices';
import { seen } from '../log';
import { findPerson, ONE_TIME_CODE, type Person } from '../members';
import { contractRecord, persona } from '../records';
import { type Answer, API, answer, get, ok, PORTAL, PORTALES, post, put } from '../router';
import { openSession } from '../tokens';

const SECURITY = `${PORTAL}data-portal-rest/security/` as const;
const VALID_DAYS = 90;
const CODES = { wrongCode: 301, wrongPassword: 402, unknown: 404, wrongCurrent: 405 };

/** The rules of a new password. */
const POLICY = '^(?=.*[a-z])(?=.*[A-Z])(?=.*\\d)(?=.*[^\\w\\s]).{8,20}$';

// biome-ignore lint/suspicious/noExplicitAny: whatever the caller sent
type Payload = any;

const asked = ({ documentType, documentNumber }: Payload) =>
  findPerson(documentType, documentNumber);

/** Goes on with the person that a request names, or refuses one whom nobody knows. */
const withPerson =
  (next: (person: Person, payload: Payload) => Answer) =>
  ({ payload }: { payload: Payload }) => {
    const person = asked(payload);
    return person ? next(person, payload) : ok([], CODES.unknown);
  };

/**
 * Nobody without a password gets in, which is the state after delete-user until sign-up sets a new
 * one.
 */
const login = ({ payload }: { payload: Payload }) => {
  const person = asked(payload);
  // An unknown document and a wrong password look alike from outside.
  if (!person?.password || person.password !== plain(payload.password)) {
    return ok([], CODES.wrongPassword);
  }
  const contracts = person.contracts.filter(({ unlisted }) => !unlisted);
  // lastLogin is kept in minutes before now, so it moves with the clock: 60 becomes 3,600,000 ms
  // ago.
  return ok([
    {
      ticket: openSession(person.number),
      userId: person.type + person.number,
      lastLogin: now() - person.lastLogin * 60_000,
      urlImg: person.portrait,
      firstAccess: false,
      persona: persona(person),
      contratos: contracts.map((contract) => contractRecord(contract, person)),
    },
  ]);
};

/** "e•••@correo.test", "300•••0001" */
const maskedMail = (mail: string) => mail.replace(/^(.).*(?=@)/, '$1•••');
/**
 * Needs at least eight digits and nothing else; any other text does not match and comes back
 * whole.
 */
const maskedMobile = (mobile: string) => mobile.replace(/^(\d{3})\d+(\d{4})$/, '$1•••$2');

/** A new password, allowed by the current one or, from a page, by a one-time code. */
function changePassword(person: Person, { cPassword, password, verificationCode }: Payload) {
  // A current password, if sent, decides alone and the code is not looked at. With neither of the
  // two the answer is 405.
  if (cPassword ? plain(cPassword) !== person.password : !verificationCode) {
    return ok([], CODES.wrongCurrent);
  }
  if (!cPassword && verificationCode !== ONE_TIME_CODE) return ok([], CODES.wrongCode);
  // The new password has to differ from the old one; the same one gives 402.
  if (plain(password) === person.password) return ok([], CODES.wrongPassword);
  person.password = plain(password);
  return ok([{}]);
}

export const accounts = [
  post(`${PORTALES}security/validate-authentication`, login, 'early'),
  post(
    `${SECURITY}is-valid-person`,
    withPerson((person, { pass }) =>
      pass && plain(pass) !== person.password
        ? ok([], CODES.wrongPassword)
        : ok([{ securedDevices: devicesOf(person.number), valityDays: VALID_DAYS }]),
    ),
    'early',
  ),
  post(
    `${SECURITY}contact-verification-code`,
    withPerson(({ mail, mobile }) => ok([{ mail: maskedMail(mail), movil: maskedMobile(mobile) }])),
    'early',
  ),
  post(
    `${PORTALES}security/get-verification-code`,
    withPerson(({ mail, mobile }, { methodContactMail }) => {
      const mailTo = methodContactMail ? mail : mobile;
      seen.mails.push({ mailTo, message: `Tu código es ${ONE_TIME_CODE}.` });
      return ok([{ sent: true }]);
    }),
    'early',
  ),
  post(
    `${PORTALES}security/sign-up`,
    withPerson((person, { password, verificationCode }) => {
      // The code is the only proof asked for, and a password that is already there is replaced.
      if (verificationCode !== ONE_TIME_CODE) return ok([], CODES.wrongCode);
      person.password = plain(password);
      return ok([{}]);
    }),
    'early',
  ),
  put(`${PORTALES}security/update-password`, withPerson(changePassword), 'early'),
  post(`${SECURITY}agreed-terms-of-use`, () => ok([{}]), 'early'),
  get(`${SECURITY}get-password-policies`, () => ok([{ regex: POLICY }])),
  put(`${PORTALES}security/update-portrait`, ({ payload, member }) => {
    if (!member) return ok([], CODES.unknown);
    member.portrait = payload.portrait;
    return ok([{ urlImg: member.portrait }]);
  }),
  post(`${PORTALES}security/get-portraits`, ({ payload }) => {
    // Unknown people and those without a portrait are left out, so the answer can be shorter than
    // the question; rows are told apart by documentNumber, not by place.
    const people = (payload as Payload[]).map(asked);
    return ok(
      people.flatMap((person) =>
        person?.portrait ? [{ documentNumber: person.number, urlPhoto: person.portrait }] : [],
      ),
    );
  }),
  post(
    `${SECURITY}delete-user`,
    withPerson((person) => {
      // Only the password goes. The person and his contracts stay, so sign-up can find him again.
      person.password = undefined;
      return ok([{}]);
    }),
  ),
  post(`${API}communication/notifications/email/V1.0.0/singleSent`, ({ payload }) => {
    seen.mails.push(payload);
    return answer({});
  }),
];
