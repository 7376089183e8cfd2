import { GlobalData } from '@/core/global-data';
import { goToHome, resetStackAndNavigate } from '@/shell/navigation';
import { DataScreen } from '@/shell/screen/data-screen';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { activationAccess } from '../access';
import { findTravellers } from '../travellers';
import { TripForm } from './trip-form';

/** Activates the travel insurance: at once for a single person, or after the choice of who travels. */
export function ActivateInsurance() {
  const opening = useScreenData({
    checks: activationAccess(),
    load: async () => ({ isAlone: (await findTravellers()).length === 1 }),
    leave: goToHome,
  });
  return (
    <DataScreen
      from={opening}
      subHeader={<ScreenTitle title={GlobalData.StringConstants.TITLE_ACTIVAR_SEGURO} />}
      isButtom
      onPress={() => resetStackAndNavigate('indexMyInsurance')}
    >
      {({ isAlone }) => <TripForm isAlone={isAlone} />}
    </DataScreen>
  );
}
