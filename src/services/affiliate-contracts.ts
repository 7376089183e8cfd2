import { EnvironmentConfig } from '@/core/environment';
import { type AddressPart, getFullParams } from './address';
import { readService } from './call-service';
import { obtenerIp } from './ip-address';

const CONTRACTS = `${EnvironmentConfig.PRODUCCION_URL_BRIMORA}/ulvex/api/afiliado/mp/v1.0/contratos/`;
const FILTERS =
  'producto,codigoplan,numcontrato,numerofamilia,tipoidentificacioncontratantetitfamilia,numidentificacioncontratantetitfamilia,codestadocontrato';

/** The family's holder, and where the company writes to him. */
interface TitularFamilia {
  numeroCelularTitularFamilia?: string | number;
  numeroTelefonoTitularFamilia?: string | number;
  mailTitularFamilia?: string;
  direccionCorrespondenciaFamilia: {
    descDeptoDir?: string;
    codDeptoDir?: string;
    descCiudadDir?: string;
    codCiudadDir?: string;
    direccionCompleta?: string;
  };
}

/** How often a contract is paid: a code, and its name ("MENSUAL", "ANUAL"). */
export interface InformacionPago {
  codigoFrecuenciaPago: string;
  frecuenciaPago: string;
}

export interface AffiliateContract {
  caratula: { numContrato: string; informacionPago?: InformacionPago };
  titularFamilia?: TitularFamilia;
}

/** The contracts that a person holds, with what the company keeps about their payment and letters. */
export async function consultarContratosMP(holder: {
  tipoidentificacioncontratantetitfamilia: AddressPart;
  numidentificacioncontratantetitfamilia: AddressPart;
}): Promise<{ contratos?: AffiliateContract[] }> {
  // The service knows the phone by its present address.
  await obtenerIp();
  return readService(
    {
      url: CONTRACTS,
      tail: getFullParams(FILTERS, holder).slice(0, -1),
    },
    ({ status }) => `status code incorrect: ${status}`,
  );
}
