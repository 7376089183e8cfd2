import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { isObjEmpty } from '@/core/objects';
import { type Fields, readAt, readRecord, readText, readTexts } from '@/core/read';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { getTrackingStatus, requestTracking } from '@/platform/tracking-consent';
import { getDirect } from '@/services/direct-request';
import { LayoutActions } from '@/shell/layout-actions';

/** The member can't get past this sheet: its button leads to the countries, and theirs back here. */
function showCountrySheet(title: string, message: string, enabled: Fields): void {
  const names = Object.values(enabled).map((name) => `- ${readAt(name, 'stringValue')}`);
  LayoutActions.interrupt('country', {
    title,
    content: message,
    actions: [{ text: 'Paises disponibles', variant: 'outlined' }],
    onPressAction: () =>
      LayoutActions.interrupt('country', {
        title: 'Paises disponibles:',
        content: names,
        actions: [{ text: 'Regresar', variant: 'outlined' }],
        onPressAction: () => showCountrySheet(title, message, enabled),
      }),
  });
}

/** False when the application may not be used here. Any trouble of the check itself lets it go on. */
export async function isValidCountry(): Promise<boolean> {
  try {
    const { URL_FIRESTORE_PRE, URL_FIRESTORE_PROD } = GlobalData.StringConstants;
    const { AMBIENTE, AMBIENTES } = EnvironmentConfig;
    const inPreproduction = AMBIENTE === AMBIENTES.PREPRODUCCION;
    const answer = await getDirect(inPreproduction ? URL_FIRESTORE_PRE : URL_FIRESTORE_PROD);
    const field = (name: string, ...path: (string | number)[]) =>
      readAt(answer, 'fields', name, ...path);
    const text = (name: string) => readText(field(name, 'stringValue'));
    if (field('validateCountry', 'booleanValue') !== true) return true;
    const enabled = readRecord(field('enable', 'arrayValue', 'values', 0, 'mapValue', 'fields'));
    const [title, message] = [text('modal_title'), text('modal_message')];
    if (isObjEmpty(enabled) || !title || !message) return true;
    const { ip, country } = readTexts(await getDirect(text('api_for_use')), 'ip', 'country');
    if (!ip || !country || country.toUpperCase() in enabled) return true;
    showCountrySheet(
      title,
      message.replace('{{country_name}}', () => country).replaceAll('\\n', '\n'),
      enabled,
    );
    return false;
  } catch {
    return true;
  }
}

/** Asks an iPhone's owner once whether he may be followed; elsewhere there is no such question. */
export async function getTracking(): Promise<void> {
  try {
    let status = await getTrackingStatus();
    if (status === 'not-determined') status = await requestTracking();
    else if (status !== 'authorized') return;
    await setValueFromAsyncStorage('trackingStatus', status);
  } catch {
    // the next start asks again
  }
}
