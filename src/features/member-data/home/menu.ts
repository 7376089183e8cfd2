import { consultaConcepto } from '@/services/collection';
import { type CoverContract, getDataFromStorageContractCover } from '@/session/cover';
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

const REACTIVATION_CONCEPT = '13';

async function canBeReactivated({ contract, insurancePlan }: CoverContract): Promise<boolean> {
  const [plan, number] = contract.identifier;
  const { responseCabecera } = await consultaConcepto({
    requestCabecera: {
      canalIngreso: '1',
      codPlan: plan.value,
      codProducto: insurancePlan.identifier[0].value,
      idConcepto: REACTIVATION_CONCEPT,
      numContrato: number.value,
    },
  });
  return String(responseCabecera?.messageCode) === '0';
}

export async function readMenu(): Promise<readonly MenuItem[]> {
  const [groups, covers = []] = await Promise.all([
    getFirestoreDataInRight(),
    getDataFromStorageContractCover(),
  ]);
  const menu = validateMenuItems(groups, OPTIONS);
  if (!ObserverConnection.check()) return menu;
  const answers = await Promise.all(covers.map(canBeReactivated));
  return answers.includes(true) ? REACTIVATION_OPTIONS : menu;
}
