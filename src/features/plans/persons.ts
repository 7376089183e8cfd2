import { EnvironmentConfig } from '@/core/environment';
import { type Fields, readAt, readList, readTexts } from '@/core/read';
import { type AddressPart, getFullParams } from '@/services/address';
import {
  RefusedCall,
  readService,
  type ServiceCallback,
  tellingOnce,
} from '@/services/call-service';

const PERSONS = `${EnvironmentConfig.PRODUCCION_URL_BRIMORA}/ulvex/api/afiliados/v1.0.0/personas/`;
const PERSON_FIELDS =
  'tipoidentificacion,numidentificacion,primernombre,segundonombre,primerapellido,segundoapellido,fechanacimiento,codlegalsucursal,nombresucursal,tipoempresa';

const BENEFICIARIES = `${EnvironmentConfig.PRODUCCION_URL_BRIMORA}/ulvex/api/afiliados/mp/contratos/v1.0.0/beneficiarios/`;
const BENEFICIARY_FIELDS =
  'producto,codigoplan,numcontrato,numerofamilia,tipoidentificacionbeneficiario,numidentificacionbeneficiario,numusuario,fechaconsultaprestacionservicio';

/** These services want no slash at the end. */
const lookUp = (url: string, fields: string, values: Record<string, AddressPart>) => ({
  url,
  tail: getFullParams(fields, values).slice(0, -1),
  extraHeaders: { Accept: 'application/json' },
});

/** A refusal is answered with an error, not thrown; the callback gets null for it. */
export async function consultarPersona(
  { tipoId, id }: { tipoId: AddressPart; id: AddressPart },
  callback?: ServiceCallback,
): Promise<{ persona: Fields[] } | Error> {
  const values = { tipoidentificacion: tipoId, numidentificacion: id };
  const ask = async () => {
    const answer = await readService(lookUp(PERSONS, PERSON_FIELDS, values), 'Invalide Response');
    return { persona: readList(readAt(answer, 'persona')) };
  };
  const isRefusal = (error: unknown) => error instanceof RefusedCall;
  try {
    return await tellingOnce(callback, ask, (error) => (isRefusal(error) ? null : error));
  } catch (error) {
    if (isRefusal(error)) return error as Error;
    throw error;
  }
}

interface CoveringContract {
  informacionBasicaContrato: { nombreProducto: string; nombrePlan: string };
}

const readContract = (contract: Record<string, unknown>): CoveringContract => ({
  informacionBasicaContrato: readTexts(
    contract.informacionBasicaContrato,
    'nombreProducto',
    'nombrePlan',
  ),
});

/** The contracts that cover a person. */
export const consultarBeneficiario = (
  { tipoId, numId }: { tipoId: AddressPart; numId: AddressPart },
  callback?: ServiceCallback,
): Promise<{ contrato: CoveringContract[] }> =>
  tellingOnce(callback, async () => {
    const answer = await readService(
      lookUp(BENEFICIARIES, BENEFICIARY_FIELDS, {
        tipoidentificacionbeneficiario: tipoId,
        numidentificacionbeneficiario: numId,
      }),
    );
    return { contrato: readList(readAt(answer, 'contrato')).map(readContract) };
  });
