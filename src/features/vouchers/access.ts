import { GlobalData } from '@/core/global-data';
import {
  moduleAccess,
  validacionAccesoContratoCancelado,
  validacionContratoMora,
  verificarPermisoVista,
} from '@/session/access-by-day';
import { getDataFromStorageContractInactive } from '@/session/cover';
import { ObserverContracts } from '@/session/observer-contracts';
import { accessManager } from '@/session/server-access';
import { accessVales, validateRequiredVales } from '@/session/voucher-access';
import { ModalFactories } from '@/shell/modal-factories';
import { goToHome } from '@/shell/navigation';
import { type AccessCheck, menuCheck } from '@/shell/screen/access';

const options = () => GlobalData.StringConstants;

export const noNeedNotice = () => ModalFactories.dontNeedVouchers({ onPressClose: goToHome });

/** Some contracts use every service without vouchers. */
export const needCheck: AccessCheck = [() => validateRequiredVales(), noNeedNotice];

const contractChecks: AccessCheck[] = [
  [() => validacionAccesoContratoCancelado(), 'inActivo'],
  [() => validacionContratoMora(), 'inMora'],
  [() => moduleAccess('VALES'), 'notAccess'],
];

function opensAll(): boolean {
  const { hasAccessComprarVales, hasAccessDisponibles, hasAccessConsumidos } = accessVales();
  return hasAccessComprarVales && hasAccessDisponibles && hasAccessConsumidos;
}

export const inicioValesAccess: AccessCheck[] = [
  [() => accessManager(options().MODULE_INICIO_VALES), 'notAccess'],
  menuCheck('vales'),
  [async () => !(await getDataFromStorageContractInactive()), 'inActivo'],
  ...contractChecks,
  needCheck,
  [opensAll, 'notAccess'],
];

export const comprarValesAccess: AccessCheck[] = [
  [() => accessManager(options().MODULE_COMPRA_VALE), 'notAccess'],
  menuCheck('vales'),
  ...contractChecks,
];

const listChecks: AccessCheck[] = [
  [() => ObserverContracts.contractSelected.nameStateContract !== 'CANCELADO', 'inActivo'],
  [() => verificarPermisoVista('vales'), 'notAccess'],
];

export const valesDisponiblesAccess: AccessCheck[] = [
  [() => accessManager(options().MODULE_VALES_DISPONIBLES), 'notAccess'],
  ...listChecks,
  [() => moduleAccess('DISPONIBLE_VALES'), 'notAccess'],
  [() => validacionContratoMora(), 'inMora'],
];

/** What was used can still be looked up during arrears. */
export const valesConsumidosAccess: AccessCheck[] = [
  [() => accessManager(options().MODULE_VALES_CONSUMIDOS), 'notAccess'],
  ...listChecks,
];
