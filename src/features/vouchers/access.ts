import { ModalFactories } from '@/shell/modal-factories';
import { goToHome } from '@/shell/navigation';
import { type AccessCheck, menuCheck } from '@/shell/screen/access';
import { isCovered, isOpen, isPaid, mayUse, serverAllows } from '@/shell/screen/contract-checks';
import { accessVales, validateRequiredVales } from './voucher-access';

export const noNeedNotice = () => ModalFactories.dontNeedVouchers({ onPressClose: goToHome });

/** Some contracts use every service without vouchers. */
const needCheck: AccessCheck = [() => validateRequiredVales(), noNeedNotice, 'service'];

const contractChecks: AccessCheck[] = [isOpen, isPaid, mayUse('VALES')];

function opensAll(): boolean {
  const { hasAccessComprarVales, hasAccessDisponibles, hasAccessConsumidos } = accessVales();
  return hasAccessComprarVales && hasAccessDisponibles && hasAccessConsumidos;
}

export const inicioValesAccess: AccessCheck[] = [
  serverAllows('MODULE_INICIO_VALES'),
  menuCheck('vales'),
  isCovered,
  ...contractChecks,
  needCheck,
  [opensAll, 'notAccess'],
];

export const comprarValesAccess: AccessCheck[] = [
  serverAllows('MODULE_COMPRA_VALE'),
  menuCheck('vales'),
  ...contractChecks,
];

/** As for the purchase: whoever may buy vouchers must be able to see them. */
const listChecks: AccessCheck[] = [isOpen, menuCheck('vales')];

export const valesDisponiblesAccess: AccessCheck[] = [
  serverAllows('MODULE_VALES_DISPONIBLES'),
  ...listChecks,
  mayUse('DISPONIBLE_VALES'),
  isPaid,
];

/**
 * What was used can still be looked up during arrears. The server isn't asked: no version ever has, so
 * nobody knows what it would say.
 */
export const valesConsumidosAccess = listChecks;
