/*
 * Checks what a login leaves on the phone, and the other requests that can be made before one is
 * signed in. Logins run through `postLogin` against the sandbox, whose answers are altered, held
 * back or made to fail by rules; then the stored entries, the query cache or the list of requests
 * is compared. Several tests log in more than once, because what counts is how a new session
 * replaces, keeps or restores the entries of the one before. Mocks of the storage are put back by
 * hand within their tests.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { queryClient } from '@/core/query-client';
import { queryKeys } from '@/core/query-keys';
import { readAt } from '@/core/read';
import {
  getMultipleValuesInAsyncStorage,
  getValueFromAsyncStorage,
  setValueFromAsyncStorage,
} from '@/core/stored-values';
import { onSessionEnd } from '@/services/session-end';
import { getToken } from '@/services/tokens';
import { ONE_TIME_CODE } from '../../sandbox/members';
import { PASSWORD } from '../../sandbox/people';
import { eventsNamed, holdBack, requestsTo, steer, useSandbox } from '../../test/sandbox';
import { withField } from '../../test/with-field';
import { cambiarFoto } from './account-services';
import { useAuthStore } from './auth-store';
import { getDataFromStorageContractCover } from './cover';
import { beginLogin, forgetLogin } from './login';
import {
  postLogin,
  postRegisterUser,
  postUpdatePassword,
  queryContactMethods,
  queryIsValidPerson,
  querySendOtp,
} from './public-requests';
import type { ContractRecord } from './records';

useSandbox();

const elena = { documentType: 'CC', documentNumber: '10100001' };
/**
 * A finished login sets `freshLogin` but not `userLoggin`, so a test can log in repeatedly without
 * being refused as already signed in.
 */
const logIn = (documentNumber = '10100001', password = PASSWORD) =>
  postLogin({ data: { documentType: 'CC', documentNumber, password } });

/** All that is stored in the open. */
const everything = async () =>
  Object.fromEntries(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()));

test('a login stores the session, with the first contract that may be navigated', async () => {
  // Must be gone afterwards: a service ticket of the former session does not belong to the new
  // one.
  await setValueFromAsyncStorage('ticket_st', 'ST-of-another-session');
  const answer = await logIn();
  // Role 5 hides this contract. It stays in the answer, but the stored session begins with 200100
  // and lists only the three others.
  expect(readAt(answer, 'data', 0, 'contratos', 0)).toMatchObject({
    numContrato: '100100',
    idRol: '5',
  });
  const stored = await getMultipleValuesInAsyncStorage([
    'ticket_tgt',
    'ticket_st',
    'numContrato',
    'tipoDocumento',
    'isSessionActive',
    'contratosLogin',
  ]);
  expect(stored).toMatchObject({
    ticket_tgt: expect.stringMatching(/^TGT/),
    ticket_st: null,
    tipoDocumento: 'CC',
    isSessionActive: 'active',
  });
  expect(String(stored.numContrato)).toBe('200100');
  expect(stored.contratosLogin).toHaveLength(3);
  expect(await eventsNamed('Login_Usuario')).toHaveLength(1);
});

const answer = (record: object) => ({ response: { responseCode: 200 }, data: [record] });

/** Logs in with an answer that differs in one field. */
async function logInWith(path: string, value: unknown) {
  // A usual login supplies the answer to alter. The storage is then cleared, so that all entries
  // found later come from the second login, and the rule serves the altered answer just once.
  const json = withField(await logIn(), path, value);
  await AsyncStorage.clear();
  await steer({ rule: { match: 'validate-authentication', do: 'body', json, times: 1 } });
  await logIn();
}

async function storedWith(path: string, value: unknown) {
  await logInWith(path, value);
  return everything();
}

