import { desencriptarBase64 } from '@/core/cipher';
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData, type RemoteParameterItem, transformDataParams } from '@/core/global-data';
import { type Fields, readAt, readNeededList, readText } from '@/core/read';
import { readService } from './call-service';
import { followPatience } from './time-limit';

const MOST_ATTEMPTS = 3;

/**
 * Counts every reload of the process, successful ones too. The first ones are repeated here, unless one
 * has taken long. From then on the member repeats the start himself, when he is asked.
 */
let attempts = 0;

/** One of the portal's dynamic lists, by its query text ("name=…"). */
export async function getDynamicDataList(query: string) {
  return readService(
    {
      url:
        EnvironmentConfig.PREPRODUCCION_URL_LIFERAY_PUT +
        GlobalData.StringConstants.URL_SERVICE_LIFERAY_DYNAMIC_LIST,
      tail: `?${query}`,
    },
    'Invalid response',
  );
}

/** Texts stay as they came, blanks and all. What can be no text leaves the built-in value alone. */
const readItem = ({ name, value }: Fields): RemoteParameterItem[] =>
  ['string', 'number', 'boolean'].includes(typeof value)
    ? [{ name: readText(name), value: String(value) }]
    : [];

async function requestLists() {
  const { PARAM_LIST_PARAMETROS, PARAM_LIST_MENSAJES } = GlobalData.StringConstants;
  return Promise.all([
    getDynamicDataList(PARAM_LIST_PARAMETROS),
    getDynamicDataList(PARAM_LIST_MENSAJES),
  ]);
}

async function readItems([parameters, messages]: unknown[]): Promise<RemoteParameterItem[]> {
  const items = await desencriptarBase64(readText(readAt(parameters, 'data', 0, 'dataEncrypted')));
  return [...readNeededList(items), ...readNeededList(readAt(messages, 'data'))].flatMap(readItem);
}

/**
 * Puts the remote parameters and messages over the built-in constants; a message wins. Where the
 * cipher's key is still on its way, the lists are asked for beside it, and read once it is there.
 */
export async function reloadStringConstantsService(key?: Promise<void>): Promise<void> {
  for (;;) {
    attempts += 1;
    const isPatient = followPatience();
    let mayRepeat = true;
    // The wait for the key doesn't count.
    const answers = requestLists().finally(() => {
      mayRepeat = isPatient();
    });
    try {
      const [lists] = await Promise.all([answers, key]);
      return GlobalData.addStringConstants(transformDataParams(await readItems(lists)));
    } catch (error) {
      // Without the key no list can be read, so a failure to load it ends the reload here.
      await key;
      if (attempts >= MOST_ATTEMPTS || !mayRepeat) throw error;
    }
  }
}
