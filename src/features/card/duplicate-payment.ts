import { limpiarNombre } from '@/core/names';
import { getValueFromAsyncStorage } from '@/core/stored-values';
import type { MetodoPagoOption, PagoInfo } from '@/services/payment-context';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractBeneficiary } from '@/session/records';
import { type CarnetValues, contractHeader } from './cardholders';
import type { ShippingData } from './shipping';

/** A person with as many cards as the member orders for him. */
export type OrderedCards = ContractBeneficiary & { quantitySelected: number };

export const countCards = (people: readonly OrderedCards[]) =>
  people.reduce((total, { quantitySelected }) => total + quantitySelected, 0);

/** The signs that part the records and their fields can't stand within one. */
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

interface Order {
  beneficiaries: readonly OrderedCards[];
  carnetValues: CarnetValues;
  shipping: ShippingData;
  method: MetodoPagoOption;
  instalments: number;
}

/** The order, as the checkout takes it. */
export async function duplicatePayment(order: Order): Promise<PagoInfo> {
  const { beneficiaries, carnetValues, shipping, method, instalments } = order;
  const cantidadCarnes = countCards(beneficiaries);
  const fromPSE = method.id === 'pse';
  return {
    flux: 'duplicadoCarne',
    datosAdicionales: {
      title: 'Solicitar carnés',
      isDetalleCarne: true,
      infoDuplicado: { cantidadCarnes },
      conceptoDetalle: 'FR-DPC',
    },
    requestBody: {
      requestCabecera: contractHeader(),
      requestRecaudoConcepto: {
        idMetodoPago: fromPSE ? null : method.id,
        cantidad: cantidadCarnes,
        numUsuario: '1',
        origenPago: '2',
        valorNeto: carnetValues.valorBase * cantidadCarnes,
        ivaValor: carnetValues.valorIVA * cantidadCarnes,
        ivaTotal: carnetValues.valorTotal * cantidadCarnes,
        tipoMetodoPago: fromPSE ? '4' : '1',
        ciudad: ObserverContracts.contractSelected.idCiudadContrato,
      },
      valoresAdicionales: [
        {
          nombre: 'beneficiariosDuplicadoCarne',
          valor: await orderRecords(beneficiaries, shipping),
        },
        { nombre: 'numCuotasTC', valor: instalments },
      ],
    },
    navigationActions: { onBack: 'DetalleDuplicadoCarne', onClose: 'indexMyInsurance', fromPSE },
  };
}
