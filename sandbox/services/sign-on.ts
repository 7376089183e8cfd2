/*
 * Issues and ends the tokens of the sign-on. An application gets a bearer token with its account,
 * while a member's session hash is exchanged for a bearer token tied to that member, or for a
 * service ticket. Ending the session goes through the same hash.
 */
import { CREDENTIALS } from '../remote-lists/parameters';
import { answer, ok, PORTAL, post } from '../router';
import { endSession, issue, session } from '../tokens';

/**
 * Turns 'username=a&password=b' into an object with those two fields, decoding escapes on the way.
 */
const form = (text: string) => Object.fromEntries(new URLSearchParams(text));

/** The accounts of the token service: the client's own proof, then user and password. */
const ACCOUNTS = [
  {
    // The build settings hold these enciphered.
    client: `Basic ${btoa('sandbox-client:worthless-secret-of-the-sandbox-for-its-own-account')}`,
    username: 'sandbox-application-user',
    password: 'sandbox-application-password',
  },
  { client: `Basic ${btoa('directorio:sandbox')}`, ...form(CREDENTIALS.BODY_TOKEN_DIRECTORIO) },
];

/** What the start-up parameters say in Base64 about the directory's account. */
export const directoryClient = btoa(ACCOUNTS[1].client);

/**
 * Without an owner the token belongs to no member, as for the application accounts.
 */
const bearer = (owner?: ReturnType<typeof session>) => ({
  token_type: 'Bearer',
  access_token: issue('AT', owner),
});

export const signOn = [
  post(
    '/token',
    ({ headers, payload }) => {
      // All four values must fit within one account; the client of one with the password of the
      // other is refused.
      const known = ACCOUNTS.some(
        ({ client, username, password }) =>
          headers.authorization === client &&
          payload.grant_type === 'password' &&
          payload.username === username &&
          payload.password === password,
      );
      return known ? answer(bearer()) : answer({ error: 'invalid_client' }, 401);
    },
    'open',
  ),
  post(
    `${PORTAL}token-manager-rest/ticketcas/token`,
    ({ payload }) => {
      const owner = session(payload.hash);
      if (!owner) return ok([], 401);
      // The token travels as JSON text inside the JSON answer, so the receiver has to parse it a
      // second time.
      return ok([{ TokenApiManager: { body_response: JSON.stringify(bearer(owner)) } }]);
    },
    'early',
  ),
  post(
    `${PORTAL}token-manager-rest/ticketcas/delete-token`,
    ({ payload }) => ok([], endSession(payload.hash) ? 200 : 404),
    'early',
  ),
  post(
    '/cas/v1/tickets/:ticket',
    ({ params }) => {
      const owner = session(params.ticket);
      // The ticket is sent as bare text, not wrapped in an object.
      return owner ? answer(issue('ST', owner)) : answer('', 404);
    },
    'open',
  ),
];
