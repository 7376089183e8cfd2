import { type AccessCheck, menuCheck } from '@/shell/screen/access';
import {
  isCovered,
  isNoCollective,
  isOpen,
  mayUse,
  serverAllows,
  showing,
} from '@/shell/screen/contract-checks';

export const metodosPagoAccess: AccessCheck[] = [
  serverAllows('MODULE_METODOPAGO'),
  menuCheck('pagos', { retringido: 'inActivo' }),
  isCovered,
  isOpen,
  showing('inActivo', mayUse('METODOS_PAGO')),
];

export const pagoAutomaticoAccess: AccessCheck[] = [
  serverAllows('MODULE_PAGO_AUTOMATICO'),
  showing('notAccess', isNoCollective),
  menuCheck('pagos'),
  isOpen,
  mayUse('PAGOS_AUTOMATICOS'),
];

export const historialPagosAccess: AccessCheck[] = [
  serverAllows('MODULE_HISTORIAL_PAGO'),
  menuCheck('pagos'),
  isCovered,
  isOpen,
  mayUse('HISTORICO_PAGOS'),
];
