/*
 * Opens the payment for another person in the contract, and decides whether the holder may begin
 * it at all. open gathers the contract, the holder's document and the plan's name for
 * InclusionForm. It ends in a Refusal when the document or the plan doesn't qualify, and in a
 * plain error when no person is stored.
 */
import { ObserverContracts } from '@/session/observer-contracts';
import { storedPerson } from '@/session/signed-in-person';
import { PaymentTitle } from '@/shell/payments/payment-title';
import { Refusal } from '@/shell/screen/access';
import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { solicitudInclusionAccess } from '../access';
import { goToPayments } from '../go-to-payments';
import { readRequestTypes } from '../requests/request-types';
import { type InclusionData, InclusionForm } from './inclusion-form';

/** The documents that the company refuses here: on purpose not all that `isDocumentOfMinors` knows. */
const MINORS = ['TI', 'RC', 'MS'];

async function open(): Promise<InclusionData> {
  const contract = ObserverContracts.contractSelected;
  const persona = await storedPerson();
  if (!persona) throw new Error('No hay una persona guardada');
  const document = persona.datosBasicosGenericos;
  // Checked before the request types are read, so a refused holder costs no such call.
  if (MINORS.includes(document.tipoIdentificacion)) throw new Refusal('notAccess');
  const types = await readRequestTypes(contract.idProduct);
  // The ids are compared as text, so a plan held as the number 20 still matches '20'.
  const type = types.find(({ idPlan }) => idPlan === String(contract.idPlan));
  if (!type) throw new Refusal('notAccess');
  return { contract, document, nombrePlan: type.name };
}

/** Where the holder begins to pay for another person in his contract. */
export function SolicitudInclusion() {
  const found = useScreenData({
    checks: solicitudInclusionAccess,
    read: open,
    leave: goToPayments,
  });
  return (
    <DataScreen
      from={found}
      subHeader={<PaymentTitle of="inclusion" at="start" />}
      isButtom
      onPress={goToPayments}
    >
      {(data) => <InclusionForm {...data} />}
    </DataScreen>
  );
}
