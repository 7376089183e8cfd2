import { useEffect } from 'react';
import { AppState } from 'react-native';
import { device } from '@/platform/device';
import { getLocation } from '@/session/location';
import { goToHome } from '@/shell/navigation';
import type { AccessCheck } from '@/shell/screen/access';
import { isInMenu, serverAllows } from '@/shell/screen/contract-checks';
import { DataScreen } from '@/shell/screen/data-screen';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { consultarCiudades, type DirectoryOption } from './directory-service';
import { chooseFirstTown, findPlaceName, keepTown } from './first-town';
import { SearchForm } from './search-form';

const access: AccessCheck[] = [
  serverAllows('MODULE_DIRECTORIO_MEDICO'),
  isInMenu('directorioMedico'),
];

/** Asks where the member is, who may have to allow it, and keeps the town. */
async function chooseTown(coming: Promise<DirectoryOption[]>) {
  const [towns, placeName] = await Promise.all([coming, findPlaceName()]);
  const firstTown = chooseFirstTown(towns, placeName);
  if (firstTown.nombre) await keepTown(firstTown);
  return { towns, firstTown };
}

/** An iPhone tells its position again whenever the member comes back to the application. */
function useFreshPosition() {
  useEffect(() => {
    if (device.platform !== 'ios') return;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') getLocation().catch(() => {});
    });
    return () => subscription.remove();
  }, []);
}

/** Finds doctors and institutions. */
export function InicioDirectorio() {
  const found = useScreenData({
    checks: access,
    read: consultarCiudades,
    load: chooseTown,
    leave: goToHome,
  });
  useFreshPosition();
  return (
    <DataScreen
      from={found}
      subHeader={
        <ScreenTitle
          title="Directorio médico"
          text="Ingresa una palabra clave, especialidad o servicio. Los resultados dependen del plan seleccionado."
        />
      }
      isButtom
      onPress={goToHome}
    >
      {(search) => <SearchForm {...search} />}
    </DataScreen>
  );
}
