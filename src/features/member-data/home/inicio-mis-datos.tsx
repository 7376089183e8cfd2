import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { ListButtons } from '@/shell/lists/list-buttons';
import { goToHome, goToMenuRoute } from '@/shell/navigation';
import { DataScreen } from '@/shell/screen/data-screen';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useDrawnEvent } from '@/shell/screen/use-drawn-event';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { inicioMisDatosAccess } from '../access';
import { chooseOptions, readMenu } from './menu';

/** The ways to everything that is the member's own. */
export function InicioMisDatos() {
  const menu = useScreenData({
    checks: inicioMisDatosAccess,
    read: readMenu,
    load: chooseOptions,
    leave: goToHome,
  });
  useDrawnEvent(FIREBASE_EVENTS.INDEX_MYDATA, { description: 'Ingreso a inicio mis datos' });

  return (
    <DataScreen
      from={menu}
      subHeader={
        <ScreenTitle title="Mis datos" text={GlobalData.StringConstants.MSG_VIEW_MIS_DATOS} />
      }
      isButtom
      onPress={goToHome}
    >
      {(options) => <ListButtons data={options} callbackAction={goToMenuRoute} />}
    </DataScreen>
  );
}
