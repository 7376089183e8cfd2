import { useEffect } from 'react';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { addressConstant, GlobalData } from '@/core/global-data';
import { getTokenST } from '@/services/tickets';
import { ObserverContracts } from '@/session/observer-contracts';
import { goToHome } from '@/shell/navigation';
import { DataScreen } from '@/shell/screen/data-screen';
import { PageView } from '@/shell/screen/page-view';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { staysWith } from '@/web-apps/addresses';
import { componentPage } from '@/web-apps/component-page';

async function readPage() {
  const stToken = await getTokenST();
  if (!stToken) throw new Error('There is no ticket');
  const { idProduct, idPlan, numContrato } = ObserverContracts.contractSelected;
  const constants = GlobalData.StringConstants;
  const html = componentPage({
    title: 'Directorio Médico',
    css: addressConstant('URL_DIR_MED_CSS'),
    script: addressConstant('URL_DIR_MED_JS'),
    element: 'directorio-medico-microfront',
    attributes: {
      route: constants.DIR_MED_DEFAULT_ROUTE,
      scope: constants.DIR_MED_DEFAULT_SCOPE,
      stToken,
      keyMap: constants.GOOGLE_MAPS_API_KEY,
      product: idProduct,
      company: idProduct,
      contract: numContrato,
      plan: idPlan,
      platform: constants.DIR_MED_DEFAULT_PLATFORM,
    },
  });
  return { html, baseUrl: addressConstant('BASE_URL_DIR_MED') };
}

/** The medical directory as a web component, for when a remote flag puts it in the native one's place. */
export function WebViewDirectorioMedico() {
  const page = useScreenData({ load: readPage });
  useEffect(() => {
    reportFirebaseEvent(FIREBASE_EVENTS.VIEW_WEBVIEW_DIRECTORIO_MEDICO, {
      description: 'Usuario ingreso al modulo de directorio medico',
    });
  }, []);
  return (
    <DataScreen
      from={page}
      subHeader={<ScreenTitle title="Directorio Médico" />}
      isButtom
      onPress={goToHome}
      withScroll={false}
    >
      {(source) => (
        <PageView
          label="Directorio médico"
          source={source}
          keepsTo={staysWith(source.baseUrl)}
          usesSensors
        />
      )}
    </DataScreen>
  );
}
