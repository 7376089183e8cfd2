/** What a login leaves on the phone. Fields beside these are stored and pass through as they come. */

export interface ContractBeneficiary {
  tipoidentificacionbeneficiario: string;
  numidentificacionbeneficiario: string;
  nombreBeneficiario: string;
  numUsuario: string;
  tipoUsuario: 'TITULAR' | 'BENEFICIARIO';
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
  age: number;
}

export const isSameContract = (
  a: Pick<ContractRecord, 'numContrato' | 'famUsr'>,
  b: Pick<ContractRecord, 'numContrato' | 'famUsr'>,
) => a.numContrato === b.numContrato && a.famUsr === b.famUsr;
