import { getDataFromStorageContractCover, identityOf } from '@/session/cover';
import { consultarReactivacion, isReactivable } from '@/session/reactivation';
import { getFirestoreDataInRight } from '@/shell/menus/menu-document';
import { type MenuItem, validateMenuItems } from '@/shell/menus/menu-items';
import { ObserverConnection } from '@/shell/observer-connection';

/** The remote menu says which of these show, in what order and under what titles. */
const OPTIONS: readonly MenuItem[] = [
  { id: '1', titulo: 'Mis datos', action: 'MisDatos' },
  { id: '2', titulo: 'Mi carné', action: 'MiCarne' },
  { id: '3', titulo: 'Mis planes', action: 'InicioMiPlan' },
  { id: '4', titulo: 'Mis dispositivos seguros', action: 'SecureDevices' },
  { id: '5', titulo: 'Mis métodos de pago', action: 'MetodosPago' },
];

/** For a family that may have a cancelled contract back, whatever the remote menu says. */
const REACTIVATION_OPTIONS = OPTIONS.filter(({ action }) => action !== 'MiCarne');

export const readMenu = () =>
  Promise.all([getFirestoreDataInRight(), getDataFromStorageContractCover()]);

/** Runs after the access checks, for it may tell the member that there is no connection. */
export async function chooseOptions(
  found: ReturnType<typeof readMenu>,
): Promise<readonly MenuItem[]> {
  const [groups, covers = []] = await found;
  const menu = validateMenuItems(groups, OPTIONS);
  if (!ObserverConnection.check()) return menu;
  const answers = await Promise.all(
    covers.map((cover) => consultarReactivacion(identityOf(cover))),
  );
  return answers.some(isReactivable) ? REACTIVATION_OPTIONS : menu;
}
