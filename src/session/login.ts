import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import type { DocumentTypeCode } from '@/core/document-type-codes';
import { UPDATE_VERSION } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { isObjEmpty } from '@/core/objects';
import { getDefaultFotoUser } from '@/core/pictures';
import { forgetPersonQueries } from '@/core/query-client';
import { readAt, readList } from '@/core/read';
import {
  getMultipleValuesInAsyncStorage,
  getValueFromAsyncStorage,
  removeValueFromAsyncStorage,
  setValueFromAsyncStorage,
} from '@/core/stored-values';
import { identifyUser, setUserData } from '@/platform/monitoring';
import { searchDocumentInfo } from '@/services/document-types';
import { useAuthStore } from './auth-store';
import { keptPortrait } from './own-portrait';
import type { ContractRecord, PersonaRecord } from './records';

/** Contracts of this role are nobody's to navigate. */
const HIDDEN_ROLE = '5';

interface LoginAnswer {
  ticket?: string;
  userId: string;
  lastLogin: number;
  urlImg?: string;
  persona?: PersonaRecord;
  contratos?: ContractRecord[];
}

/** Lies on the phone from before a login's ticket until the login has let the member in. */
const UNFINISHED = 'isLoginUnfinished';

/** He may still owe the security code: nobody but the page that he logs in with leads him on. */
export const isLoginUnfinished = async () => Boolean(await getValueFromAsyncStorage(UNFINISHED));

export const finishLogin = () => removeValueFromAsyncStorage(UNFINISHED);

export const forgetLogin = () => useAuthStore.setState({ freshLogin: undefined });

function checkedAnswer(body: unknown): LoginAnswer {
  const code = readAt(body, 'response', 'responseCode');
  if (code !== 200) throw new Error(String(code));
  const [answer] = readList<LoginAnswer>(readAt(body, 'data'));
  if (isObjEmpty(answer)) {
    throw new Error('Error service validate-authentication in login: response.data[0] is empty');
  }
  if (!String(answer.ticket ?? '').startsWith('TGT')) {
    throw new Error('Error service validate-authentication in login: TGT invalid');
  }
  return answer;
}

async function sessionValues(answer: LoginAnswer, persona: PersonaRecord) {
  const contracts = (answer.contratos ?? []).filter(({ idRol }) => idRol !== HIDDEN_ROLE);
  const [first] = contracts;
  if (!first) throw new Error('not_valid_contracts');
  const { tipoIdentificacion, numIdentificacion } = persona.datosBasicosGenericos;
  const type = await searchDocumentInfo({
    searchKey: 'code',
    searchValue: tipoIdentificacion as DocumentTypeCode,
  });
  return {
    user_codigo: '',
    user_id: answer.userId,
    tipoDocumento: tipoIdentificacion,
    identificacion: numIdentificacion,
    idPlan: first.idPlan,
    codigoPlan: first.idPlan,
    numContrato: first.numContrato,
    producto: first.idProduct,
    ticket_tgt: answer.ticket,
    foto_user: await keptPortrait(answer.urlImg || getDefaultFotoUser()),
    persona,
    personaAge: persona.age,
    contratoSeleccionado: first,
    contratosLogin: contracts,
    isSessionActive: 'active',
    lastTime: answer.lastLogin,
    codTipoDocumento: type?.idSM,
    tipoIdentificacion,
    labelTipoDocumento: type?.label,
    // What an earlier deletion could not remove would delete this account from the phone, too.
    isDeletingAccount: null,
  };
}

/** Every value is tried, so that nothing is still being written afterwards. */
async function writeAll(values: Record<string, unknown>): Promise<void> {
  const writes = Object.entries(values).map(([key, value]) =>
    value === null ? removeValueFromAsyncStorage(key) : setValueFromAsyncStorage(key, value),
  );
  const failed = (await Promise.allSettled(writes)).find(({ status }) => status === 'rejected');
  if (failed) throw (failed as PromiseRejectedResult).reason;
}

/** All or nothing: a refused login leaves the phone as it was. */
async function store(values: Record<string, unknown>): Promise<void> {
  const missing = Object.keys(values).find((key) => values[key] === undefined);
  if (missing) throw new Error(`Se está guardando un valor indefinido en la clave ${missing}`);
  const before = await getMultipleValuesInAsyncStorage([...Object.keys(values), UNFINISHED]);
  try {
    // First, or an application that is closed in between would resume with the ticket.
    await setValueFromAsyncStorage(UNFINISHED, true);
    await writeAll(values);
  } catch (error) {
    await writeAll(before).catch(() => {});
    throw error;
  }
  await removeValueFromAsyncStorage(GlobalData.StringConstants.KEY_ST_TOKEN);
  if (before.user_id !== values.user_id) await forgetPersonQueries();
}

function report({ userId, lastLogin }: LoginAnswer, { numContrato, famUsr }: ContractRecord): void {
  setUserData('userId', userId);
  setUserData('successLogin', true);
  identifyUser(userId, {
    'session_properties.lastTime': lastLogin,
    'session_properties.app_version': UPDATE_VERSION,
    'session_properties.numContrato': String(numContrato),
    'session_properties.famNumContrato': String(famUsr),
    'session_properties.Login': 'success',
  });
  reportFirebaseEvent(FIREBASE_EVENTS.LOGIN_USER);
}

/** Stores the session that the answer of a login opens. An answer without a person opens none. */
export async function openSession(body: unknown): Promise<void> {
  const answer = checkedAnswer(body);
  const { persona } = answer;
  if (!persona?.datosBasicosGenericos) return;
  const values = await sessionValues(answer, persona);
  await store(values);
  useAuthStore.setState({ freshLogin: Symbol() });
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
];

/** Begins to remove who was signed in, and does not wait for it. */
export function eliminarDatosCierreSesion(): void {
  for (const key of LOGIN_VALUES) removeValueFromAsyncStorage(key).catch(() => {});
}
