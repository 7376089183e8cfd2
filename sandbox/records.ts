// The members as the back end's own records, in the shapes that its services answer.
import { birthDate, day } from './clock';
import { documentType } from './document-types';
import { type Contract, familyOf, type Person } from './members';
import { findTown } from './towns';

const PRODUCTS = { 10: 'BRIMORA', 20: 'OVELIA' };

export const PLANS: Record<string, string> = {
  10: 'ESENCIAL',
  20: 'PLENO',
  30: 'INTEGRAL',
  32: 'VIAJERO',
  55: 'CONVENIO',
};

const ROLES = {
  1: 'Titular',
  2: 'Titular',
  3: 'Beneficiario',
  4: 'Titular Sin Beneficios',
  5: 'Contratante',
};

const STATES = { HABILITADO: '1', SUSPENDIDO: '2', CANCELADO: '3', RETIRADO: '4' };
const KINDS = { FAMILIAR: '1', CORTESIA: '2', COLECTIVO: '3' };

const MENU = [
  'misDatos',
  'misSeguros',
  'miPlan',
  'micarne',
  'citasMedicas',
  'pagos',
  'pagoCarnet',
  'pagoContratoNuevo',
  'vales',
  'directorioMedico',
];

/** Midnight of a day counted from today, without offset. */
const midnight = (offset: number) => `${day(offset)}T00:00:00`;

const fullName = ({ names }: Person) => names.filter(Boolean).join(' ');

/** "MORALES_PENA,ELENA_SOFIA" */
const officeName = ({ names: [first, second, family, secondFamily] }: Person) =>
  `${family}_${secondFamily},${first}_${second}`
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toUpperCase();

export const planName = ({ plan }: Contract) => PLANS[plan];
export const productName = ({ product }: Contract) => PRODUCTS[product];

/** Who signs in, as the login answers it. */
export const persona = (person: Person) => ({
  datosBasicosGenericos: {
    tipoIdentificacion: person.type,
    numIdentificacion: person.number,
    nombreCompleto: fullName(person),
    mail: person.mail,
    desTipoIdentificacion: documentType(person.type)?.label,
  },
  personaNatural: {
    datosBasicos: {
      primerNombre: person.names[0],
      segundoNombre: person.names[1],
      primerApellido: person.names[2],
      segundoApellido: person.names[3],
      celular: person.mobile,
      genero: person.gender,
      fechaNacimiento: `${birthDate(person.age, person.birthday)}T00:00:00`,
      indicadorUsuarioCompartido: false,
      indicadorExtranjero: 'N',
      codGrupoPoblacional: '1',
      codGradoEscolaridad: '5',
      codProfesion: '10',
      codEstrato: '4',
    },
    datosContacto: [
      {
        codTipoDireccion: '1',
        localidad: '',
        telefono: person.landlines.map(({ value }) => ({ numero: value })),
        direccionCompleta: person.address.text,
        descCiudadDir: findTown(person.address.town)?.name,
        descDeptoDir: findTown(person.address.town)?.department,
        codCiudadDir: person.address.town,
        codDeptoDir: person.address.town.slice(0, 2),
      },
    ],
  },
  age: person.age,
});

/** A contract as the member sees it. */
export function contractRecord(contract: Contract, member: Person) {
  const family = familyOf(contract, member);
  const self = family.findIndex(({ person }) => person === member);
  const town = { idCiudadContrato: '11001', nameCiudadContrato: 'BOGOTA D.C.' };
  return {
    numContrato: contract.number,
    famUsr: contract.family,
    numUsuario: family[self]?.user ?? '1',
    idPlan: contract.plan,
    namePlan: `${productName(contract)} ${planName(contract)}`,
    namePlanOnly: planName(contract),
    idProduct: contract.product,
    nameProduct: productName(contract),
    idRol: contract.role,
    nameRol: contract.roleName ?? ROLES[contract.role],
    codTipoContrato: KINDS[contract.kind],
    tipoContrato: contract.kind,
    idStateContract: STATES[contract.state],
    nameStateContract: contract.state,
    fechaInicioVigencia: midnight(contract.from),
    fechaFinVigencia: midnight(contract.to ?? 0),
    exclusionCause: contract.exclusionCause,
    suspendedForNonPayment: contract.arrears,
    specialAgreement: contract.courtesy,
    emancipado: family[self]?.emancipated ?? false,
    isHolder: self === 0,
    menu: Object.fromEntries(MENU.map((key) => [key, contract.closed.includes(key) ? '0' : '1'])),
    ...town,
    idCiudadTitularFamilia: town.idCiudadContrato,
    idFrequencyPayment: contract.frequency,
    email: member.mail,
    informacionCorrespondencia: {
      direccionContrato: member.address.text,
      numeroCelularContrato: member.mobile,
      mailContrato: member.mail,
    },
    informacionBeneficiarios: family.map(({ person, user, kinship, state, to }, index) => ({
      tipoidentificacionbeneficiario: person.type,
      numidentificacionbeneficiario: person.number,
      nombreBeneficiario: officeName(person),
      numUsuario: user,
      tipoUsuario: index === 0 ? 'TITULAR' : 'BENEFICIARIO',
      codigoTipoUsuario: index === 0 ? '2' : '1',
      parentesco: kinship,
      estadoBeneficiarioContrato: state,
      fechaInicioVigencia: midnight(contract.from),
      fechaFinVigencia: midnight(to ?? 0),
    })),
  };
}
