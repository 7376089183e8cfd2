import { useState } from 'react';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { sleep } from '@/core/time';
import { ListButtons } from '@/shell/lists/list-buttons';
import type { MenuItem } from '@/shell/menus/menu-items';
import { goToHome, goToMenuRoute } from '@/shell/navigation';
import { eliminarDatosPagosEnStorage } from '@/shell/payments/payment-entries';
import { DataScreen } from '@/shell/screen/data-screen';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { inicioPagoAccess } from '../access';
import { PAYMENTS_MENU, REACTIVATION, readPaymentsMenu } from './payments-menu';
import { findReactivable } from './reactivable-contracts';

/** How long the screen waits for the remote menu: options that change later get pressed by mistake. */
const PATIENCE_MS = 5000;

/** Everything that can be paid for the selected contract. */
export function InicioPago() {
  const [options, setOptions] = useState(PAYMENTS_MENU);
  // Takes longer than the rest, so its place is kept.
  const [reactivation, setReactivation] = useState<Partial<MenuItem>>({ loading: true });

  /** Ends when the remote menu is there, or has taken too long. */
  function readOptions() {
    const remoteMenu = readPaymentsMenu().then(setOptions, () => {});
    return Promise.race([remoteMenu, sleep(PATIENCE_MS)]);
  }

  async function open(remoteMenu: Promise<void>) {
    await remoteMenu;
    reportFirebaseEvent(FIREBASE_EVENTS.INDEXPAGOS);
    await eliminarDatosPagosEnStorage();
    findReactivable().then(
      (params) => setReactivation({ params, hide: params.contractsToReactivation.length === 0 }),
      () => setReactivation({ hide: true }),
    );
  }

  const menu = useScreenData({
    checks: inicioPagoAccess,
    read: readOptions,
    load: open,
    leave: goToHome,
  });
  const { TITLE_INICIO_PAGOS, SUBTITLE_INICIO_PAGOS } = GlobalData.StringConstants;
  return (
    <DataScreen
      from={{ ...menu, data: options }}
      subHeader={<ScreenTitle title={TITLE_INICIO_PAGOS} text={SUBTITLE_INICIO_PAGOS} />}
      isButtom
      onPress={goToHome}
    >
      {() => (
        <ListButtons
          data={options.map((option) =>
            option.action === REACTIVATION ? { ...option, ...reactivation } : option,
          )}
          callbackAction={goToMenuRoute}
        />
      )}
    </DataScreen>
  );
}
