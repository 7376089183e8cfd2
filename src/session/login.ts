import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { type DocumentTypeCode, NumberOfTypeDocument } from '@/core/document-type-codes';
import { UPDATE_VERSION } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { isObjEmpty } from '@/core/objects';
import { getDefaultFotoUser } from '@/core/pictures';
import { forgetPersonQueries, queryClient } from '@/core/query-client';
import { queryKeys } from '@/core/query-keys';
import { type Fields, readAt, readCode, readList, readText } from '@/core/read';
import type { StoredName, StoredValues } from '@/core/stored-names';
import {
  entriesEndedBy,
  getMultipleValuesInAsyncStorage,
  getValueFromAsyncStorage,
  removeValueFromAsyncStorage,
  setValueFromAsyncStorage,
} from '@/core/stored-values';
import { identifyUser, setUserData } from '@/platform/monitoring';
import { searchDocumentInfo } from '@/services/document-types';
import { responseCode } from '@/services/response-code';
import { withTimeLimit } from '@/services/time-limit';
import { isInForce } from './access-by-day';
import { useAuthStore } from './auth-store';
import { ObserverContracts } from './observer-contracts';
import { keptPortrait } from './own-portrait';
import { type ContractRecord, type PersonaRecord, readContract, readPersona } from './records';

/** Contracts where the member has this role are hidden from him. */
const HIDDEN_ROLE = '5';

/** The login waits for the list of document types, and can do without. */
const TYPES_LIMIT_MS = 8000;

/** The name of a mark that is stored before a login's ticket, and removed once the member is let in. */
const UNFINISHED = 'isLoginUnfinished';

/** The member may still owe the security code: only the login page may let him in. */
export const isLoginUnfinished = async () => Boolean(await getValueFromAsyncStorage(UNFINISHED));

export const finishLogin = () => removeValueFromAsyncStorage(UNFINISHED);

/** The login that was begun last, until a logout follows. */
let latestLogin: symbol | undefined;

function awaitLogin(login?: symbol): void {
  latestLogin = login;
  useAuthStore.setState({ freshLogin: undefined });
}

export const forgetLogin = () => awaitLogin(undefined);

/**
 * To be called before a login is sent. A page can load anew while its login waits, and somebody else may
 * log in there. From then on the earlier login comes too late: it stores no session and opens no home.
 */
export function beginLogin(): symbol {
  const login = Symbol();
  awaitLogin(login);
  return login;
}

function checkAwaited(login: symbol): void {
  if (latestLogin !== login || useAuthStore.getState().userLoggin) {
    throw new Error('Nadie espera ya este ingreso');
  }
}

function checkedAnswer(body: unknown): Fields {
  const code = responseCode(body);
  if (code !== 200) throw new Error(String(code));
  const [answer] = readList(readAt(body, 'data'));
  if (isObjEmpty(answer)) {
    throw new Error('Error service validate-authentication in login: response.data[0] is empty');
  }
  if (!readText(answer.ticket).startsWith('TGT')) {
    throw new Error('Error service validate-authentication in login: TGT invalid');
  }
  return answer;
}

function navigableContracts(answer: Fields): ContractRecord[] {
  const contracts = readList<ContractRecord>(answer.contratos).map(readContract);
  return contracts.filter(({ idRol }) => idRol !== HIDDEN_ROLE);
}

/** A contract that lacks one of these opens next to nothing. */
const KEYS = ['numContrato', 'famUsr', 'idRol', 'codTipoContrato', 'idStateContract'] as const;

const isComplete = (contract: ContractRecord) =>
  KEYS.every((key) => contract[key]) && !isObjEmpty(contract.menu);

/** The company's first one, unless that opens next to nothing and another one is good and in force. */
function contractToBeginWith(contracts: readonly ContractRecord[]): ContractRecord | undefined {
  const [first] = contracts;
  if (!first || isComplete(first)) return first;
  return contracts.find((contract) => isComplete(contract) && isInForce(contract)) ?? first;
}

/** If the member's record lacks his document's type, his contracts tell it: they list him, too. */
function readMember(answer: Fields, contracts: readonly ContractRecord[]): PersonaRecord {
  const persona = readPersona(answer.persona as PersonaRecord);
  const document = persona.datosBasicosGenericos;
  if (!document.numIdentificacion) throw new Error('not_valid_document');
  const listed = contracts
    .flatMap(({ informacionBeneficiarios }) => informacionBeneficiarios ?? [])
    .find((person) => person.numidentificacionbeneficiario === document.numIdentificacion);
  const tipoIdentificacion =
    document.tipoIdentificacion || (listed?.tipoidentificacionbeneficiario ?? '');
  return { ...persona, datosBasicosGenericos: { ...document, tipoIdentificacion } };
}

async function documentTypeOf({ datosBasicosGenericos: document }: PersonaRecord) {
  const code = document.tipoIdentificacion as DocumentTypeCode;
  const listed = await withTimeLimit(TYPES_LIMIT_MS, () =>
    searchDocumentInfo({ searchKey: 'code', searchValue: code }),
  ).catch(() => undefined);
  return {
    number: readText(listed?.idSM) || NumberOfTypeDocument(code),
    label: readText(listed?.label) || document.desTipoIdentificacion,
  };
}

/** Null removes the stored value. An empty text could mean something: as `lastTime`, a login just now. */
const orNull = (value: unknown) => readText(value) || null;

