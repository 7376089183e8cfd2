/*
 * Makes certificates as PDFs built on the spot, and plays the travel insurer. The tax certificates
 * begin with a list of the member's contracts, whose shape depends on the year; a second call then
 * asks for one paper. The insurer's two routes are open and check the authorization header
 * themselves. They share the insured record, so GetActivationState finds a voucher only after
 * ActivateBeneficiary has succeeded for that number.
 */
import type { Contract, Person } from '../members';
import { pdf } from '../pdf';
import { planName, productName } from '../records';
import { CREDENTIALS } from '../remote-lists/parameters';
import { API, answer, get, ok, PORTAL, post } from '../router';
import { kept } from '../state';

const DOCUMENTS = `${PORTAL}document-rest/document/` as const;
/** Certificates up to this year come from an older system. */
const OLD_SYSTEM = 2016;
/**
 * This member gets an empty list, whatever contracts he has.
 */
const EMPTY_LISTS = '10100020';
/** The back office writes the certificate of this contract by hand. */
const BY_HAND = '200300';

/**
 * Contract 200300 gets the request number 4200300, and as the one written by hand it is also
 * marked as not to be generated.
 */
const certificateRow = (contract: Contract) => ({
  cover: {
    product: { code: contract.product },
    plan: { code: contract.plan, value: planName(contract) },
    numContract: contract.number,
    numSolicitudeContract: `4${contract.number}`,
    notGenerateCertificate: contract.number === BY_HAND,
  },
  holderFamily: { numberFamily: contract.family },
});

/**
 * Adds flat fields to the newer shape, so a reader of either finds its own.
 */
const oldRow = (contract: Contract) => ({
  ...certificateRow(contract),
  contrato: contract.number,
  descripcionProducto: productName(contract),
  rol: 'TITULAR',
  idCertificado: `4${contract.number}`,
  generacionCertificado: contract.number === BY_HAND ? 'Manual' : 'Automatico',
});

/**
 * Leaves out contracts where the person's role is '3' and the unlisted ones. No member gives an
 * empty list, not an error.
 */
const paidBy = (person?: Person) =>
  person?.number === EMPTY_LISTS
    ? []
    : (person?.contracts.filter(({ role, unlisted }) => role !== '3' && !unlisted) ?? []);

const taxCertificates = [
  get(
    `${DOCUMENTS}get-certificates-contracts/documentType/:type/documentNumber/:number/yearQuery/:year`,
    ({ params, member }) => {
      // The limit itself belongs to the old system: 2016 gives oldRow, 2017 certificateRow.
      const row = Number(params.year) <= OLD_SYSTEM ? oldRow : certificateRow;
      return ok([{ CertificatesContracts: paidBy(member).map(row) }]);
    },
  ),
  post(`${DOCUMENTS}get-tax-certificate`, ({ payload }) => {
    // One address serves two papers: without a contract number it is the withholding certificate,
    // found by its id, else the one for a contract and a year.
    if (!payload.numContrato) {
      const file = pdf('Certificado de retención', `No. ${payload.diraCertificateId}`);
      return ok([{ resultado: { codigoResultado: 0 }, certificadoRetencion: { file } }]);
    }
    const archivoPDF = pdf(
      'Certificado de ingresos y retenciones',
      `Contrato ${payload.numContrato}, año ${payload.anho}`,
    );
    const certificadoIngRetencionPagos = {
      errorDetalle: { errorCode: 'OK' },
      certificado: { archivoPDF },
    };
    return ok([{ certificadoIngRetencionPagos }]);
  }),
  post(`${PORTAL}novelty-rest/novelty/ulvex-connector-novelty`, ({ payload }) =>
    ok([{ noveltyId: `88${payload.contractNum}` }]),
  ),
];

/** Who has activated the insurance, with the day on which his journey begins. */
const insured = kept<Record<string, string>>(() => ({}));
const ACTIVATED = 'Ya existe una orden con estos datos y con los mismos beneficiarios';

/**
 * HTTP status stays 200 even for a refusal; the caller has to read api_status.
 */
const insurer = (api_status: number, api_data: object) => answer({ api_status, api_data });
const trusted = (headers: Record<string, string>) =>
  headers.authorization === CREDENTIALS.SEGURO_VIAJE_TOKEN_ZURICH;

const travelInsurance = [
  post(`${DOCUMENTS}get-certificate-travel`, ({ payload }) => {
    const title =
      payload.language === 'english'
        ? 'Travel insurance certificate'
        : 'Certificado de seguro de viaje';
    const contenido = pdf(title, `${payload.typeDocument} ${payload.numDocument}`);
    return ok([{ respBody: { contenido } }]);
  }),
  post(`${DOCUMENTS}save-certificate-attempts`, () => ok([{}])),
  post(
    '/QA/WebApi/ActivateBeneficiary',
    ({ payload, headers }) => {
      // Made a string because it is the key in insured, so 123 and '123' are one person.
      const number = String(payload.numeroIdentificacion);
      const start = String(payload.fechaInicioViaje);
      if (!trusted(headers)) return insurer(401, { error: 'Credenciales inválidas' });
      // Only the same person with the same first day is a duplicate. Another day is accepted and
      // replaces the earlier one.
      if (insured.current[number] === start) return insurer(500, { error: ACTIVATED });
      insured.current[number] = start;
      return insurer(200, { paisesOfac: 'Siria, Cuba y Venezuela' });
    },
    'open',
  ),
  post(
    '/QA/WebApi/GetActivationState',
    ({ payload, headers }) => {
      const number = String(payload.numeroIdentificacion);
      // A wrong credential and a missing activation both give 404. After an activation, number 123
      // gets the voucher ZV123.
      return trusted(headers) && insured.current[number]
        ? insurer(200, { voucher: `ZV${number}` })
        : insurer(404, { error: 'No existe una orden' });
    },
    'open',
  ),
];

/** Papers that no screen asks for yet. */
const otherPapers = [
  get(
    `${DOCUMENTS}get-laboratory-result-pdf/orden/:order/modulo/:part/usuario/consu`,
    ({ params }) =>
      ok([{ laboratoryResultDocument: pdf(`Resultado de la orden ${params.order}`) }]),
  ),
  post(`${PORTAL}medical-orders-eps-rest/medical-orders/generate-pdf`, () =>
    ok([{ medicalOrderPdf: pdf('Orden médica') }]),
  ),
  get(
    `${API}afiliado/mp/v1.0.0/factura/producto/:product/codigoplan/:plan/numcontrato/:contract/numfactura/:invoice/fechainiperiodofactura/:from/fechafinperiodofactura/:to`,
    ({ params }) =>
      answer({ factura: { archivo: pdf(`Factura del contrato ${params.contract}`) } }),
  ),
  post(`${API}resultadoslaboratorio/v1.0.0/resultadoslaboratorio`, () => answer({ Ordenes: [] })),
  post(`${API}transversales/v1.0.0/notificacionelectronica`, () => answer({ codigoRespuesta: 0 })),
];

export const certificates = [...taxCertificates, ...travelInsurance, ...otherPapers];
