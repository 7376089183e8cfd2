import type { accessOptions } from '@/core/constants/access-options';
import { GlobalData } from '@/core/global-data';
import {
  colectivoContract,
  isNoBeneficiaryOfContract,
  moduleAccess,
  validacionAccesoContratoCancelado,
  validacionContratoMora,
  verificarPermisoVista,
} from '@/session/access-by-day';
import { getDataFromStorageContractInactive } from '@/session/cover';
import { accessManager } from '@/session/server-access';
import type { ScreenState } from '../container/screen-states';
import type { AccessCheck, AccessQuestion } from './access';

/*
 * What screens ask about the selected contract, as words: a list of checks reads like a sentence.
 * `menuCheck` in access.ts belongs to them.
 */

type Question = AccessQuestion<ScreenState>;

/** The server's word, by the name that it has for the option. */
export const serverAllows = (option: keyof typeof accessOptions): Question => [
  () => accessManager(GlobalData.StringConstants[option]),
  'notAccess',
  'server',
];

/** The table of features by role, type and state of the contract. */
export const mayUse = (feature: Parameters<typeof moduleAccess>[0]): Question => [
  () => moduleAccess(feature),
  'notAccess',
];

/** The contract's own menu has the entry. `menuCheck` also tells why not. */
export const isInMenu = (menuKey: string): Question => [
  () => verificarPermisoVista(menuKey),
  'notAccess',
];

/** The member is covered today. */
export const isCovered: Question = [
  async () => !(await getDataFromStorageContractInactive()),
  'inActivo',
  'service',
];

/** A cancelled or suspended contract is open until it ends. */
export const isOpen: Question = [() => validacionAccesoContratoCancelado(), 'inActivo'];

/** Not in arrears. */
export const isPaid: Question = [() => validacionContratoMora(), 'inMora'];

/** An employer pays for a collective contract. */
export const isNoCollective: Question = [() => !colectivoContract(), 'sinPermisos'];

export const isNoBeneficiary: Question = [
  () => isNoBeneficiaryOfContract(),
  'notAccessBeneficiario',
];

/** The same question, where a screen shows something else for a "no". */
export const showing = (state: ScreenState, [allows, , answers]: Question): AccessCheck => [
  allows,
  state,
  answers,
];
