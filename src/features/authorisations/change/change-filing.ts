/*
 * Files a change in two stages: the PDF is made and transferred first, then the case is submitted
 * and its number is handed back with the time limit. An error in either stage rejects
 * `fileChange`, so success is reported only once the case has been submitted.
 */
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { ObserverContracts } from '@/session/observer-contracts';
import { ordering } from '@/shell/screen/order';
import { ulvexCaseRequest } from './back-office-case';
import { reasonCode, timeLimitOf } from './change-priority';
import type { Change } from './change-screen';
import { crearPdfAutorizaciones, removePdfAutorizaciones } from './change-services';
import { isForMedicines, numberOf } from './changeable-authorizations';
import {
  fileMftAuthorizations,
  playMftLoadAuthorizations,
  submitMftAuthorizations,
} from './file-transfer';
import { type FiledChange, traceOf } from './filed-notice';

/** The change as a PDF, sent ahead of the case that it belongs to. */
async function sendDocument(change: Change): Promise<void> {
  const { userSel, title, dataAuthorization, dataForm, contact } = change;
  // An empty `attention`, as when the form does not ask for it, goes out as a single space. The
  // type is 1 for medicines and 2 for the rest.
  const form = await crearPdfAutorizaciones({
    dataUser: {
      typeDocument: userSel.documentType,
      numDocument: String(userSel.documentNumber),
      numContract: ObserverContracts.contractSelected.numContrato,
    },
    dataRequest: {
      idAuthorization: numberOf(dataAuthorization),
      typeAuthorization: isForMedicines(dataAuthorization) ? 1 : 2,
      reasonChange: title,
      descReasonChange: dataForm.reason,
      attentionLocation: dataForm.attention || ' ',
      cityProvideService: dataForm.branch?.venueDesc ?? '',
      phone: contact.phone,
      mobile: contact.cellPhone,
      email: contact.email,
      statusAppoinment: true,
      dateAppoinment: dataForm.date,
    },
  });
  if (!form) throw new Error('The change could not be written down');
  // Removal runs whether or not the transfer works. An error in the transfer still reaches the
  // caller afterwards, and no case is submitted.
  try {
    await playMftLoadAuthorizations();
    await fileMftAuthorizations(form);
  } finally {
    await removePdfAutorizaciones(form);
  }
}

async function createApplicationUlvex(change: Change): Promise<FiledChange> {
  // Each step feeds the next: the reason decides the time limit, and both go into the request. The
  // limit is looked up once, so request, trace and result carry the same text.
  const reason = await reasonCode(change);
  const timeLimit = await timeLimitOf(reason);
  const request = await ulvexCaseRequest(change, reason, timeLimit);
  const trace = traceOf(change, timeLimit);
  return { number: await ordering(trace, () => submitMftAuthorizations(request)), timeLimit };
}

/** Nothing is filed before the last step, so a member can send a failed change once more. */
export async function fileChange(change: Change): Promise<FiledChange> {
  await sendDocument(change);
  const filed = await createApplicationUlvex(change);
  reportFirebaseEvent(FIREBASE_EVENTS.CHANGE_AUTHORIZATION_SUCCESS);
  return filed;
}
