import { useEffect } from 'react';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { goToAppointments } from '@/shell/appointments-gate';
import { navigationRef, resetStackAndNavigate } from '@/shell/navigation';
import { DataScreen } from '@/shell/screen/data-screen';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { valesDisponiblesAccess } from '../access';
import { VoucherPager } from './voucher-pager';
import { loadVouchers, readVouchers } from './voucher-records';

function requestAppointment() {
  reportFirebaseEvent(FIREBASE_EVENTS.REQUEST_APPOINTMENT_VALES_DISPONIBLES, {
    description: 'Usuario hizo clic en Solicitar Cita',
  });
  goToAppointments((route) => resetStackAndNavigate(route));
}

/** The vouchers that can still be used. */
export function ValesDisponibles() {
  const vouchers = useScreenData({
    checks: valesDisponiblesAccess,
    read: () => readVouchers('disponibles'),
    load: (found, isSeen) => {
      reportFirebaseEvent(FIREBASE_EVENTS.VALES_AVAILABLE_1);
      return loadVouchers('disponibles', found, isSeen);
    },
    leave: navigationRef.goBack,
  });
  const { SUBTITLE_VALES_DISPONIBLES, MSG_NO_VALES_DISPONIBLES } = GlobalData.StringConstants;

  useEffect(() => {
    reportFirebaseEvent(FIREBASE_EVENTS.VIEW_VALES_DISPONIBLES, {
      description: 'Usuario visualizó pantalla de vales disponibles',
    });
  }, []);

  return (
    <DataScreen
      from={vouchers}
      empty={MSG_NO_VALES_DISPONIBLES}
      subHeader={<ScreenTitle title="Vales disponibles" text={SUBTITLE_VALES_DISPONIBLES} />}
      isButtom
      onPress={() => navigationRef.navigate('InicioVales')}
    >
      {(found) => (
        <VoucherPager
          vouchers={found}
          type="disponibles"
          footer={
            <Button text="Solicitar cita" caseType="Capitalize" onPress={requestAppointment} />
          }
        />
      )}
    </DataScreen>
  );
}
