import { GlobalData } from '@/core/global-data';
import {
  moduleAccess,
  validacionAccesoContratoCancelado,
  validacionContratoMora,
  validationPlanId,
} from '@/session/access-by-day';
import { getDataFromStorageContractInactive } from '@/session/cover';
import { accessManager } from '@/session/server-access';
import { type AccessCheck, menuCheck } from '@/shell/screen/access';

const texts = () => GlobalData.StringConstants;

const isPaid: AccessCheck = [() => validacionContratoMora(), 'inMora'];
const isCovered: AccessCheck = [
  async () => !(await getDataFromStorageContractInactive()),
  'inActivo',
];
const isInForce: AccessCheck = [() => validacionAccesoContratoCancelado(), 'inActivo'];
const hasInsurance: AccessCheck = [() => moduleAccess('SEGUROS'), 'notAccess'];

export const certificateAccess = (): AccessCheck[] => [
  menuCheck('misSeguros'),
  isPaid,
  isCovered,
  [() => accessManager(texts().MODULE_CERTIFICADO_SEGURO_VIAJE), 'noAccessContract'],
  isInForce,
  hasInsurance,
];

const PLANS_WITHOUT_ACTIVATION = ['68', '32', '39', '33'];

export const activationAccess = (): AccessCheck[] => [
  menuCheck('misSeguros'),
  [() => accessManager(texts().MODULE_ACTIVATE_SEGURO), 'noAccessContract'],
  [
    async () => (await validationPlanId(PLANS_WITHOUT_ACTIVATION)) !== 'denegado',
    'noAccessContract',
  ],
  isPaid,
  isCovered,
  isInForce,
  hasInsurance,
];
