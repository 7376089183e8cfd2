/*
 * Lets a member start paying for a new contract: the access checks and the reader go to
 * useScreenData, and the companies found go to the form. The reader looks at the stored person
 * first, because the type of document decides whether the list is requested at all.
 */
import { readAt, readNeededList, readTexts } from '@/core/read';
import { getDynamicDataList } from '@/services/remote-lists';
import { storedPerson } from '@/session/signed-in-person';
import { PaymentTitle } from '@/shell/payments/payment-title';
import { Refusal } from '@/shell/screen/access';
import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { pagoContratoNuevoAccess } from '../access';
import { goToPayments } from '../go-to-payments';
import { type Company, NewContractForm } from './new-contract-form';

/** The company refuses children here, but no teenagers: on purpose not all that `isDocumentOfMinors` knows. */
const CHILDREN = ['RC', 'MS'];

async function open(): Promise<Company[]> {
  const persona = await storedPerson();
  if (!persona) throw new Error('No hay una persona guardada');
  const { tipoIdentificacion } = persona.datosBasicosGenericos;
  // Comes before the request, so 'RC' and 'MS' end here without a call to the service. 'TI' is not
  // in the list and goes on.
  if (CHILDREN.includes(tipoIdentificacion)) throw new Refusal('notAccess');
  const answer = await getDynamicDataList('name=Productos');
  // Keeps two texts of each company, which are what the form gets to work with.
  return readNeededList(readAt(answer, 'data')).map((company) =>
    readTexts(company, 'nombreProducto', 'idProducto'),
  );
}

/** Where the payment of a contract begins that the company has not made yet. */
export function PagoContratoNuevo() {
  const companies = useScreenData({
    checks: pagoContratoNuevoAccess,
    read: open,
    leave: goToPayments,
  });
  return (
    <DataScreen
      from={companies}
      subHeader={<PaymentTitle of="newContract" at="start" title="Pago contrato nuevo" />}
      isButtom
      onPress={goToPayments}
    >
      {(found) => <NewContractForm companies={found} />}
    </DataScreen>
  );
}
