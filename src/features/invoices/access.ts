import { GlobalData } from '@/core/global-data';
import {
  colectivoContract,
  isUserBeneficiaryOfContract,
  moduleAccess,
  validacionAccesoContratoCancelado,
  validacionContratoMora,
} from '@/session/access-by-day';
import { getDataFromStorageContractInactive } from '@/session/cover';
import { accessManager } from '@/session/server-access';
import { type AccessCheck, menuCheck } from '@/shell/screen/access';

const options = () => GlobalData.StringConstants;

const isNoCollective: AccessCheck = [() => !colectivoContract(), 'sinPermisos'];
const isCovered: AccessCheck = [
  async () => !(await getDataFromStorageContractInactive()),
  'inActivo',
];
const isPaid: AccessCheck = [() => validacionContratoMora(), 'inMora'];
const isOpen: AccessCheck = [() => validacionAccesoContratoCancelado(), 'inActivo'];

export const inicioPagoAccess: AccessCheck[] = [
  [() => accessManager(options().MODULE_INICIO_PAGOS), 'notAccess'],
];

export const pagarFacturaAccess: AccessCheck[] = [
  [() => accessManager(options().MODULE_PAGAR_FACTURA), 'notAccess'],
  // The rule says whether he is NOT a beneficiary.
  [() => isUserBeneficiaryOfContract(), 'notAccessBeneficiario'],
  isNoCollective,
  isCovered,
  isOpen,
  [() => moduleAccess('PAGAR_FACTURA'), 'notAccess'],
];

export const solicitudInclusionAccess: AccessCheck[] = [
  [() => accessManager(options().MODULE_PAGO_INCLUSION), 'notAccess'],
  isCovered,
  isNoCollective,
  menuCheck('misSeguros'),
  isPaid,
  [() => validacionAccesoContratoCancelado(), 'notAccess'],
  [() => moduleAccess('PAGO_INCLUSION'), 'notAccess'],
];

export const pagoContratoNuevoAccess: AccessCheck[] = [
  [() => accessManager(options().MODULE_PAGO_CONTRATONUEVO), 'notAccess'],
  isCovered,
  menuCheck('pagoContratoNuevo'),
  isPaid,
  isOpen,
  [() => moduleAccess('PAGO_CONTRATO_NUEVO'), 'sinPermisos'],
];

export const pagoAnticipadoAccess: AccessCheck[] = [
  [() => accessManager(options().MODULE_PAGO_ANTICIPADO), 'notAccess'],
  isNoCollective,
  isCovered,
  isPaid,
  isOpen,
  [() => moduleAccess('PAGO_ANTICIPADO'), 'notAccess'],
];
