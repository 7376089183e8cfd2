import { builtInConstants as constants } from '@/core/constants/catalogue';
import { EnvironmentConfig } from '@/core/environment';
import { readAt, readNeededList } from '@/core/read';
import { type AddressPart, pathValue, queryValue } from './address';
import {
  checkedService,
  invalidStatus,
  readService,
  type ServiceCall,
  type ServiceCallback,
  tellingOnce,
} from './call-service';
import {
  readCollected,
  readConcept,
  readPresale,
  readState,
  toDocument,
} from './collection-answers';
import type {
  AdvanceQuery,
  CollectionAnswer,
  ConceptAnswer,
  ConceptQuery,
  EquivalentDocument,
  EquivalentDocumentQuery,
  LiquidationQuery,
  PresaleAnswer,
  PreventaConceptoRequest,
  RecaudoConceptoRequest,
  TransactionState,
} from './collection-records';
import type { ServiceResult } from './request-types';

/*
 * Where money is collected is built in: no remote list can lead these calls elsewhere. Only the
 * HTTP status decides whether they succeed; what the answer's own codes mean is for the caller.
 */

const { PREPRODUCCION_URL_BRIMORA: GATEWAY, PREPRODUCCION_URL_LIFERAY: PORTAL } = EnvironmentConfig;

const JSON_TYPE = { 'Content-Type': constants.HEADER_CONTENT_TYPE_APPLICATION_JSON };
/** Headers that no remote list can change. */
const BUILT_IN_HEADERS = {
  none: JSON_TYPE,
  portal: JSON_TYPE,
  standard: {
    ...JSON_TYPE,
    tipoConsulta: constants.HEADER_TIPO_CONSULTA,
    idUsuario: constants.HEADER_ID_USUARIO,
    codigoSistema: constants.HEADER_CODIGO_SISTEMA,
  },
};

const whole = (result: ServiceResult) => result;

const to = (url: string, headers: keyof typeof BUILT_IN_HEADERS) => ({
  url,
  headers,
  extraHeaders: BUILT_IN_HEADERS[headers],
});

/** A service that is sent a request and answers what `read` takes from its result. */
const sending =
  <Request, Answer>(
    call: ServiceCall,
    failure: Parameters<typeof checkedService>[1],
    read: (result: ServiceResult, request: Request) => Answer,
  ) =>
  (request: Request, callback?: ServiceCallback): Promise<Answer> =>
    tellingOnce(callback, async () =>
      read(await checkedService({ ...call, method: 'POST', body: request }, failure), request),
    );

/** What a payment concept costs, or whether it is open. */
export const consultaConcepto = sending<ConceptQuery, ConceptAnswer>(
  to(GATEWAY + constants.CONCEPTO_CONSULTA, 'standard'),
  'Invalid status code',
  readConcept,
);

/** What a contract owes. For bills the same service wants a slash at the end, and two headers only. */
export const askForBills = sending<ConceptQuery, ConceptAnswer>(
  to(`${GATEWAY}${constants.CONCEPTO_CONSULTA}/`, 'none'),
  invalidStatus,
  readConcept,
);

/**
 * Charges a card, or begins a bank transfer. Without `isOrder`, which takes most refusals for a no: the
 * money may have moved all the same, so `pay` judges the answer itself.
 */
export const recaudoConcepto = sending<RecaudoConceptoRequest, CollectionAnswer>(
  { ...to(PORTAL + constants.CONCEPTO_RECAUDO_PORTAL, 'standard'), outlivesSession: true },
  'invalid status code',
  readCollected,
);

/** Registers what the member will pay in cash. */
export const recaudoPreventa = sending<PreventaConceptoRequest, PresaleAnswer>(
  { ...to(GATEWAY + constants.CONCEPTO_PREVENTA, 'none'), isOrder: true },
  invalidStatus,
  readPresale,
);

/** What paying several months ahead costs: `responseConsultaAnticipo`. */
export const consultaValorAnticipo = sending<AdvanceQuery, ServiceResult>(
  to(GATEWAY + constants.CONSULTA_VALOR_ANTICIPO, 'none'),
  'Invalid status code',
  whole,
);

/** The sum for so many months: `responseLiquidaAnticipo`. */
export const consultaValorALiquidar = sending<LiquidationQuery, ServiceResult>(
  to(GATEWAY + constants.CONSULTA_VALOR_A_LIQUIDAR, 'none'),
  ({ status }) => `invalid status code: ${status}`,
  whole,
);

export const respuestaTransacion = (
  transaction: AddressPart,
  callback?: ServiceCallback,
): Promise<TransactionState> =>
  tellingOnce(callback, async () =>
    readState(
      await checkedService(
        {
          ...to(PORTAL + constants.ESTADO_TRANSACCION_ID, 'portal'),
          tail: queryValue(transaction),
        },
        invalidStatus,
      ),
    ),
  );

/** The document of a payment; nothing when the list of its day doesn't hold it. */
export const respuestaDocEquivalente = (
  query: EquivalentDocumentQuery,
  callback?: ServiceCallback,
): Promise<EquivalentDocument | undefined> =>
  tellingOnce(callback, async () => {
    const day = pathValue(query.fecha.replaceAll('/', '-'));
    const answer = await readService(
      {
        ...to(`${GATEWAY}${constants.CONSULTA_DOC_EQUIVALENTE}codigocompania/`, 'none'),
        tail: [
          pathValue(query.codProducto),
          `codigoplan/${pathValue(query.codPlan)}`,
          `numerocontrato/${pathValue(query.numContrato)}`,
          `numerofamilia/${pathValue(query.numFamilia)}`,
          `fechainicio/${day}/fechafin/${day}`,
        ].join('/'),
        direct: true,
        timeout: null,
      },
      'Invalid status code response',
    );
    return readNeededList(readAt(answer, 'documentosEquivalentes'))
      .map(toDocument)
      .find((one) => one.numeroTransaccionReferencia === query.numDocEqui);
  });
