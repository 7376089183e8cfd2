import { GlobalData } from '@/core/global-data';
import {
  isSuspendedByCause,
  validacionAccesoContratoCancelado,
  validacionContratoMora,
} from '@/session/access-by-day';
import { ObserverContracts } from '@/session/observer-contracts';
import { accessManager } from '@/session/server-access';
import { type AccessCheck, menuCheck } from '@/shell/screen/access';

/** Everybody may see his own data, unless his contract is what closes them. */
export function misDatosAccess(): AccessCheck[] {
  const { MODULE_INICIO_MISDATOS_FUNCIONALIDAD } = GlobalData.StringConstants;
  const isSuspended = isSuspendedByCause(ObserverContracts.contractSelected);
  return [
    [() => accessManager(MODULE_INICIO_MISDATOS_FUNCIONALIDAD), 'notAccess'],
    menuCheck('misDatos', {
      sinPermisos: undefined,
      retringido: isSuspended ? undefined : 'notAccess',
    }),
    [validacionContratoMora, 'inMora'],
    [validacionAccesoContratoCancelado, 'inActivo'],
  ];
}