test.each<[path: string, value: unknown, gone?: string]>([
  ['response.responseCode', '200'],
  ['data.0.userId', undefined, 'user_id'],
  ['data.0.lastLogin', null, 'lastTime'],
  ['data.0.lastLogin', '', 'lastTime'],
  ['data.0.persona.age', undefined, 'personaAge'],
  ['data.0.contratos.0', null],
  ['data.0.contratos.1.idPlan', null, 'idPlan,codigoPlan'],
  ['data.0.persona.datosBasicosGenericos.tipoIdentificacion', null],
  ['data.0.persona.personaNatural', null],
])('a login goes on with %s as %j', async (path, value, gone = '') => {
  // No code reads a field named `other`, so this gives the entries of an undisturbed login to
  // compare with.
  const usual = Object.keys(await storedWith('other', ''));
  // Splitting an empty text gives one empty name, which the filter drops. A missing plan takes
  // away two entries, since `idPlan` and `codigoPlan` are both stored from it.
  const missing = gone.split(',').filter(Boolean);
  const kept = Object.keys(await storedWith(path, value));
  expect(kept.sort()).toEqual(usual.filter((key) => !missing.includes(key)).sort());
});

/**
 * Being over matters only in the search for a replacement: a complete first contract is taken even
 * if it has ended. If the first lacks something and all others have ended, the first is taken
 * after all.
 */
const ENDED = { fechaFinVigencia: '2020-12-31T00:00:00' };

/** The company hides the first of Elena's contracts, so she usually begins with the second. */
test.each<[string, object[], string]>([
  ['a role', [{ idRol: null }], '200100/1'],
  ['a role', [{}, { idRol: null }], '200100/2'],
  ['a number', [{}, { numContrato: null }], '200100/2'],
  ['a family', [{}, { famUsr: null }], '200100/2'],
  ['a type', [{}, { codTipoContrato: null }], '200100/2'],
  ['a state', [{}, { idStateContract: null }], '200100/2'],
  ['a menu', [{}, { menu: null }], '200100/2'],
  ['a menu, before one that has ended', [{}, { menu: null }, ENDED], '200300/1'],
  ['a menu, before others that have ended', [{}, { menu: null }, ENDED, ENDED], '200100/1'],
  ['nothing, though it has ended', [{}, ENDED], '200100/1'],
])('whose first contract lacks %s begins with the right one', async (_, changes, expected) => {
  const { contratos } = readAt(await logIn(), 'data', 0) as { contratos: object[] };
  // The changes go by position, and position 0 is the hidden contract. With its role set to null
  // it is no longer hidden, but incomplete, so the choice still falls on 200100/1. Contracts
  // beyond the end of the list of changes stay as they came.
  await logInWith(
    'data.0.contratos',
    contratos.map((contract, at) => ({ ...contract, ...changes[at] })),
  );
  const selected = await getValueFromAsyncStorage<ContractRecord>('contratoSeleccionado');
  expect(`${selected?.numContrato}/${selected?.famUsr}`).toBe(expected);
});

test('numbers in place of texts are kept as texts, all else as it came', async () => {
  const contract = async (path: string, value: unknown) => {
    // Position 1 of the answer is position 0 of the stored list, because the hidden contract
    // before it is left out.
    const { contratosLogin } = await storedWith(`data.0.contratos.1.${path}`, value);
    return JSON.parse(contratosLogin ?? '')[0];
  };
  const usual = await contract('other', undefined);
  const person = 'informacionBeneficiarios.0';
  for (const path of [
    'numContrato',
    'famUsr',
    'idPlan',
    `${person}.numidentificacionbeneficiario`,
  ]) {
    // Walks the path through the usual contract, where `0` picks the first beneficiary. The same
    // value is then sent as a number and has to come back as the text.
    const text = path.split('.').reduce((part, name) => part[name], usual);
    expect(await contract(path, Number(text))).toEqual(usual);
  }
  // A missing plan name becomes an empty text, whereas the fields below keep their null.
  expect(await contract('namePlan', null)).toEqual({ ...usual, namePlan: '' });
  for (const path of [
    'fechaFinVigencia',
    'specialAgreement',
    'menu',
    `${person}.fechaFinVigencia`,
  ]) {
    expect(await contract(path, null)).toEqual(withField(usual, path, null));
  }
});

