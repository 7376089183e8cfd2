import { EnvironmentConfig } from '@/core/environment';
import { addressConstant } from '@/core/global-data';
import { readAt, readCode, readList, readTexts } from '@/core/read';
import { checkAnsweredContract } from './answered-contract';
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
      numDocCliente: string;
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
 * The automatic debit of a contract's instalments to a saved card. The `messageCode` "0" is success. A
 * query about a contract that isn't enrolled gets another code; an empty one means that none came.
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
  if ('requestCabecera' in request) {
    const answered = readAt(answer, 'responseCabecera', 'numContrato');
    checkAnsweredContract(request.requestCabecera.numContrato, answered);
  }
  const debits = readList(readAt(answer, 'responseConsultaDomiciliacion', 'domiciliados'));
  return {
    responseCabecera: readTexts(readAt(answer, 'responseCabecera'), 'messageCode'),
    responseConsultaDomiciliacion: { domiciliados: debits.map(toDebit) },
  };
}

/** The contract itself: its number alone may belong to several families. */
export interface DebitedContract {
  producto: string;
  codigoPlan: string;
  numContrato: string;
  numFamilia: string;
}

/** Which card pays a contract, and in how many instalments each time. */
export interface DebitTerms {
  idMetodoPago: string;
  cuotaCantidad: number;
}

export interface DomiciliacionContrato extends DebitTerms {
  idDomicMetPago: string | number;
}

/** What the service answers when it has done what it was asked for. */
export const DONE = '0';

const headerOf = ({ producto, codigoPlan, numContrato }: DebitedContract) => ({
  codPlan: codigoPlan,
  codProducto: producto,
  numContrato,
});

/** The automatic debit that pays a contract, if there is one. */
export async function consultarDomiciliacion(
  contract: DebitedContract,
): Promise<DomiciliacionContrato | undefined> {
  const { responseCabecera, responseConsultaDomiciliacion } = await pagoAutomaticoService(
    'consultar',
    { requestCabecera: { ...headerOf(contract), numSolicitudContrato: contract.numFamilia } },
  );
  const [found] = responseConsultaDomiciliacion.domiciliados;
  if (responseCabecera.messageCode !== DONE || !found) return undefined;
  return {
    idDomicMetPago: found.idDomicMetPago,
    idMetodoPago: found.idMetodoPago,
    cuotaCantidad: Number(found.numCuotas) || 1,
  };
}

/**
 * Has a card pay a contract from now on, and returns the service's code: "0" is success. A request
 * without an answer may have worked all the same, so the contract's debit is looked up then: "0" if this
 * card pays, "" if none does. Throws if another card pays or the look-up fails.
 */
export async function inscribirTarjeta(
  contract: DebitedContract,
  { idMetodoPago, cuotaCantidad }: DebitTerms,
  { tipoDoc, numDoc, email }: Pick<Pagador, 'tipoDoc' | 'numDoc' | 'email'>,
): Promise<string> {
  const code = await pagoAutomaticoService('inscribe', {
    requestCabecera: { ...headerOf(contract), numFamilia: contract.numFamilia },
    requestInscribeDomiciliacion: {
      correoElectronico: email,
      idAceptaTerminos: '1',
      idMetodoPago,
      numCuotas: cuotaCantidad,
      numDoc,
      tipoDoc,
    },
  }).then(
    ({ responseCabecera }) => responseCabecera.messageCode,
    () => '',
  );
  if (code) return code;
  const found = await consultarDomiciliacion(contract);
  if (found && found.idMetodoPago !== idMetodoPago)
    throw new Error('Otra tarjeta paga el contrato');
  return found ? DONE : '';
}
