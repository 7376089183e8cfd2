/*
 * Sends the requests for which no session is needed, such as registration, one-time codes,
 * password changes and the login. One builder turns an address, headers and a method into a
 * function that takes the page's data. Around some of these, further functions keep the phone's
 * stored password in step, open the session or go through the query cache. The plain requests give
 * the whole response, while the login, the contact methods and the sending of a code give only its
 * body.
 */
import { addressConstant, GlobalData } from '@/core/global-data';
import { MissingData, queryClient, withData } from '@/core/query-client';
import { keyWithPassword, queryKeys } from '@/core/query-keys';
import { clientHeaders } from '@/services/client-headers';
import { prefetchDocumentTypes } from '@/services/document-types';
import type { Headers } from '@/services/request-types';
import { responseCode } from '@/services/response-code';
import { superAxios } from '@/services/super-axios';
import { forgetPass, takeGivenOut } from './keychain';
import { beginLogin, openSession } from './login';

/** What the public pages ask the back end through the application, and some screens too. */

interface PageRequest<Data = Record<string, unknown>> {
  data: Data;
  signal?: AbortSignal;
}

/**
 * 'CC' and '10100001' become 'CC10100001', the name used both for the stored password and in the
 * cache keys.
 */
const person = ({ documentType, documentNumber }: Record<string, unknown>) =>
  `${documentType}${documentNumber}`;

const constants = () => GlobalData.StringConstants;
const portal = (path: string) => addressConstant('MC_URL_LIFERAY') + path;
const updates = (path: string) => addressConstant('MC_URL_LIFERAY_PUT') + path;
const onlyJson = async (): Promise<Headers> => ({ 'Content-Type': 'application/json' });

/**
 * Address and headers come as functions because they are worked out anew at each sending: the
 * exports are built at loading, and constants added later must still count.
 */
function request(
  address: () => string,
  headers: () => Promise<Headers>,
  method: 'post' | 'put' = 'post',
) {
  return async ({ data, signal }: PageRequest) =>
    superAxios({ isPublic: true })[method](address(), data, { headers: await headers(), signal });
}

export const postContactMethods = request(
  () => portal(constants().RUTA_CONTACT_VERIFICATION_CODE),
  onlyJson,
);

export const postIsValidPerson = request(
  () => portal(constants().URL_SERVICE_LIFERAY_SECURITY_IS_VALID_PERSON),
  clientHeaders,
);

export const postRegisterDevice = request(
  () => portal(constants().URL_REGISTER_SECURE_DEVICE),
  () => clientHeaders('rezado', 'ipPeticion'),
);

export const postRegisterUser = request(
  () => updates('security/sign-up'),
  () => clientHeaders('rezado', 'ipPeticion'),
);

export const postSendOtp = request(() => updates(constants().RUTA_GET_VERIFICATION_CODE), onlyJson);

/**
 * Not exported, so that a change of password from here goes through postUpdatePassword, which also
 * drops the stored one.
 */
const putPassword = request(
  () => updates(constants().URL_SERVICE_LIFERAY_UPDATE_PASSWORD),
  () => clientHeaders('rezado', 'ipAdress'),
  'put',
);

/** The password that the phone keeps is the old one from then on. */
export async function postUpdatePassword(change: PageRequest) {
  const response = await putPassword(change);
  // The code is read from the body. With any other code, or when the request throws, the stored
  // password stays.
  if (responseCode(response.data) === 200) await forgetPass(person(change.data));
  return response;
}

export const postUpdateTerms = request(
  () => portal(constants().URL_SERVICE_LIFERAY_UPDATE_TERMS),
  () => clientHeaders('rezado', 'ipAdress'),
);

const postAuthentication = request(
  () => updates(constants().RUTA_VALIDATE_AUTHENTICATION),
  clientHeaders,
);

const WRONG_PASSWORD = 402;

/** Logs in and stores the session; the page gets the whole answer. */
export async function postLogin({ data }: PageRequest) {
  const login = beginLogin();
  // Asked before the request, because the answer decides afterwards whose fault a wrong password
  // is: only if this is true does a 402 remove the stored password. A mistyped one leaves it
  // alone.
  const isGivenOut = takeGivenOut(person(data));
  // The session that opens needs the document types, and finds them in the cache.
  prefetchDocumentTypes();
  const response = await postAuthentication({ data });
  // Comes before the session is opened, so the password is gone even if openSession throws.
  if (isGivenOut && responseCode(response.data) === WRONG_PASSWORD) await forgetPass(person(data));
  await openSession(login, response.data);
  return response.data;
}

function contactMethods({ data }: PageRequest) {
  // There are two keys: the plain one goes to withData, while the cache entry's own key is made
  // with the password as well.
  const queryKey = [...queryKeys.contactMethods, person(data)];
  return {
    queryKey: keyWithPassword(queryKey, data.password as string),
    queryFn: async ({ signal }: { signal: AbortSignal }) =>
      withData(queryKey, await postContactMethods({ data, signal })),
  };
}

/** What a refusal says is for the page to read; the next time the service is asked again. */
export async function queryContactMethods(request: PageRequest) {
  try {
    return (await queryClient.query(contactMethods(request))).data;
  } catch (error) {
    // Only an answer without the expected data is turned back into a body for the page. Other
    // errors, such as a failed connection, reach the caller.
    if (error instanceof MissingData) return error.body;
    throw error;
  }
}

export function prefetchContactMethods(request: PageRequest): Promise<void> {
  // A failure isn't thrown here, since prefetchQuery swallows it; queryContactMethods, which uses
  // the same key, meets it when it asks itself.
  return queryClient.prefetchQuery(contactMethods(request));
}

/** A password is checked each time; without one the person's data may come from the cache. */
export function queryIsValidPerson({ data }: PageRequest) {
  // An empty password counts as none here: the client's usual stale time then applies instead of
  // 0.
  return queryClient.query({
    queryKey: keyWithPassword([...queryKeys.isValidPerson, person(data)], data.pass as string),
    queryFn: ({ signal }) => postIsValidPerson({ data, signal }),
    ...(data.pass ? { staleTime: 0 } : {}),
  });
}

/**
 * Both contact methods and the message key are part of the cache key, so choosing another way to
 * receive the code makes a new request. The query isn't retried, because a sending that succeeded
 * but whose answer was lost would otherwise send a second code.
 */
export async function querySendOtp({ data }: PageRequest) {
  const { methodContactMail, methodContactMovil, messageKey } = data;
  const response = await queryClient.query({
    queryKey: [
      ...queryKeys.sendOtp,
      person(data),
      methodContactMail,
      methodContactMovil,
      messageKey,
    ],
    queryFn: ({ signal }) => postSendOtp({ data, signal }),
    retry: false,
  });
  return response.data;
}
