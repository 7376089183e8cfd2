import { builtInConstants } from '@/core/constants/catalogue';
import { EnvironmentConfig } from '@/core/environment';
import { readService, type ServiceCallback, tellingOnce } from './call-service';

export interface ConceptQuery {
  requestCabecera: {
    canalIngreso: string;
    codPlan: string;
    codProducto: string;
    /** What is to be paid. */
    idConcepto: string;
    numContrato: string;
    numFamilia?: string;
  };
  requestConsultaConcepto?: {
    ciudad?: string;
    numDoc: string;
    numReferenciaPago: string;
    tipoDoc: string | number;
  };
}

/** Each concept has its own block. */
export interface ConceptAnswer {
  /** "0" is success. */
  responseCabecera: { messageCode: string; numFamilia?: string };
  responseConsultaventa?: {
    valorBase: number;
    valorIVA: number;
    valorTotal: number;
    requierePin: number;
    categorias?: object;
  };
  responseConsultaCartera?: {
    estadoCuenta: {
      ivaValor: string;
      saldoAFecha: string;
      saldoAnterior: string;
      valorPeriodo: string;
    }[];
  };
}

/** What a payment concept costs or whether it is open. Callers judge the answer's own code. */
export const consultaConcepto = (
  body: ConceptQuery,
  callback?: ServiceCallback,
): Promise<ConceptAnswer> =>
  tellingOnce(callback, () =>
    readService(
      {
        url: EnvironmentConfig.PREPRODUCCION_URL_BRIMORA + builtInConstants.CONCEPTO_CONSULTA,
        method: 'POST',
        body,
      },
      'Invalid status code',
    ),
  );