test.each([
  ['data.0.persona.datosBasicosGenericos.numIdentificacion', 'not_valid_document'],
  ['data.0.contratos', 'not_valid_contracts'],
])('a login without %s is refused', async (path, message) => {
  // Without contracts there is none to begin with; without a document number the member can't be
  // told from others. Both errors are thrown before anything is written.
  await expect(storedWith(path, null)).rejects.toThrow(message);
});

test.each([
  ['a wrong password', { response: { responseCode: 402 } }, '402'],
  ['no record', answer({}), 'response.data[0] is empty'],
  ['a ticket of another kind', answer({ ticket: 'ST-1' }), 'TGT invalid'],
])('%s logs nobody in and leaves the phone as it was', async (_, json, message) => {
  // Gives the phone a session that could be damaged. The refused login is another member's, so
  // that any entry it wrote would show.
  await logIn();
  const before = await everything();
  await steer({ rule: { match: 'validate-authentication', do: 'body', json } });
  await expect(logIn('10100002')).rejects.toThrow(message);
  expect(await everything()).toEqual(before);
});

test.each([
  ['the password', 'validate-authentication'],
  ['the document types', 'TiposDocumento'],
])('a login that waits for %s takes no session from who has logged in since', async (_, match) => {
  const answer = await holdBack(match);
  // The expectation is attached at once, since the refusal may come before the test awaits it.
  const late = expect(logIn('10100001')).rejects.toThrow('Nadie espera ya este ingreso');
  // Waits until the first login's request is out, so that this one is held and not the second
  // login's.
  await waitFor(async () => expect(await requestsTo(match)).toHaveLength(1));
  await logIn('10100002');
  const his = await everything();
  // A login held at the document types may already have passed the first check in `openSession`.
  // The check in `store`, made just before the first write, then stops it.
  await answer();
  await late;
  expect(await everything()).toEqual(his);
  expect(his).toMatchObject({ identificacion: '10100002' });
});

test('nor does one that is answered when somebody is signed in, or after a logout', async () => {
  const answered = async (meanwhile: () => void) => {
    // Not awaited: `meanwhile` has to run after the login has begun and before its answer arrives.
    const login = logIn();
    meanwhile();
    await expect(login).rejects.toThrow('Nadie espera ya este ingreso');
    expect(await getValueFromAsyncStorage('persona')).toBeNull();
  };
  await answered(() => useAuthStore.setState({ userLoggin: true }));
  // Put back, or the next login would be refused for this reason and not because it was forgotten.
  useAuthStore.setState({ userLoggin: false });
  await answered(forgetLogin);
});

test('a login that another one overtakes while it is being stored lets nobody in', async () => {
  const write = jest.mocked(AsyncStorage.setItem);
  const really = write.getMockImplementation();
  write.mockImplementation(async (key, value) => {
    // By now the check in `store` has passed. Only the second check in `openSession`, after the
    // writes, can notice the newer login, and it comes before `freshLogin` is set.
    if (key === 'persona') beginLogin();
    await really?.(key, value);
  });
  await expect(logIn()).rejects.toThrow('Nadie espera ya este ingreso');
  write.mockImplementation(really);
  expect(useAuthStore.getState().freshLogin).toBeUndefined();
});

test('a phone that is full keeps the session that it had', async () => {
  await logIn();
  const before = await everything();
  const write = jest.mocked(AsyncStorage.setItem);
  const really = write.getMockImplementation();
  write.mockImplementation(async (key, value) => {
    // Fails while the old values are written back, too. That does no harm to `persona`, which was
    // never replaced; the entries that had changed are restored around it.
    if (key === 'persona') throw new Error('The disk is full');
    await really?.(key, value);
  });
  await expect(logIn('10100002')).rejects.toThrow('The disk is full');
  write.mockImplementation(really);
  expect(await everything()).toEqual(before);
});

