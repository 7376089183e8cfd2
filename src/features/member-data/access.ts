import { GlobalData } from '@/core/global-data';
import {
  isSuspendedByCause,
  validacionAccesoContratoCancelado,
  validacionContratoMora,
} from '@/session/access-by-day';
import { ObserverContracts } from '@/session/observer-contracts';
import { accessManager } from '@/session/server-access';
import { type AccessCheck, menuCheck } from '@/shell/screen/access';

const options = () => GlobalData.StringConstants;

export const inicioMisDatosAccess: AccessCheck[] = [
  [() => accessManager(options().MODULE_INICIO_MISDATOS_INDEX), 'notAccess'],
];

/** The data stay for a beneficiary and during a suspension, whatever the contract's menu says. */
export function misDatosAccess(): AccessCheck[] {
  const isSuspended = isSuspendedByCause(ObserverContracts.contractSelected);
  return [
    [() => accessManager(options().MODULE_INICIO_MISDATOS_FUNCIONALIDAD), 'notAccess'],
    menuCheck('misDatos', {
      sinPermisos: undefined,
      retringido: isSuspended ? undefined : 'notAccess',
    }),
    [validacionContratoMora, 'inMora'],
    [validacionAccesoContratoCancelado, 'inActivo'],
  ];
}
