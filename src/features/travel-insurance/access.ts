import { validationPlanId } from '@/session/access-by-day';
import { type AccessCheck, menuCheck } from '@/shell/screen/access';
import {
  isCovered,
  isOpen,
  isPaid,
  mayUse,
  serverAllows,
  showing,
} from '@/shell/screen/contract-checks';

const hasInsurance: AccessCheck = mayUse('SEGUROS');

export const certificateAccess = (): AccessCheck[] => [
  menuCheck('misSeguros'),
  isPaid,
  isCovered,
  showing('noAccessContract', serverAllows('MODULE_CERTIFICADO_SEGURO_VIAJE')),
  isOpen,
  hasInsurance,
];

const PLANS_WITHOUT_ACTIVATION = ['68', '32', '39', '33'];

export const activationAccess = (): AccessCheck[] => [
  menuCheck('misSeguros'),
  showing('noAccessContract', serverAllows('MODULE_ACTIVATE_SEGURO')),
  [
    async () => (await validationPlanId(PLANS_WITHOUT_ACTIVATION)) !== 'denegado',
    'noAccessContract',
  ],
  isPaid,
  isCovered,
  isOpen,
  hasInsurance,
];
