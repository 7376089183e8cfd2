/*
 * Loads the reasons for a deletion and hands them to the form once they are there. It takes no
 * route parameters, and the account is settled later, from the person stored on the phone, when
 * the member confirms.
 */
import { navigationRef } from '@/shell/navigation';
import { DataScreen } from '@/shell/screen/data-screen';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { readReasons } from './account-deletion';
import { DeletionForm } from './deletion-form';

/** Always the signed-in member's own account, whatever the route was told. */
export function MotivoEliminarCuenta() {
  const reasons = useScreenData({ load: readReasons });
  return (
    <DataScreen
      from={reasons}
      subHeader={<ScreenTitle title="Eliminar cuenta" />}
      isButtom
      onPress={navigationRef.goBack}
    >
      {(found) => <DeletionForm reasons={found} />}
    </DataScreen>
  );
}