test('a large portrait is kept small: an Android phone could not read it again', async () => {
  await logIn();
  const portrait = 'A'.repeat(2_000_000);
  await cambiarFoto({ portrait, userId: 'CC10100001' });
  // The photo entry is made anew at each login from the picture in the answer, so it takes a
  // second login to see what is kept of a large one.
  await logIn();
  const kept = await getValueFromAsyncStorage<string>('foto_user');
  // The dot matches no line break: the picture must be one line of at most 1000 characters after
  // its prefix.
  expect(kept).toMatch(/^data:image\/jpg;base64,.{1,1000}$/);
});

test('a portrait that an Android phone can not read again stops nobody from logging in', async () => {
  await logIn();
  for (const name of ['foto_user', 'fotoPerfil'] as const) {
    await setValueFromAsyncStorage(name, 'A'.repeat(2_000_000));
  }
  const read = jest.mocked(AsyncStorage.multiGet);
  const really = read.getMockImplementation();
  read.mockImplementation(async (keys) => {
    const rows = (await really?.(keys)) ?? [];
    // Imitates a store that fails a whole reading for one row that is too big. The login gets past
    // it by reading the two portraits one at a time, apart from the other entries, and removing
    // one that can't be read.
    if (rows.some(([, text]) => text && text.length >= 2_000_000)) throw new Error('Row too big');
    return rows;
  });
  await logIn('10100002');
  read.mockImplementation(really);
  expect(await everything()).toMatchObject({ identificacion: '10100002' });
});

test('somebody without a contract of his own is not let in', async () => {
  // All that this member has is hidden or missing, so the list of navigable contracts is empty.
  await expect(logIn('10100021')).rejects.toThrow('not_valid_contracts');
});

test('an answer without a person is passed on and opens no session', async () => {
  // Code and ticket are valid, so the answer passes the checks; only the personal data is missing,
  // and `openSession` returns before it stores anything.
  const json = answer({ ticket: 'TGT-1' });
  await steer({ rule: { match: 'validate-authentication', do: 'body', json } });
  expect(await logIn()).toEqual(json);
  expect(await AsyncStorage.getItem('isSessionActive')).toBeNull();
});

const otp = { ...elena, methodContactMail: true, methodContactMovil: false, messageKey: 'x' };
const newPassword = { ...elena, verificationCode: ONE_TIME_CODE, password: 'Otra.2027' };

test.each<[string, () => Promise<unknown>]>([
  ['a login', () => logIn()],
  ['sending a code', () => querySendOtp({ data: otp })],
  ['signing up', async () => (await postRegisterUser({ data: newPassword })).data],
  ['a forgotten password', async () => (await postUpdatePassword({ data: newPassword })).data],
])('%s succeeds at once over a session that has lapsed unseen', async (_, ask) => {
  await logIn();
  // Fetches a token while the session is still good. It is made to expire below, without the
  // application hearing of it.
  await getToken();
  const onEnd = jest.fn(async () => {});
  onSessionEnd(onEnd);
  await steer({ set: { expireTokens: true, forgetTickets: true } });
  expect(await ask()).toMatchObject({ response: { responseCode: 200 } });
  // These requests must get their answer without ending the session that is stored, even though
  // its tokens and tickets are worthless by now.
  expect(onEnd).not.toHaveBeenCalled();
});

test('the document types are asked for while the password is looked at', async () => {
  const answer = await holdBack('validate-authentication');
  const login = logIn();
  await waitFor(async () => {
    expect(await requestsTo('TiposDocumento')).toHaveLength(1);
    // Status 0 marks a request still without an answer: the types were asked for before the
    // password was settled. The count at the end shows that the login used this same list and
    // asked for no second one.
    expect(await requestsTo('validate-authentication')).toMatchObject([{ status: 0 }]);
  });
  await answer();
  await login;
  expect(await requestsTo('TiposDocumento')).toHaveLength(1);
});