async function sessionValues(answer: Fields) {
  const contracts = navigableContracts(answer);
  const first = contractToBeginWith(contracts);
  if (!first) throw new Error('not_valid_contracts');
  const persona = readMember(answer, contracts);
  const { tipoIdentificacion, numIdentificacion } = persona.datosBasicosGenericos;
  const type = await documentTypeOf(persona);
  return {
    user_codigo: '',
    user_id: orNull(answer.userId),
    tipoDocumento: orNull(tipoIdentificacion),
    identificacion: numIdentificacion,
    idPlan: orNull(first.idPlan),
    codigoPlan: orNull(first.idPlan),
    numContrato: orNull(first.numContrato),
    producto: orNull(first.idProduct),
    ticket_tgt: readText(answer.ticket),
    foto_user: await keptPortrait(readText(answer.urlImg) || getDefaultFotoUser()),
    persona,
    personaAge: orNull(persona.age),
    contratoSeleccionado: first,
    contratosLogin: contracts,
    isSessionActive: 'active',
    lastTime: orNull(answer.lastLogin),
    codTipoDocumento: orNull(type.number),
    tipoIdentificacion: orNull(tipoIdentificacion),
    labelTipoDocumento: orNull(type.label),
    // Left behind by an earlier deletion, this mark would delete the new account from the phone, too.
    isDeletingAccount: null,
  };
}

/** Waits for every write, even after one has failed: none may still go on afterwards. */
async function writeAll(values: StoredValues): Promise<void> {
  const writes = (Object.entries(values) as [StoredName, unknown][]).map(([key, value]) =>
    value === null ? removeValueFromAsyncStorage(key) : setValueFromAsyncStorage(key, value),
  );
  const failed = (await Promise.allSettled(writes)).find(({ status }) => status === 'rejected');
  if (failed) throw (failed as PromiseRejectedResult).reason;
}

const ownerOf = ({ tipoDocumento, identificacion }: StoredValues) =>
  `${tipoDocumento} ${identificacion}`;

/**
 * Earlier versions stored portraits of any size. One that Android can't read again may fill most of its
 * store, and would fail a reading of several entries as a whole.
 */
async function storedPortrait(name: 'foto_user' | 'fotoPerfil'): Promise<unknown> {
  try {
    return await getValueFromAsyncStorage(name);
  } catch {
    await removeValueFromAsyncStorage(name);
    return null;
  }
}

/** What a login would replace. */
async function storedValues({ foto_user, fotoPerfil, ...others }: StoredValues) {
  const portraits = {
    foto_user: await storedPortrait('foto_user'),
    fotoPerfil: await storedPortrait('fotoPerfil'),
  };
  const names = Object.keys(others) as StoredName[];
  const stored = await getMultipleValuesInAsyncStorage([...names, UNFINISHED]);
  return { ...stored, ...portraits };
}

/** The phone has no room for the session. */
export class UnstoredLogin extends Error {}

/** All or nothing: a refused login leaves the phone as it was. */
async function store(login: symbol, values: StoredValues): Promise<void> {
  const names = await entriesEndedBy('otherMember');
  const nothing: StoredValues = Object.fromEntries(names.map((name) => [name, null]));
  const before = await storedValues({ ...values, ...nothing });
  const isSameMember = ownerOf(before) === ownerOf(values);
  checkAwaited(login);
  try {
    // First, or an application that is closed in between would resume with the ticket.
    await setValueFromAsyncStorage(UNFINISHED, true);
    // Removed before the new session is stored: its member could otherwise go on with the last one's payment.
    if (!isSameMember) await writeAll(nothing);
    await writeAll(values);
  } catch (error) {
    await writeAll(before).catch(() => {});
    throw new UnstoredLogin(String(error));
  }
  await removeValueFromAsyncStorage(GlobalData.StringConstants.KEY_ST_TOKEN);
  if (isSameMember) {
    // The company may have put a contract right since.
    queryClient.removeQueries({ queryKey: queryKeys.postCover });
  } else {
    ObserverContracts.forget();
    await forgetPersonQueries();
  }
}

function report({ userId, lastLogin }: Fields, { numContrato, famUsr }: ContractRecord): void {
  const id = readText(userId);
  setUserData('successLogin', true);
  if (id) {
    setUserData('userId', id);
    identifyUser(id, {
      'session_properties.lastTime': readCode(lastLogin),
      'session_properties.app_version': UPDATE_VERSION,
      'session_properties.numContrato': numContrato,
      'session_properties.famNumContrato': famUsr,
      'session_properties.Login': 'success',
    });
  }
  reportFirebaseEvent(FIREBASE_EVENTS.LOGIN_USER);
}

/** Stores the session that the answer of a login opens. An answer without a person opens none. */
export async function openSession(login: symbol, body: unknown): Promise<void> {
  checkAwaited(login);
  const answer = checkedAnswer(body);
  if (!readAt(answer, 'persona', 'datosBasicosGenericos')) return;
  const values = await sessionValues(answer);
  await store(login, values);
  checkAwaited(login);
  useAuthStore.setState({ freshLogin: login });
  report(answer, values.contratoSeleccionado);
}

const LOGIN_VALUES = [
  'user_id',
  'tipoDocumento',
  'identificacion',
  'foto_user',
  'idPlan',
  'nombreHeader',
  'numContrato',
  'contratosServicio',
  'contratosLogin',
  'persona',
  'hasMoreThanOneContract',
] as const;

/** Begins to remove who was signed in, and does not wait for it. */
export function eliminarDatosCierreSesion(): void {
  for (const key of LOGIN_VALUES) removeValueFromAsyncStorage(key).catch(() => {});
}
