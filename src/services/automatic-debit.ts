import { EnvironmentConfig } from '@/core/environment';
import { addressConstant } from '@/core/global-data';
import { readAt, readCode, readList, readTexts } from '@/core/read';
import { readService } from './call-service';
import type { Pagador } from './collection-records';

interface DebitHeader {
  codPlan: string;
  codProducto: string;
  numContrato: string;
  numFamilia?: string;
  numSolicitudContrato?: string | null;
}

interface DebitRequests {
  consultar: {
    requestCabecera: DebitHeader;
    requestConsultaDomiciliacion?: {
      numDocCliente: string | number;
      tipoDocCliente: string | number;
    };
  };
  inscribe: {
    requestCabecera: DebitHeader;
    requestInscribeDomiciliacion: {
      correoElectronico?: string;
      idAceptaTerminos: '1';
      /** The card that pays from now on. */
      idMetodoPago: string;
      /** From 1 to 12. */
      numCuotas: string | number;
      numDoc: string;
      tipoDoc: string;
    };
  };
  deshabilita: {
    requestDeshabilitaDomiciliacion: {
      tipoDoc: string;
      numDoc: string | number;
      codMotivo: '1';
      envioNotificacion: '1';
      idDomicMetPago?: string | number;
      motivo: false;
    };
  };
}

const toDebit = (sent: unknown) => ({
  ...readTexts(sent, 'idMetodoPago', 'numCuotas'),
  idDomicMetPago: readCode(readAt(sent, 'idDomicMetPago')),
});

const PATHS = {
  consultar: () => addressConstant('URL_CONSULTAR'),
  inscribe: () => 'inscribe',
  deshabilita: () => 'deshabilita',
};

/**
 * The automatic debit of a contract's instalments to a saved card. The code "0" is success; a
 * contract that isn't enrolled answers a query with another one, and nothing without an answer.
 */
export async function pagoAutomaticoService<Operation extends keyof DebitRequests>(
  operation: Operation,
  request: DebitRequests[Operation],
) {
  const answer = await readService({
    url:
      EnvironmentConfig.PREPRODUCCION_URL_BRIMORA +
      addressConstant('URL_SERVICE_PAGO_AUTOMATICO') +
      PATHS[operation](),
    method: 'POST',
    headers: 'none',
    body: request,
  });
  const debits = readList(readAt(answer, 'responseConsultaDomiciliacion', 'domiciliados'));
  return {
    responseCabecera: readTexts(readAt(answer, 'responseCabecera'), 'messageCode'),
    responseConsultaDomiciliacion: { domiciliados: debits.map(toDebit) },
  };
}

/** Has a card pay a contract from now on. Answers the service's code: "0" when it does, "" for none. */
export async function inscribirTarjeta(
  { codPlan, codProducto, numContrato, numFamilia }: DebitHeader,
  card: { idMetodoPago: string; numCuotas: string | number },
  { tipoDoc, numDoc, email }: Pick<Pagador, 'tipoDoc' | 'numDoc' | 'email'>,
): Promise<string> {
  const { responseCabecera } = await pagoAutomaticoService('inscribe', {
    requestCabecera: { codPlan, codProducto, numContrato, numFamilia },
    requestInscribeDomiciliacion: {
      correoElectronico: email,
      idAceptaTerminos: '1',
      ...card,
      numDoc,
      tipoDoc,
    },
  });
  return responseCabecera.messageCode;
}
