import { useEffect } from 'react';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { getValueFromAsyncStorage } from '@/core/stored-values';
import { goToHome } from '@/shell/navigation';
import type { AccessCheck } from '@/shell/screen/access';
import { DataScreen } from '@/shell/screen/data-screen';
import { PageView } from '@/shell/screen/page-view';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { showServiceError } from '@/shell/service-error';
import {
  appointmentsAccess,
  oldAppointmentsAccess,
  readBookingAddress,
  readOldBookingAddress,
} from './booking';

interface BookingProps {
  title?: string;
  checks: readonly AccessCheck[];
  readAddress: () => Promise<string>;
}

/** Appointments are made on the member's page of the outside party that keeps them. */
function Booking({ title, checks, readAddress }: BookingProps) {
  const address = useScreenData({ checks, load: readAddress, leave: goToHome });
  return (
    <DataScreen
      from={address}
      subHeader={title && <ScreenTitle title={title} />}
      withScroll={false}
    >
      {(uri) => (
        <PageView
          label="Citas"
          source={{ uri }}
          showsOwnErrors
          onFail={() => showServiceError(goToHome)}
          phone={{ domStorageEnabled: false }}
        />
      )}
    </DataScreen>
  );
}

export function Citas() {
  useEffect(() => {
    getValueFromAsyncStorage('identificacion').then((document_number) =>
      reportFirebaseEvent(FIREBASE_EVENTS.CITAS_SCREEN_OPENED, { document_number }),
    );
  }, []);
  return <Booking title="Citas" checks={appointmentsAccess} readAddress={readBookingAddress} />;
}

/** Stands in for `Citas`: it knows the page's address without asking a service. */
export function CitasOld() {
  return <Booking checks={oldAppointmentsAccess} readAddress={readOldBookingAddress} />;
}
