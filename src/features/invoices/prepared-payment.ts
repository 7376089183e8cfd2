import type { RouteName } from '@/core/route-types';
import type { RecaudoConceptoRequest } from '@/services/collection-records';
import type { PagoInfo } from '@/services/payment-context';

type Request = RecaudoConceptoRequest['requestRecaudoConcepto'];

interface Preparation<Data> {
  /** Names the contract: another one may have been selected by the time the member pays. */
  requestCabecera: RecaudoConceptoRequest['requestCabecera'];
  request: Omit<Request, 'tipoMetodoPago' | 'numUsuario' | 'origenPago' | 'pagador'>;
  valoresAdicionales?: RecaudoConceptoRequest['valoresAdicionales'];
  datosAdicionales: Data;
  /** The route where the member chooses how to pay. */
  onBack: RouteName;
}

/** All of a payment but who pays and how: a bank transfer until a card is chosen. */
export function preparePayment<Data extends PagoInfo['datosAdicionales']>({
  onBack,
  datosAdicionales,
  ...parts
}: Preparation<Data>): PagoInfo & { datosAdicionales: Data } {
  const { requestCabecera, request, valoresAdicionales } = parts;
  return {
    requestBody: {
      requestCabecera,
      requestRecaudoConcepto: {
        ...request,
        tipoMetodoPago: '4',
        numUsuario: '1',
        origenPago: '2',
      },
      valoresAdicionales,
    },
    datosAdicionales,
    navigationActions: { onBack, onClose: 'InicioPago', fromPSE: true },
  };
}
