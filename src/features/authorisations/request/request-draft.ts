import type { ContractRecord } from '@/session/records';
import type { UserSel } from '../patient';
import type { Attachments } from './attachments';

export type AutorizationType = 'servicios' | 'medicamentos';

/** What the member has said so far: the last step adds how he can be reached. */
export interface AuthorizationRequestDraft extends Attachments {
  autorizationType: AutorizationType;
  /** Where the patient was attended, and where he wishes to be. */
  medicoA: string;
  medicoB: string;
  ciudad: string;
  /** For medicines only. */
  direccion: string;
  infoUser: UserSel;
  contrato_seleccionado: ContractRecord;
}
