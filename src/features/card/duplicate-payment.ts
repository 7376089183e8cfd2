import { limpiarNombre } from '@/core/names';
import { getValueFromAsyncStorage } from '@/core/stored-values';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractBeneficiary } from '@/session/records';
import type { Order } from '@/shell/payments/checkout-entry';
import { type CarnetValues, contractHeader } from './cardholders';
import type { ShippingData } from './shipping';

/** A person with as many cards as the member orders for him. */
export type OrderedCards = ContractBeneficiary & { quantitySelected: number };

export interface OrderParams {
  beneficiaries: OrderedCards[];
  carnetValues: CarnetValues;
  shipping: ShippingData;
}

export const countCards = (people: readonly OrderedCards[]) =>
  people.reduce((total, { quantitySelected }) => total + quantitySelected, 0);

/** `&` parts the records and `|` their fields, so a value must have neither. */
const withoutSeparators = (value: unknown) => String(value ?? '').replace(/[|&]/g, ' ');

async function orderRecords(people: readonly OrderedCards[], shipping: ShippingData) {
  const { idProduct, idPlan, numContrato, famUsr } = ObserverContracts.contractSelected;
  const documentType = await getValueFromAsyncStorage('codTipoDocumento');
  return people
    .filter(({ quantitySelected }) => quantitySelected > 0)
    .map((person) =>
      [
        idProduct,
        idPlan,
        numContrato,
        famUsr,
        person.numUsuario,
        documentType,
        person.numidentificacionbeneficiario,
        limpiarNombre(person.nombreBeneficiario) || '',
        shipping.direccionCompleta,
        shipping.descCiudadDir,
        shipping.descDeptoDir,
        shipping.mail,
        person.quantitySelected,
      ]
        .map(withoutSeparators)
        .join('|'),
    )
    .join('&');
}

/** The instalments stand after the people, even for a way to pay that has none. */
export async function duplicatesOrder(
  { beneficiaries, carnetValues, shipping }: OrderParams,
  instalments: number,
): Promise<Order<'cards'>> {
  const cantidadCarnes = countCards(beneficiaries);
  return {
    requestCabecera: contractHeader(),
    request: {
      cantidad: cantidadCarnes,
      valorNeto: carnetValues.valorBase * cantidadCarnes,
      ivaValor: carnetValues.valorIVA * cantidadCarnes,
      ivaTotal: carnetValues.valorTotal * cantidadCarnes,
      ciudad: ObserverContracts.contractSelected.idCiudadContrato,
    },
    valoresAdicionales: [
      { nombre: 'beneficiariosDuplicadoCarne', valor: await orderRecords(beneficiaries, shipping) },
      { nombre: 'numCuotasTC', valor: instalments },
    ],
    datosAdicionales: { infoDuplicado: { cantidadCarnes } },
  };
}
