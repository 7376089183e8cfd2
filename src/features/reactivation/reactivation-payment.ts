import { obtenerIpEnSesion } from '@/services/ip-address';
import type { PagoInfo } from '@/services/payment-context';
import type { ReactivableContract, ReactivacionParams } from '@/session/reactivation';

export interface ReactivationParams extends Pick<ReactivacionParams, 'userData'> {
  contractToReactivate: ReactivableContract;
}

/** The payment of the contract that is to live again, which is not the selected one. */
export async function reactivationPayment(params: ReactivationParams): Promise<PagoInfo> {
  const { userData, contractToReactivate: contract } = params;
  const { numContract, familyNumber, plan, company, reactivadoSaldoAFecha } = contract;
  const { name, telecom } = userData.newPersona;
  const { firstName, secondName, firstFamily, secondFamily } = name.name;
  return {
    infoReactivacion: {
      compania: company.name,
      nombreProducto: plan.name,
      numContrato: numContract,
    },
    requestBody: {
      requestCabecera: {
        canalIngreso: '5',
        codPlan: plan.id,
        codProducto: company.id,
        idConcepto: 13,
        numFamilia: familyNumber,
        numContrato: numContract,
      },
      requestRecaudoConcepto: {
        ivaTotal: reactivadoSaldoAFecha,
        ivaValor: 0,
        numUsuario: '1',
        origenPago: '2',
        ciudad: contract.cityCode,
        tipoMetodoPago: '2',
        pagador: {
          direccionIp: await obtenerIpEnSesion(),
          nombres: `${firstName} ${secondName ?? ''}`.trim(),
          apellidos: `${firstFamily} ${secondFamily ?? ''}`.trim(),
          numDoc: userData.numIdentificacion,
          tipoDoc: userData.tipoIdentificacion,
          email: userData.mail ?? '',
          telefono: telecom?.[0]?.value ?? '',
        },
      },
    },
    datosAdicionales: {
      title: 'Pago reactivación de contrato',
      infoReactivacion: {
        cantidadVales: null,
        valorNeto: 0,
        valorIva: contract.reactivadoIvaValor,
        totalPagar: reactivadoSaldoAFecha,
        tipoVale: null,
        categoria: null,
        tieneCategoria: false,
      },
      conceptoDetalle: 'FR-SOL',
    },
    navigationActions: { onBack: 'ComprarReactivacion', onClose: 'InicioPago', fromPSE: true },
  };
}
