import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { getTrackingStatus, requestTracking } from '@/platform/tracking-consent';
import { getDirect } from '@/services/direct-request';
import { LayoutActions } from '@/shell/layout-actions';

type EnabledCountries = Record<string, { stringValue: string }>;

/** There is no way past it: the list of countries leads back to it. */
function showCountrySheet(title: string, message: string, enabled: EnabledCountries): void {
  const names = Object.values(enabled).map(({ stringValue }) => `- ${stringValue}`);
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
    const { fields } = await getDirect(inPreproduction ? URL_FIRESTORE_PRE : URL_FIRESTORE_PROD);
    if (fields.validateCountry.booleanValue === false) return true;
    const enabled: EnabledCountries = fields.enable.arrayValue.values[0].mapValue.fields;
    const { ip, country } = await getDirect(fields.api_for_use.stringValue);
    if (!ip || !country || String(country).toUpperCase() in enabled) return true;
    const message: string = fields.modal_message.stringValue;
    showCountrySheet(
      fields.modal_title.stringValue,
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
