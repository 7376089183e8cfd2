import { obtenerIpEnSesion } from '@/services/ip-address';
import { namesOf } from '@/session/cover-person';
import type { ReactivableContract, ReactivacionParams } from '@/session/reactivation';
import type { Order } from '@/shell/payments/checkout-entry';

export interface ReactivationParams extends Pick<ReactivacionParams, 'userData'> {
  contractToReactivate: ReactivableContract;
}

/** The payment of the contract that is to live again, which is not the selected one. */
export async function reactivationOrder(
  params: ReactivationParams,
): Promise<Order<'reactivation'>> {
  const { userData, contractToReactivate: contract } = params;
  const { numContract, familyNumber, plan, company, reactivadoSaldoAFecha } = contract;
  const { firstName, secondName, firstFamily, secondFamily } = namesOf(userData.newPersona);
  return {
    requestCabecera: {
      canalIngreso: '5',
      codPlan: plan.id,
      codProducto: company.id,
      idConcepto: 13,
      numFamilia: familyNumber,
      numContrato: numContract,
    },
    request: {
      ivaTotal: reactivadoSaldoAFecha,
      ivaValor: 0,
      ciudad: contract.cityCode,
      pagador: {
        direccionIp: await obtenerIpEnSesion(),
        nombres: `${firstName} ${secondName}`.trim(),
        apellidos: `${firstFamily} ${secondFamily}`.trim(),
        numDoc: userData.numIdentificacion,
        tipoDoc: userData.tipoIdentificacion,
        email: userData.mail ?? '',
        telefono: userData.newPersona.telecom?.[0]?.value ?? '',
      },
    },
    datosAdicionales: {
      infoReactivacion: {
        compania: company.name,
        nombreProducto: plan.name,
        numContrato: numContract,
      },
    },
  };
}
