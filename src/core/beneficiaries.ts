import { pictureAddress } from './base64';

const KINSHIP: Record<string, string> = {
  CO: 'CONYUGE',
  HI: 'HIJO(A)',
  T: 'TITULAR',
  M: 'PADRES',
  CP: 'COMPAÑERO(A) PERMANENTE',
  OT: 'OTROS',
  SC: 'SEGUNDO GRADO DE CONSANGUINIDAD',
  TC: 'TERCER GRADO DE CONSANGUINIDAD',
  MS: 'MENOR DE 12 AÑOS SIN CONSANGUINIDAD',
  PC: 'SUEGRO(A)',
  NI: 'NIETO',
  HD: 'HIJO(A) CON INCAPACIDAD PERMANENTE',
  HC: 'HIJO(A) DEL CONYUGE O COMPAÑERO PERMANENTE',
  HH: 'HIJO(A) FALLO DEL COT HASTA TERCER GRADO DE CONS',
  MC: 'HIJO(A) CUSTODIA LEGAL POR EL COTIZANTE',
  SA: 'SEGUNDO DE AFINIDAD',
  CC: 'CUARTO GRADO DE CONSAGUINIDAD',
  C: 'CABEZA',
};

export function GetKinship(code?: string | null): string {
  return KINSHIP[code ?? ''] ?? 'BENEFICIARIO';
}

/** A person's name as the back office writes it, else his document number. */
export const nameOfBeneficiary = (person: {
  nombreBeneficiario: string;
  numidentificacionbeneficiario: string;
}) => person.nombreBeneficiario || `Documento ${person.numidentificacionbeneficiario}`;

export interface IdentifiedBeneficiary {
  tipoidentificacionbeneficiario: string;
  numidentificacionbeneficiario: string;
}

interface Portrait {
  documentNumber: string;
  /** Base64, without the beginning of a data address. */
  urlPhoto: string;
}

export function MapearIdentificacionUsuarios(beneficiaries: readonly IdentifiedBeneficiary[]) {
  return beneficiaries.map((person) => ({
    documentType: person.tipoidentificacionbeneficiario,
    documentNumber: person.numidentificacionbeneficiario,
  }));
}

export function AsignarBase64<
  T extends Pick<IdentifiedBeneficiary, 'numidentificacionbeneficiario'>,
>(portraits: readonly Portrait[], beneficiaries: readonly T[]): Array<T & { urlPhoto?: string }> {
  return beneficiaries.map((person) => {
    const portrait = portraits.find(
      ({ documentNumber }) => documentNumber === person.numidentificacionbeneficiario,
    );
    return portrait ? { ...person, urlPhoto: pictureAddress('png', portrait.urlPhoto) } : person;
  });
}
