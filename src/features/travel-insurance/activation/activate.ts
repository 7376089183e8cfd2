import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { memberDocument } from '@/session/signed-in-person';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalFactories } from '@/shell/modal-factories';
import { failingWith } from '@/shell/screen/access';
import { ordering } from '@/shell/screen/order';
import { activated } from './notices';
import { type ActivationFormParams, type Journey, orderInsurance } from './order';

/** Ordering again is safe: the insurer refuses a double. A certificate proves nothing: anybody gets one. */
const SAME_AGAIN = {
  text: 'Activa de nuevo tu seguro de viaje con la misma fecha y las mismas personas. Si lees que ya tienes uno activado para esa fecha, no tienes que hacer nada más.',
};

/** Orders the insurance and tells the member about it; `onDone` runs when he has read it all. */
export const activate = (
  journeys: readonly Journey[],
  trip: ActivationFormParams,
  onDone: () => void,
) =>
  failingWith(ModalFactories.notListBeneficiaryActivateinsurrence, async () => {
    const { documentType, documentNumber } = await memberDocument();
    const order = await ordering(SAME_AGAIN, () => orderInsurance(journeys, trip));
    reportFirebaseEvent(FIREBASE_EVENTS.ACTIVATE_INSURANCE_SUCCESS, {
      description: 'Activación de seguro exitosa',
      identification_type: documentType,
      identification_number: documentNumber,
    });
    await LayoutActions.notifyModal(activated({ ...order, onDone }));
  });
