/*
 * Turns the loosely typed bodies of the collection services into the records that the app works
 * with, picking the fields by name. The readers for payments and transaction states take the first
 * entry of `data`, the others read the body or a given entry directly. Parts that an answer can't
 * do without go through `present`, which throws; optional blocks stay undefined, so that callers
 * can tell by their presence what was answered.
 */
import { readAt, readCodes, readList, readRecord, readTexts } from '@/core/read';
import { checkAnsweredContract } from './answered-contract';
import type {
  CollectionAnswer,
  ConceptAnswer,
  ConceptQuery,
  EquivalentDocument,
  PresaleAnswer,
  TransactionState,
} from './collection-records';
import type { ServiceResult } from './request-types';

/** A part of an answer without which the service has failed. */
function present(part: unknown): unknown {
  // Only a missing or null part fails; an empty text, a zero or an empty list passes.
  if (part === undefined || part === null) throw new Error('La respuesta está incompleta');
  return part;
}

/**
 * An answer of `{ data: [] }` has no entry 0 and therefore throws, even under status 200.
 */
const firstEntry = ({ dataBody }: ServiceResult) => present(readAt(dataBody, 'data', 0));
/**
 * Read as codes and not as texts, because the record keeps the number 0 apart from the text "0".
 */
const toPrice = (sent: unknown) => readCodes(sent, 'valorBase', 'valorIVA', 'valorTotal');

const toSale = (sent: unknown) => ({
  ...toPrice(sent),
  ...readCodes(sent, 'requierePin'),
  categorias: readList(readAt(sent, 'categorias')).map((category) => ({
    ...toPrice(category),
    ...readTexts(category, 'categoria'),
  })),
});

function toStatement(sent: unknown) {
  const { estadoCuenta, facturacionNoMensual: period } = readRecord(sent);
  return {
    estadoCuenta: readList(estadoCuenta).map((month) =>
      readTexts(
        month,
        'fechaInicioPeriodo',
        'fechaFinPeriodo',
        'saldoAnterior',
        'saldoAFecha',
        'valorPeriodo',
        'ivaValor',
      ),
    ),
    facturacionNoMensual: period
      ? readTexts(period, 'fechaInicioPerFact', 'fechaFinPerFact')
      : undefined,
    ...readTexts(sent, 'numFactura'),
  };
}

export function readConcept(
  { dataBody }: ServiceResult,
  { requestCabecera }: ConceptQuery,
): ConceptAnswer {
  // Asked for "200100", a debt that names 200300 throws, while "0200100" is the same number and
  // passes.
  const { responseCabecera, responseConsultaventa, responseConsultaCartera } = readRecord(dataBody);
  // A price is the same for many contracts, a debt is not.
  if (responseConsultaCartera)
    checkAnsweredContract(requestCabecera.numContrato, readAt(responseCabecera, 'numContrato'));
  return {
    responseCabecera: readTexts(responseCabecera, 'messageCode'),
    responseConsultaventa: responseConsultaventa ? toSale(responseConsultaventa) : undefined,
    responseConsultaCartera: responseConsultaCartera
      ? toStatement(responseConsultaCartera)
      : undefined,
  };
}

export function readCollected(result: ServiceResult): CollectionAnswer {
  const { responseCabecera, responseRecaudoConcepto, valoresAdicionales } = readRecord(
    firstEntry(result),
  );
  // Null is passed on as null and not folded into undefined, because a refused payment has to stay
  // distinct from an answer that doesn't say.
  return {
    responseCabecera: readTexts(responseCabecera, 'messageCode', 'message'),
    responseRecaudoConcepto: responseRecaudoConcepto
      ? readTexts(responseRecaudoConcepto, 'idTransRecaudo')
      : responseRecaudoConcepto === null
        ? null
        : undefined,
    valoresAdicionales: readList(valoresAdicionales).map((value) => readTexts(value, 'valor')),
  };
}

/**
 * The header lies at the top of the body here, not inside `data`, and its fields are returned
 * without a wrapper.
 */
export const readPresale = ({ dataBody }: ServiceResult): PresaleAnswer =>
  readTexts(
    present(readAt(dataBody, 'responseCabecera')),
    'messageCode',
    'convenio',
    'numReferenciaPago',
  );

export function readState(result: ServiceResult): TransactionState {
  // Only the entry itself is required; its three blocks aren't checked with `present`.
  const { informacionPago, comprobantePago, informacionPagador } = readRecord(firstEntry(result));
  return {
    informacionPago: readTexts(
      informacionPago,
      'estadoTransaccion',
      'valesAsignados',
      'fechaRegistro',
      'descripcionPago',
      'recaudo',
    ),
    comprobantePago: readTexts(comprobantePago, 'valorPagado', 'nombreBanco', 'franquicia'),
    informacionPagador: readTexts(informacionPagador, 'ipAddres', 'email'),
  };
}

/**
 * Takes one entry and not a whole result, so choosing the right one is up to the caller.
 */
export const toDocument = (sent: unknown): EquivalentDocument =>
  readTexts(sent, 'numeroTransaccionReferencia', 'numeroTransaccion', 'codigoCompania', 'estacion');
