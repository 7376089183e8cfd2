/*
 * Shows the member the procedures he can go to, such as certificates, travel insurance and the
 * duplicate card. Once the server check passes, the remote menu is read and matched against the
 * options known here, and the result is drawn as buttons that navigate to the chosen route. The
 * screen data and the header both lead back home.
 */
import { GlobalData } from '@/core/global-data';
import { ListButtons } from '@/shell/lists/list-buttons';
import { getFirestoreData } from '@/shell/menus/menu-document';
import { type MenuItem, validateMenuItems } from '@/shell/menus/menu-items';
import { goToHome, goToMenuRoute } from '@/shell/navigation';
import { serverAllows } from '@/shell/screen/contract-checks';
import { DataScreen } from '@/shell/screen/data-screen';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';

/** The remote menu says which of these show, in what order and under what titles. */
const OPTIONS: readonly MenuItem[] = [
  { id: '1', titulo: 'Certificado tributario', action: 'CertificadosRetencionPago' },
  { id: '2', titulo: 'Certificado seguro de viaje', action: 'certificateTravelInsurance' },
  { id: '3', titulo: 'Activación seguro de viaje', action: 'activateInsurance' },
  { id: '4', titulo: 'Duplicado carné', action: 'PagoDuplicado' },
];

/** The ways to the member's procedures, and where these come back to. */
export function InicioSeguroViaje() {
  const texts = GlobalData.StringConstants;
  // The check comes before `load`, so a refused member causes no menu request, and `leave` takes
  // him home from the refusal.
  const menu = useScreenData({
    checks: [serverAllows('MODULE_INICIO_SEGURO')],
    // Matching goes by route, not by title: two remote entries for 'PagoDuplicado' both show, each
    // under its own title, while one with `visible: false` is left out.
    load: async () => validateMenuItems(await getFirestoreData(), OPTIONS),
    leave: goToHome,
  });

  return (
    <DataScreen
      from={menu}
      empty={null}
      subHeader={
        <ScreenTitle
          title={texts.TITLE_TRAMITES_CERTIFICADOS}
          text={texts.SUBTITLE_TRAMITES_CERTIFICADOS}
        />
      }
      isButtom
      onPress={goToHome}
    >
      {(options) => <ListButtons data={options} callbackAction={goToMenuRoute} />}
    </DataScreen>
  );
}
