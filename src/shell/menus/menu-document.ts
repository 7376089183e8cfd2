import { addressConstant, GlobalData } from '@/core/global-data';
import { queryClient } from '@/core/query-client';
import { queryKeys } from '@/core/query-keys';
import { readAt, readList, readRecord, readText } from '@/core/read';
import { type AddressPart, pathValue } from '@/services/address';
import { reloadStringConstantsService } from '@/services/remote-lists';
import { superAxios } from '@/services/super-axios';

type MenuList = 'menuLeft' | 'menuRigth' | 'validateOptions';

export interface RemoteMenuAction {
  type?: string;
  /** A native screen. */
  view?: string;
  /** A path of the private page. */
  route?: string;
  /** The screen's parameters, as JSON. */
  params?: string;
}

/** An entry without the types around its values. */
export interface RemoteMenuEntry {
  title?: string;
  iconName?: string;
  visible?: boolean;
  action?: RemoteMenuAction;
  submenu?: RemoteMenuEntry[];
  optionsNative?: RemoteMenuEntry[];
}

/**
 * The value itself. The store wraps each by its type: `{stringValue: "…"}`,
 * `{arrayValue: {values: […]}}`, `{mapValue: {fields: {…}}}`.
 */
function plainValue(value: unknown): unknown {
  const { arrayValue, mapValue, ...single } = readRecord(value);
  if (arrayValue) return readList(readAt(arrayValue, 'values')).map(plainValue);
  if (!mapValue) return Object.values(single)[0];
  const fields = Object.entries(readRecord(readAt(mapValue, 'fields')));
  return Object.fromEntries(fields.map(([name, value]) => [name, plainValue(value)]));
}

function readEntry(value: unknown): RemoteMenuEntry {
  const { title, iconName, visible, action, submenu, optionsNative } = readRecord(value);
  const { type, view, route, params } = readRecord(action);
  return {
    title: readText(title) || undefined,
    iconName: readText(iconName),
    visible: visible === true,
    action: {
      type: readText(type),
      view: readText(view),
      route: readText(route),
      params: readText(params) || undefined,
    },
    submenu: readList(submenu).map(readEntry),
    optionsNative: readList(optionsNative).map(readEntry),
  };
}

/** The menu is written far from here: only what can be drawn and followed comes in. */
export const readEntries = (list: unknown): RemoteMenuEntry[] =>
  readList(readAt(list, 'values')).map((value) => readEntry(plainValue(value)));

const documentStore = superAxios({ useJwe: false, useBearer: false });

interface DocumentRequest {
  option: string;
  signal?: AbortSignal;
}

const getFirestore = async ({ option, signal }: DocumentRequest) =>
  documentStore.get(addressConstant('MC_URL_FIRESTORE') + option, { signal });

const keyOf = (option: string) => [...queryKeys.getFirestore, option];

/** Hosted pages find the whole response in the cache, as for every other service. */
async function queryGetFirestore(option: string): Promise<unknown> {
  const response = await queryClient.query({
    queryKey: keyOf(option),
    queryFn: ({ signal }) => getFirestore({ option, signal }),
  });
  return response.data;
}

interface VitalSignsRequest {
  data: { documentType: AddressPart; documentNumber: AddressPart };
  signal?: AbortSignal;
}

export async function getUserVitalSignsResults({ data, signal }: VitalSignsRequest) {
  const person = pathValue(data.documentType, false) + pathValue(data.documentNumber, false);
  return documentStore.get(addressConstant('MC_URL_FIRESTORE2') + person, { signal });
}

const documentName = () => addressConstant('MC_FIRESTORE_HOME');
const readDocument = async () => queryGetFirestore(documentName());

function documentAddress(): string {
  const { MC_URL_FIRESTORE, MC_FIRESTORE_HOME } = GlobalData.StringConstants;
  return `${MC_URL_FIRESTORE}${MC_FIRESTORE_HOME}`;
}

/**
 * The remote lists say where the document lies. That hardly ever changes, so it is read at the last
 * address meanwhile, which will do as well when the lists can't be read.
 */
async function readNewestDocument(): Promise<unknown> {
  const address = documentAddress();
  const document = readDocument();
  document.catch(() => {});
  await reloadStringConstantsService().catch(() => {});
  if (documentAddress() === address) return document;
  // `silent`, with a new reading at once, gives the new answer to whoever waits for the old one.
  queryClient.cancelQueries({ queryKey: keyOf(documentName()) }, { silent: true });
  return readDocument();
}

/** The second-level lists of a menu; whatever goes wrong, the caller gets nothing. */
async function submenus(list: MenuList, document: Promise<unknown>) {
  try {
    const entries = readAt(await document, 'fields', list, 'arrayValue', 'values');
    if (!entries) return undefined;
    return readList(entries).flatMap(
      (entry) => readAt(entry, 'mapValue', 'fields', 'submenu', 'arrayValue') ?? [],
    );
  } catch {
    return undefined;
  }
}

export const getOptionsSidebarLeftFirestore = () => readNewestDocument().catch(() => undefined);

export const getFirestoreData = () => submenus('menuLeft', readNewestDocument());
export const getFirestoreDataInRight = () => submenus('menuRigth', readDocument());
export const getFirestoreDataValidate = () => submenus('validateOptions', readDocument());
