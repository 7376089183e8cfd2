import { EnvironmentConfig } from '@/core/environment';
import { type Fields, readAt, readList, readRecord, readTexts } from '@/core/read';
import { type AddressPart, getFullParams } from './address';
import { readService } from './call-service';
import { obtenerIp } from './ip-address';

const CONTRACTS = `${EnvironmentConfig.PRODUCCION_URL_BRIMORA}/ulvex/api/afiliado/mp/v1.0/contratos/`;
const FILTERS =
  'producto,codigoplan,numcontrato,numerofamilia,tipoidentificacioncontratantetitfamilia,numidentificacioncontratantetitfamilia,codestadocontrato';

/** How often a contract is paid: a code, and its name ("MENSUAL", "ANUAL"). */
const toTerms = (sent: unknown) => readTexts(sent, 'codigoFrecuenciaPago', 'frecuenciaPago');

export type InformacionPago = ReturnType<typeof toTerms>;

function toContract({ caratula, titularFamilia }: Fields) {
  const terms = toTerms(readAt(caratula, 'informacionPago'));
  return {
    caratula: {
      ...readTexts(caratula, 'numContrato'),
      informacionPago: terms.codigoFrecuenciaPago ? terms : undefined,
    },
    /** The family's holder, and where the company writes to him. */
    titularFamilia: readRecord(titularFamilia),
  };
}

/** The contracts that a person holds, with what the company keeps about their payment and letters. */
export async function consultarContratosMP(holder: {
  tipoidentificacioncontratantetitfamilia: AddressPart;
  numidentificacioncontratantetitfamilia: AddressPart;
}) {
  // The service knows the phone by its present address.
  await obtenerIp();
  const answer = await readService(
    {
      url: CONTRACTS,
      tail: getFullParams(FILTERS, holder).slice(0, -1),
    },
    ({ status }) => `status code incorrect: ${status}`,
  );
  return { contratos: readList(readAt(answer, 'contratos')).map(toContract) };
}
