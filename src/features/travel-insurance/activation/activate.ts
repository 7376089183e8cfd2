import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { memberDocument } from '@/session/signed-in-person';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalFactories } from '@/shell/modal-factories';
import { failingWith } from '@/shell/screen/access';
import { activated } from './notices';
import { type ActivationFormParams, type Journey, orderInsurance } from './order';

/** Orders the insurance and tells the member about it; `onDone` runs when he has read it all. */
export const activate = (
  journeys: readonly Journey[],
  trip: ActivationFormParams,
  onDone: () => void,
) =>
  failingWith(ModalFactories.notListBeneficiaryActivateinsurrence, async () => {
    const { documentType, documentNumber } = await memberDocument();
    const order = await orderInsurance(journeys, trip);
    reportFirebaseEvent(FIREBASE_EVENTS.ACTIVATE_INSURANCE_SUCCESS, {
      description: 'Activación de seguro exitosa',
      identification_type: documentType,
      identification_number: documentNumber,
    });
    await LayoutActions.notifyModal(activated({ ...order, onDone }));
  });