const serviceError = { response: { responseCode: 500 }, data: [] };

test.each([
  ['a web page', { do: 'html' }],
  ['an empty record', { do: 'body', json: {} }],
  ['null', { do: 'body', json: null }],
  ["the service's own error", { do: 'body', json: serviceError }],
  ['a list that lacks his', { do: 'body', json: { data: [{ code: null, idSM: 1, label: 'x' }] } }],
])('%s in place of the document types holds up no login', async (_, fault) => {
  // The rule has no limit of times, so no later request can help out. The number then comes from
  // the built-in table and the label from the member's own record.
  await steer({ rule: { match: 'TiposDocumento', ...fault } });
  await logIn();
  expect(await everything()).toMatchObject({
    codTipoDocumento: '1',
    labelTipoDocumento: 'Cédula de ciudadanía',
  });
});

test('another member finds nothing about the last one, also when the service names neither', async () => {
  // Members are told apart by document type and number, "CC 10100001" against "CC 10100002". With
  // both user ids null, a comparison by id would take them for the same person and leave the
  // patient in the cache.
  const nameless = withField(await logIn('10100002'), 'data.0.userId', null);
  await logInWith('data.0.userId', null);
  queryClient.setQueryData([...queryKeys.getPatient, 'CC', '10100001'], { data: {} });
  await steer({ rule: { match: 'validate-authentication', do: 'body', json: nameless } });
  await logIn('10100002');
  expect(queryClient.getQueryData([...queryKeys.getPatient, 'CC', '10100001'])).toBeUndefined();
});

test.each([
  ['goes on with', '10100001', 1],
  ['does not find', '10100002', null],
])('who logs in next %s the last payment and personal record: %s', async (_, member, kept) => {
  await logIn();
  // Entries that end with another member: they outlast a new login of the same one, but are
  // removed before somebody else's session is written.
  const keys = ['KeyPSE', 'DatosPagadorPse', 'idMetodoPago', 'personaCoverage'] as const;
  for (const key of keys) await setValueFromAsyncStorage(key, 1);
  await logIn(member);
  const stored = await getMultipleValuesInAsyncStorage(keys);
  expect(Object.values(stored)).toEqual(keys.map(() => kept));
});

test('a refusal of the contact methods reaches the page, and is asked about anew', async () => {
  const rule = { match: 'contact-verification-code', do: 'body', json: serviceError, times: 1 };
  await steer({ rule });
  expect(await queryContactMethods({ data: elena })).toEqual(serviceError);
  // The refusal was not cached, so the first round asks the service again. Its good answer is
  // cached and serves the second round, which makes two requests in all.
  for (let time = 0; time < 2; time += 1) {
    expect(await queryContactMethods({ data: elena })).toMatchObject({ data: [{}] });
  }
  expect(await requestsTo('contact-verification-code')).toHaveLength(2);
});

test('a person is looked up once, a password is checked each time, a code is sent each time', async () => {
  // The two lookups without a password share one request, and each of the two with a password
  // makes its own: three.
  for (const pass of ['', '', PASSWORD, PASSWORD]) {
    await queryIsValidPerson({ data: { ...elena, pass } });
  }
  expect(await requestsTo('is-valid-person')).toHaveLength(3);
  for (let sending = 0; sending < 2; sending += 1) {
    expect(await querySendOtp({ data: otp })).toMatchObject({ response: { responseCode: 200 } });
  }
  expect(await requestsTo('get-verification-code')).toHaveLength(2);
});

test('a contract that the company has put right since is right at the next login', async () => {
  // The cover is cached, so a second reading alone would send nothing. A new login of the same
  // member drops it from the cache, hence one request for each round.
  for (let time = 0; time < 2; time += 1) {
    await logIn();
    await getDataFromStorageContractCover();
  }
  expect(await requestsTo('cover/v1.0.0/family')).toHaveLength(2);
});
