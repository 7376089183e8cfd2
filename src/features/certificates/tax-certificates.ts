import { EnvironmentConfig } from '@/core/environment';
import { getFullParams } from '@/services/address';
import { readService } from '@/services/call-service';
import { type PersonDocument, signedInDocument } from '@/session/signed-in-person';

const { PREPRODUCCION_URL_LIFERAY } = EnvironmentConfig;
const URL_SERVICE_CONTRATOS_CERTIFICADOS = 'document-rest/document/get-certificates-contracts/';
const URL_SERVICE_CERTIFICADOS_TRIBUTARIOS_PDF = 'document-rest/document/get-tax-certificate/';
const PARAMETROS_SOLICITAR_CONTRATOS_CERTIFICADOS = ['documentType', 'documentNumber', 'yearQuery'];

/** Older certificates lie in a system of their own, which knows them by their number alone. */
const isOldYear = (year: string) => Number(year) < 2017;

interface CertificateAnswer {
  cover: {
    product: { code: string | number };
    plan: { code: string; value: string };
    numContract: string;
    numSolicitudeContract: string;
    notGenerateCertificate: boolean;
  };
  holderFamily: { numberFamily: string };
  // Up to 2016.
  contrato?: string;
  descripcionProducto?: string;
  generacionCertificado?: string;
}

/** A contract that has a certificate in a year. */
export interface CertificateContractRow extends CertificateAnswer {
  planName?: string;
  numContrato?: string;
  rol: string;
  idCertificado: string;
  /** The back office writes this certificate by hand, for who asks for it. */
  hasException: boolean;
}

function certificateRow(answer: CertificateAnswer, year: string): CertificateContractRow {
  const { cover } = answer;
  const made = isOldYear(year)
    ? {
        planName: answer.descripcionProducto,
        numContrato: answer.contrato,
        hasException: answer.generacionCertificado !== 'Automatico',
      }
    : {
        planName: cover.plan.value,
        numContrato: cover.numContract,
        hasException: cover.notGenerateCertificate,
      };
  // An old row brings its own role and number.
  return { rol: 'Titular', idCertificado: cover.numSolicitudeContract, ...made, ...answer };
}

const PREPAID_PRODUCTS = ['10', '20'];

export async function consultarContratosCertificados(
  { tipoIdentificacion, numIdentificacion }: PersonDocument,
  year: string,
): Promise<CertificateContractRow[]> {
  const { data } = await readService({
    url: PREPRODUCCION_URL_LIFERAY + URL_SERVICE_CONTRATOS_CERTIFICADOS,
    tail: getFullParams(PARAMETROS_SOLICITAR_CONTRATOS_CERTIFICADOS, {
      documentType: tipoIdentificacion,
      documentNumber: numIdentificacion,
      yearQuery: year,
    }),
    headers: 'none',
  });
  const answers: unknown = data[0]?.CertificatesContracts;
  if (!Array.isArray(answers)) return [];
  return (answers as CertificateAnswer[])
    .filter(({ cover }) => PREPAID_PRODUCTS.includes(String(cover?.product?.code)))
    .map((answer) => certificateRow(answer, year));
}

async function certificateRequest(row: CertificateContractRow, year: string) {
  if (isOldYear(year)) return { diraCertificateId: row.idCertificado };
  const { tipoIdentificacion, numIdentificacion } = await signedInDocument();
  return {
    producto: row.cover.product.code,
    codigoPlan: row.cover.plan.code,
    numContrato: row.cover.numContract,
    nroFamilia: row.holderFamily.numberFamily,
    tipoIdentificacionTitularFamilia: tipoIdentificacion,
    numIdentificacionTitularFamilia: numIdentificacion,
    tipoCertificadoGenerar: '1',
    fechaInicio: '',
    fechaFin: '',
    anho: year,
    diraCertificateId: '',
  };
}

/** The PDF in Base64; nothing when the contract has no certificate for the year. */
export async function certicadosTributariosPDF(
  row: CertificateContractRow,
  year: string,
): Promise<string | undefined> {
  const { data } = await readService({
    url: PREPRODUCCION_URL_LIFERAY + URL_SERVICE_CERTIFICADOS_TRIBUTARIOS_PDF,
    method: 'POST',
    headers: 'none',
    body: await certificateRequest(row, year),
  });
  const { resultado, certificadoRetencion, certificadoIngRetencionPagos } = data[0];
  if (isOldYear(year)) {
    return String(resultado.codigoResultado) === '0' ? certificadoRetencion?.file : undefined;
  }
  const { errorDetalle, certificado } = certificadoIngRetencionPagos;
  return errorDetalle.errorCode === 'OK' ? certificado?.archivoPDF : undefined;
}
