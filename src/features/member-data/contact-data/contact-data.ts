import { getDeptosAndCities } from '@/services/places';
import {
  type CoverPerson,
  getDataFilterContact,
  getDataPersonCoverage,
} from '@/session/cover-person';
import { storedPerson } from '@/session/signed-in-person';
import type { ContactUpdateValues } from '../person-changes';

/** What the member can change, under the names that it is sent by. */
export type ContactFields = Pick<
  ContactUpdateValues,
  | 'celular_cont'
  | 'telefono_cont'
  | 'correo_cont'
  | 'direccion_cont'
  | 'departamento_cont'
  | 'cod_dep'
  | 'municipio_cont'
  | 'cod_ciu'
>;

export interface ContactData {
  person: CoverPerson;
  fields: ContactFields;
  /** Which places he may choose from. */
  places: 'coverage' | 'default';
}

export async function readContactData(): Promise<ContactData> {
  const [person, persona] = await Promise.all([getDataPersonCoverage(), storedPerson()]);
  const home = person?.address?.[0];
  if (!person || !home) throw new Error('No se encontraron los datos de contacto');
  const { celular, telefonos, correo } = await getDataFilterContact(person.telecom);
  const isShared = persona?.personaNatural.datosBasicos.indicadorUsuarioCompartido === true;
  const places = isShared ? 'coverage' : 'default';
  // The lists of places are long, so they load while the member reads.
  getDeptosAndCities(places).catch(() => {});
  return {
    person,
    places,
    fields: {
      celular_cont: celular?.value ?? '',
      telefono_cont: telefonos[0]?.value ?? '',
      correo_cont: correo?.value ?? '',
      direccion_cont: home.text ?? '',
      departamento_cont: home.state.name ?? '',
      cod_dep: home.state.code ?? '',
      municipio_cont: home.city.name ?? '',
      cod_ciu: home.city.code ?? '',
    },
  };
}
