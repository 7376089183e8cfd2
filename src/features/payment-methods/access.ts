import { GlobalData } from '@/core/global-data';
import {
  colectivoContract,
  moduleAccess,
  validacionAccesoContratoCancelado,
} from '@/session/access-by-day';
import { getDataFromStorageContractInactive } from '@/session/cover';
import { accessManager } from '@/session/server-access';
import { type AccessCheck, menuCheck } from '@/shell/screen/access';

const options = () => GlobalData.StringConstants;

const isCovered: AccessCheck = [
  async () => !(await getDataFromStorageContractInactive()),
  'inActivo',
];
const isOpen: AccessCheck = [() => validacionAccesoContratoCancelado(), 'inActivo'];

export const metodosPagoAccess: AccessCheck[] = [
  [() => accessManager(options().MODULE_METODOPAGO), 'notAccess'],
  menuCheck('pagos', { retringido: 'inActivo' }),
  isCovered,
  isOpen,
  [() => moduleAccess('METODOS_PAGO'), 'inActivo'],
];

export const pagoAutomaticoAccess: AccessCheck[] = [
  [() => accessManager(options().MODULE_PAGO_AUTOMATICO), 'notAccess'],
  [() => !colectivoContract(), 'notAccess'],
  menuCheck('pagos'),
  isOpen,
  [() => moduleAccess('PAGOS_AUTOMATICOS'), 'notAccess'],
];

export const historialPagosAccess: AccessCheck[] = [
  [() => accessManager(options().MODULE_HISTORIAL_PAGO), 'notAccess'],
  menuCheck('pagos'),
  isCovered,
  isOpen,
  [() => moduleAccess('HISTORICO_PAGOS'), 'notAccess'],
];
