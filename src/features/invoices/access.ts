/*
 * Gathers the access rules of the payment screens, one list each, beginning with the server's
 * permission for the module.
 */
import { type AccessCheck, menuCheck } from '@/shell/screen/access';
import {
  isCovered,
  isNoBeneficiary,
  isNoCollective,
  isOpen,
  isPaid,
  mayUse,
  serverAllows,
  showing,
} from '@/shell/screen/contract-checks';

/**
 * The entry screen asks nothing about the contract, which is left to the lists of the payments.
 */
export const inicioPagoAccess: AccessCheck[] = [serverAllows('MODULE_INICIO_PAGOS')];

export const pagarFacturaAccess: AccessCheck[] = [
  serverAllows('MODULE_PAGAR_FACTURA'),
  isNoBeneficiary,
  isNoCollective,
  isCovered,
  isOpen,
  mayUse('PAGAR_FACTURA'),
];

/**
 * isOpen is paired with 'notAccess' here, while the other lists use it bare.
 */
export const solicitudInclusionAccess: AccessCheck[] = [
  serverAllows('MODULE_PAGO_INCLUSION'),
  isCovered,
  isNoCollective,
  menuCheck('misSeguros'),
  isPaid,
  showing('notAccess', isOpen),
  mayUse('PAGO_INCLUSION'),
];

/**
 * Has no isNoCollective, unlike the lists for invoices, inclusions and advance payments.
 */
export const pagoContratoNuevoAccess: AccessCheck[] = [
  serverAllows('MODULE_PAGO_CONTRATONUEVO'),
  isCovered,
  menuCheck('pagoContratoNuevo'),
  isPaid,
  isOpen,
  showing('sinPermisos', mayUse('PAGO_CONTRATO_NUEVO')),
];

export const pagoAnticipadoAccess: AccessCheck[] = [
  serverAllows('MODULE_PAGO_ANTICIPADO'),
  isNoCollective,
  isCovered,
  isPaid,
  isOpen,
  mayUse('PAGO_ANTICIPADO'),
];
