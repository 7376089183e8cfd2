import { readList, readRecord, readTexts } from '@/core/read';

/*
 * What a login leaves on the phone, read once before it is stored. Identifiers, codes and names are
 * texts then, empty where the company doesn't tell them. All other fields are kept as they came, even
 * those that aren't named here: pages read them, some are compared as booleans, and a missing date means
 * something else than a null one.
 */

export interface ContractBeneficiary {
  tipoidentificacionbeneficiario: string;
  numidentificacionbeneficiario: string;
  nombreBeneficiario: string;
  numUsuario: string;
  /** "TITULAR" or "BENEFICIARIO". */
  tipoUsuario: string;
  codigoTipoUsuario: string;
  parentesco: string;
  estadoBeneficiarioContrato: 'ACTIVO' | 'RETIRADO' | 'CANCELADO';
  fechaInicioVigencia: string;
  fechaFinVigencia: string;
}

/** The pair `numContrato`, `famUsr` identifies a contract, never the number alone. */
export interface ContractRecord {
  numContrato: string;
  famUsr: string;
  numUsuario: string;
  idPlan: string;
  namePlan: string;
  namePlanOnly: string;
  idProduct: string;
  nameProduct: string;
  idRol: string;
  nameRol: string;
  codTipoContrato: string;
  tipoContrato: string;
  idStateContract: string;
  nameStateContract: string;
  fechaInicioVigencia?: string | null;
  fechaFinVigencia?: string | null;
  exclusionCause?: string;
  suspendedForNonPayment?: boolean;
  specialAgreement?: boolean;
  emancipado?: boolean;
  isHolder?: boolean;
  menu: Record<string, string>;
  idCiudadContrato?: string;
  nameCiudadContrato?: string;
  idCiudadTitularFamilia?: string;
  idFrequencyPayment?: string;
  email?: string;
  informacionCorrespondencia?: {
    direccionContrato?: string;
    numeroCelularContrato?: string;
    mailContrato?: string;
  };
  informacionBeneficiarios?: ContractBeneficiary[];
}

export interface ContactRecord {
  codTipoDireccion: string;
  localidad?: string;
  telefono?: { numero: string }[];
  direccionCompleta?: string;
  descCiudadDir?: string;
  descDeptoDir?: string;
  codCiudadDir?: string;
  codDeptoDir?: string;
}

export interface PersonaRecord {
  datosBasicosGenericos: {
    tipoIdentificacion: string;
    numIdentificacion: string;
    nombreCompleto: string;
    mail?: string;
    desTipoIdentificacion?: string;
  };
  personaNatural: {
    datosBasicos: {
      primerNombre: string;
      segundoNombre?: string;
      primerApellido: string;
      segundoApellido?: string;
      celular?: string;
      genero?: string;
      indicadorUsuarioCompartido?: boolean;
      indicadorExtranjero?: string;
      codGrupoPoblacional?: string;
      codGradoEscolaridad?: string;
      codProfesion?: string;
      codEstrato?: string;
    };
    datosContacto: ContactRecord[];
  };
  age?: number;
}

export const isSameContract = (
  a: Pick<ContractRecord, 'numContrato' | 'famUsr'>,
  b: Pick<ContractRecord, 'numContrato' | 'famUsr'>,
) => a.numContrato === b.numContrato && a.famUsr === b.famUsr;

const CONTRACT_TEXTS = [
  'numContrato',
  'famUsr',
  'numUsuario',
  'idPlan',
  'namePlan',
  'namePlanOnly',
  'idProduct',
  'nameProduct',
  'idRol',
  'nameRol',
  'codTipoContrato',
  'tipoContrato',
  'idStateContract',
  'nameStateContract',
] as const satisfies (keyof ContractRecord)[];

const readBeneficiary = (sent: ContractBeneficiary): ContractBeneficiary => ({
  ...sent,
  ...readTexts(
    sent,
    'tipoidentificacionbeneficiario',
    'numidentificacionbeneficiario',
    'nombreBeneficiario',
    'numUsuario',
    'tipoUsuario',
    'codigoTipoUsuario',
    'parentesco',
  ),
});

/** Leaves out people without a document number: nobody can tell who they are. */
const readBeneficiaries = (sent: unknown) =>
  readList<ContractBeneficiary>(sent)
    .map(readBeneficiary)
    .filter(({ numidentificacionbeneficiario }) => numidentificacionbeneficiario !== '');

export const readContract = (sent: ContractRecord): ContractRecord => ({
  ...sent,
  ...readTexts(sent, ...CONTRACT_TEXTS),
  informacionBeneficiarios: sent.informacionBeneficiarios
    ? readBeneficiaries(sent.informacionBeneficiarios)
    : undefined,
});

const DOCUMENT_TEXTS = [
  'tipoIdentificacion',
  'numIdentificacion',
  'nombreCompleto',
  'desTipoIdentificacion',
] as const;

const NAMES = ['primerNombre', 'segundoNombre', 'primerApellido', 'segundoApellido'] as const;

const readContact = (sent: ContactRecord): ContactRecord => ({
  ...sent,
  ...readTexts(sent, 'codTipoDireccion'),
  telefono: readList(sent.telefono),
});

export function readPersona(sent: PersonaRecord): PersonaRecord {
  const { datosBasicosGenericos: document } = sent;
  const known = readRecord<PersonaRecord['personaNatural']>(sent.personaNatural);
  return {
    ...sent,
    datosBasicosGenericos: { ...document, ...readTexts(document, ...DOCUMENT_TEXTS) },
    personaNatural: {
      ...known,
      datosBasicos: { ...known.datosBasicos, ...readTexts(known.datosBasicos, ...NAMES) },
      datosContacto: readList<ContactRecord>(known.datosContacto).map(readContact),
    },
  };
}
