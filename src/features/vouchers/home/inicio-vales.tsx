import { GlobalData } from '@/core/global-data';
import { ListButtons } from '@/shell/lists/list-buttons';
import { getFirestoreData } from '@/shell/menus/menu-document';
import { type MenuItem, validateMenuItems } from '@/shell/menus/menu-items';
import { goToHome, goToMenuRoute } from '@/shell/navigation';
import { eliminarDatosPagosEnStorage } from '@/shell/payments/payment-entries';
import { DataScreen } from '@/shell/screen/data-screen';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { inicioValesAccess } from '../access';

/** The remote menu says which of these show, in what order and under what titles. */
const OPTIONS: readonly MenuItem[] = [
  { id: '1', titulo: 'Comprar vales', action: 'ComprarVales' },
  { id: '2', titulo: 'Vales disponibles', action: 'ValesDisponibles' },
  { id: '3', titulo: 'Vales consumidos', action: 'ValesConsumidos' },
];

async function readMenu() {
  await eliminarDatosPagosEnStorage();
  return validateMenuItems(await getFirestoreData(), OPTIONS);
}

/** The ways to everything about vouchers; purchases end here. */
export function InicioVales() {
  const menu = useScreenData({ checks: inicioValesAccess, load: readMenu, leave: goToHome });
  const { SUBTITLE_INICIO_VALES } = GlobalData.StringConstants;
  return (
    <DataScreen
      from={menu}
      empty="En este momento no hay opciones de vales disponibles."
      subHeader={<ScreenTitle title="Vales" text={SUBTITLE_INICIO_VALES} />}
      isButtom
      onPress={goToHome}
    >
      {(options) => <ListButtons data={options} callbackAction={goToMenuRoute} />}
    </DataScreen>
  );
}
