import type { CoverPerson } from '@/session/cover-person';

/** What the change of a person's basic data is filed with. */
export interface DataChanges {
  /** "CODE@old@new | CODE@old@new" */
  listaCambios: string;
  /** "0.pdf@1.jpg" */
  listaArchivos: string;
}

export interface ContactUpdateValues {
  telefono_cont: string;
  celular_cont: string;
  correo_cont: string;
  direccion_cont: string;
  municipio_cont: string;
  departamento_cont: string;
  cod_ciu: string;
  cod_dep: string;
  codTipoDireccion: string;
  localidad?: string;
  indicadorExtranjero?: string;
  codGrupoPoblacional?: string;
  codGradoEscolaridad?: string;
  codProfesion?: string;
  codEstrato?: string;
}

function names({ name: { name } }: CoverPerson) {
  return {
    primerNombre: name.firstName,
    segundoNombre: name.secondName,
    primerApellido: name.firstFamily,
    segundoApellido: name.secondFamily,
  };
}

function document({ identifier: [type, number] }: CoverPerson) {
  return { tipoIdentificacion: type.value, numIdentificacion: number.value };
}

export const novedadRequest = (person: CoverPerson, changes: DataChanges) => ({
  datosGenerales: {
    persCodigo: person.id,
    ...document(person),
    ...names(person),
    tipoNovedad: '5',
    funcionarioRegistra: 'UAPP',
    oficinaRegistra: 'APP',
    regional: 'BOGOTA',
    compania: 'COMPARTIDO',
    reimpCarne: 'S',
    listaCambios: changes.listaCambios,
    listaDocumentos: changes.listaArchivos,
  },
});

/** What nobody knows is null: an empty text would take the place of what the back office has. */
export function personUpdateRequest(person: CoverPerson, values: ContactUpdateValues) {
  const address = person.address?.[0];
  if (!address) throw new Error('La persona no tiene una dirección');
  const { secondName } = person.name.name;
  const datosBasicos = {
    indicadorExtranjero: values.indicadorExtranjero ?? null,
    codGrupoPoblacional: values.codGrupoPoblacional ?? null,
    estadoCivil: person.maritalStatus.display,
    codCiudadNac: address.city.code,
    codGradoEscolaridad: values.codGradoEscolaridad ?? null,
    fechaNacimiento: person.birthDate,
    ...names(person),
    // Some records hold the word "undefined" where a second name is missing.
    segundoNombre: secondName === 'undefined' ? null : secondName,
    genero: person.gender,
    codEstadoPersona: person.maritalStatus.code,
    codProfesion: values.codProfesion ?? null,
    codDeptoNac: address.state.code,
    codEstrato: values.codEstrato ?? null,
    celular: values.celular_cont,
  };
  const contact = {
    codigo: address.code,
    descPais: address.country.name,
    direccionCompleta: values.direccion_cont,
    localidad: values.localidad ?? null,
    descDeptoDir: values.departamento_cont,
    descCiudadDir: values.municipio_cont,
    tipoDireccion: address.use,
    codPais: address.country.code,
    telefono: { codigo: '', telefono: values.telefono_cont || 0, codArea: '' },
    codTipoDireccion: values.codTipoDireccion,
    codDeptoDir: values.cod_dep,
    codCiudadDir: values.cod_ciu,
  };
  return {
    persona: [
      {
        datosBasicosGenericos: {
          codigo: person.id,
          ...document(person),
          codactividadEconomica: '',
          mail: values.correo_cont,
        },
        personaNatural: { datosBasicos, datosDeContacto: [contact] },
      },
    ],
  };
}
