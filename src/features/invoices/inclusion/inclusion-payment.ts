import type { PagoInfo } from '@/services/payment-context';
import { collectionHeader } from '@/session/payment-request';
import type { ContractRecord } from '@/session/records';
import { preparePayment } from '../prepared-payment';

const INCLUSION_CONCEPT = 5;

export interface InfoInclusion {
  /** The request's number and what is paid for it, as the member typed them. */
  solicitud: string;
  valor: string;
  nombrePlan: string;
}

export const inclusionPayment = (
  contract: ContractRecord,
  infoInclusion: InfoInclusion,
): InclusionParams['pagoInfo'] =>
  preparePayment({
    requestCabecera: collectionHeader(INCLUSION_CONCEPT, contract),
    request: { idMetodoPago: null, ivaTotal: infoInclusion.valor, cantidad: 1, ivaValor: 0 },
    valoresAdicionales: [{ nombre: 'numSolicitud', valor: infoInclusion.solicitud }],
    datosAdicionales: {
      title: 'Pago inclusión beneficiario',
      conceptoDetalle: 'FR-SOL',
      infoInclusion,
      datosCompra: { numContrato: contract.numContrato, valorTotal: infoInclusion.valor },
    },
    onBack: 'DetallePagoInclusion',
  });

export interface InclusionParams {
  pagoInfo: PagoInfo & { datosAdicionales: { infoInclusion: InfoInclusion } };
}
