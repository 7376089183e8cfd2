import { GlobalData } from '@/core/global-data';
import {
  isCentralBank,
  isSuspendedByCause,
  moduleAccess,
  verificarPermisoVista,
} from '@/session/access-by-day';
import { getDataFromStorageContractCover } from '@/session/cover';
import { ObserverContracts } from '@/session/observer-contracts';
import { hasBankPlan } from '@/session/plan-access';
import type { ContractRecord } from '@/session/records';
import { accessManager } from '@/session/server-access';
import { type AccessCheck, menuCheck } from '@/shell/screen/access';
import { isOpen, isPaid, serverAllows, showing } from '@/shell/screen/contract-checks';

const options = () => GlobalData.StringConstants;
const selected = () => ObserverContracts.contractSelected;

export const inicioMisDatosAccess: AccessCheck[] = [serverAllows('MODULE_INICIO_MISDATOS_INDEX')];

/** The data stay for a beneficiary and during a suspension, whatever the contract's menu says. */
export function misDatosAccess(): AccessCheck[] {
  const isSuspended = isSuspendedByCause(selected());
  return [
    serverAllows('MODULE_INICIO_MISDATOS_FUNCIONALIDAD'),
    menuCheck('misDatos', {
      sinPermisos: 'opens',
      retringido: isSuspended ? 'opens' : 'notAccess',
    }),
    isPaid,
    isOpen,
  ];
}

/** Members of these plans may ask for a change even if the server says no. */
const isAlwaysAsked = ({ idPlan, idProduct }: ContractRecord) =>
  idPlan === '55' || idProduct === '10';

async function hasCover(): Promise<boolean> {
  const covers = await getDataFromStorageContractCover();
  if (!covers) throw new Error('No se pudo consultar la cobertura');
  return covers.length > 0;
}

export function editarBasicosAccess(): AccessCheck[] {
  const contract = selected();
  return [
    [hasCover, 'inActivo', 'service'],
    [() => !isCentralBank(contract), 'notAccessBcoRepublica'],
    [
      async () => (await accessManager(options().MODULE_EDITBASICOS)) || isAlwaysAsked(contract),
      'notAccess',
      'server',
    ],
    menuCheck('misDatos'),
    isPaid,
    showing('notAccess', isOpen),
    [() => moduleAccess('EDITAR_BASICOS') || hasBankPlan(), 'notAccess'],
    [
      async () => (await verificarPermisoVista('misDatos')) || isSuspendedByCause(contract),
      'notAccess',
    ],
  ];
}

/** Payments send members here whose mobile or mail is missing: who owes must get in, or he can't pay. */
export const editarContactoAccess = (isSent: boolean): AccessCheck[] => [
  serverAllows('MODULE_EDITCONTACT'),
  menuCheck('misDatos'),
  ...(isSent ? [] : [isPaid]),
  isOpen,
];

export const historicoDatosAccess: AccessCheck[] = [serverAllows('MODULE_HISTORICO_DATOS')];
