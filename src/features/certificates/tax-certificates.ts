import { EnvironmentConfig } from '@/core/environment';
import { readAt, readList, readNumber, readRecord, readText } from '@/core/read';
import { type AddressPart, getFullParams } from '@/services/address';
import { readService } from '@/services/call-service';
import { type PersonDocument, signedInDocument } from '@/session/signed-in-person';

const { PREPRODUCCION_URL_LIFERAY, PREPRODUCCION_URL_BRIMORA } = EnvironmentConfig;
const URL_SERVICE_CONTRATOS_CERTIFICADOS = 'document-rest/document/get-certificates-contracts/';
const URL_SERVICE_CERTIFICADOS_TRIBUTARIOS_PDF = 'document-rest/document/get-tax-certificate/';
const URL_SERVICE_ARCHIVO_CONTRATO_DIRA = 'afiliado/mp/v1.0/certificadoRetencion/';
const URL_SERVICE_ARCHIVO_CONTRATO_BH = 'afiliado/mp/v1.0/certificados/';
const PARAMETROS_SOLICITAR_CONTRATOS_CERTIFICADOS = ['documentType', 'documentNumber', 'yearQuery'];

/** Older certificates lie in a system of their own, which knows them by their number alone. */
const isOldYear = (year: string) => Number(year) < 2017;

/** A contract with a certificate. Its `year` also tells which system knows the number `idCertificado`. */
export interface CertificateContractRow {
  year: string;
  idProduct: string;
  idPlan: string;
  planName: string;
  numContrato: string;
  famUsr: string;
  rol: string;
  idCertificado: string;
  /** The back office writes this certificate by hand, for who asks for it. */
  hasException: boolean;
}

function certificateRow(answer: Record<string, unknown>, year: string): CertificateContractRow {
  const cover = readRecord(answer.cover);
  const plan = readRecord(cover.plan);
  const made = isOldYear(year)
    ? {
        planName: readText(answer.descripcionProducto),
        numContrato: readText(answer.contrato),
        hasException: answer.generacionCertificado !== 'Automatico',
      }
    : {
        planName: readText(plan.value),
        numContrato: readText(cover.numContract),
        hasException: readText(cover.notGenerateCertificate) === 'true',
      };
  return {
    year,
    ...made,
    idProduct: readText(readRecord(cover.product).code),
    idPlan: readText(plan.code),
    famUsr: readText(readRecord(answer.holderFamily).numberFamily),
    // An old row brings its own role and number.
    rol: readText(answer.rol) || 'Titular',
    idCertificado: readText(answer.idCertificado) || readText(cover.numSolicitudeContract),
  };
}

const PREPAID_PRODUCTS = ['10', '20'];

export async function consultarContratosCertificados(
  { tipoIdentificacion, numIdentificacion }: PersonDocument,
  year: string,
): Promise<CertificateContractRow[]> {
  const answer = await readService({
    url: PREPRODUCCION_URL_LIFERAY + URL_SERVICE_CONTRATOS_CERTIFICADOS,
    tail: getFullParams(PARAMETROS_SOLICITAR_CONTRATOS_CERTIFICADOS, {
      documentType: tipoIdentificacion,
      documentNumber: numIdentificacion,
      yearQuery: year,
    }),
    headers: 'none',
  });
  return readList(readAt(answer, 'data', 0, 'CertificatesContracts'))
    .map((row) => certificateRow(row, year))
    .filter(({ idProduct }) => PREPAID_PRODUCTS.includes(idProduct));
}

async function certificateRequest(row: CertificateContractRow) {
  if (isOldYear(row.year)) return { diraCertificateId: row.idCertificado };
  const { tipoIdentificacion, numIdentificacion } = await signedInDocument();
  return {
    producto: row.idProduct,
    codigoPlan: row.idPlan,
    numContrato: row.numContrato,
    nroFamilia: row.famUsr,
    tipoIdentificacionTitularFamilia: tipoIdentificacion,
    numIdentificacionTitularFamilia: numIdentificacion,
    tipoCertificadoGenerar: '1',
    fechaInicio: '',
    fechaFin: '',
    anho: row.year,
    diraCertificateId: '',
  };
}

/** The PDF in Base64; empty when the contract has no certificate for the year. */
export async function certicadosTributariosPDF(row: CertificateContractRow): Promise<string> {
  const answer = await readService({
    url: PREPRODUCCION_URL_LIFERAY + URL_SERVICE_CERTIFICADOS_TRIBUTARIOS_PDF,
    method: 'POST',
    headers: 'none',
    body: await certificateRequest(row),
  });
  const [made] = readList(readAt(answer, 'data'));
  if (!made) throw new Error('El certificado no se puede leer');
  if (isOldYear(row.year)) {
    const isMade = readNumber(readAt(made, 'resultado', 'codigoResultado')) === 0;
    return isMade ? readText(readAt(made, 'certificadoRetencion', 'file')) : '';
  }
  const { errorDetalle, certificado } = readRecord(made.certificadoIngRetencionPagos);
  const isMade = readAt(errorDetalle, 'errorCode') === 'OK';
  return isMade ? readText(readAt(certificado, 'archivoPDF')) : '';
}

/** A certificate from the gateway: an old one by its number, a later one by what `body` tells of its contract. */
export async function requestCertificateFile(
  body: Record<string, AddressPart>,
  year: string,
): Promise<unknown> {
  const isOld = isOldYear(year);
  return readService({
    url:
      PREPRODUCCION_URL_BRIMORA +
      (isOld ? URL_SERVICE_ARCHIVO_CONTRATO_DIRA : URL_SERVICE_ARCHIVO_CONTRATO_BH),
    tail: isOld ? getFullParams(['idCertificado'], body) : undefined,
    method: isOld ? 'GET' : 'POST',
    headers: 'personChange',
    extraHeaders: { tipoConsulta: isOld ? 1 : 2, idUsuario: 'usuarioPortal' },
    body,
  });
}

const LETTERS: Record<string, string | undefined> = {
  CC: 'C',
  CE: 'E',
  CD: 'D',
  PA: 'P',
  PE: 'PE',
  NI: 'N',
  PD: 'PO',
};

/** How the back office writes the kind of a document; empty for those that it doesn't know. */
export const getHomologateIdentificationType = (type: string) => LETTERS[type] ?? '';
