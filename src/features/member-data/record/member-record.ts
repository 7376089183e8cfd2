import { GetKinship } from '@/core/beneficiaries';
import { readBirthDate } from '@/core/dates';
import { GlobalData } from '@/core/global-data';
import { cambiar_letra, convertFirstUpperAndLowerCase } from '@/core/names';
import { readText } from '@/core/read';
import { getMultipleValuesInAsyncStorage } from '@/core/stored-values';
import {
  type CoverPerson,
  getDataFilterContact,
  getDataPersonCoverage,
  namesOf,
} from '@/session/cover-person';
import { ObserverContracts } from '@/session/observer-contracts';
import { signedInDocument } from '@/session/signed-in-person';
import type { DataRow } from './data-card';

const GENDERS: Partial<Record<string, string>> = { M: 'Masculino', F: 'Femenino' };

/** The member's place in the family of his first contract, whichever contract is selected. */
async function readKinship(): Promise<string | undefined> {
  const { numIdentificacion } = await signedInDocument();
  const member = ObserverContracts.contracts[0]?.informacionBeneficiarios?.find(
    (person) => person.numidentificacionbeneficiario === String(numIdentificacion),
  );
  return member && GetKinship(member.parentesco);
}

async function readDocumentLabel(): Promise<string> {
  const { KEY_LABEL_TYPE_DOCUMENT, KEY_LABEL_TYPE_DOCUMENT_COVERAGE } = GlobalData.StringConstants;
  const keys = [KEY_LABEL_TYPE_DOCUMENT, KEY_LABEL_TYPE_DOCUMENT_COVERAGE];
  const stored = await getMultipleValuesInAsyncStorage(keys);
  return String(keys.map((key) => stored[key]).find(Boolean) ?? '');
}

function fullName(person: CoverPerson): string {
  const { firstName, secondName, firstFamily, secondFamily } = namesOf(person);
  return [firstName, secondName, firstFamily, secondFamily].filter(Boolean).join(' ');
}

async function basicRows({ identifier, birthDate, gender }: CoverPerson): Promise<DataRow[]> {
  const label = convertFirstUpperAndLowerCase(await readDocumentLabel());
  return [
    { title: `${label} número`, value: identifier[1].value },
    { title: 'Fecha de nacimiento', value: readBirthDate(birthDate)?.format('DD/MM/YYYY') },
    { title: 'Género', value: GENDERS[gender ?? ''] },
  ];
}

async function contactRows({ telecom, address }: CoverPerson): Promise<DataRow[]> {
  const { celular, telefonos, correo } = await getDataFilterContact(telecom ?? []);
  const [home] = address ?? [];
  return [
    { icon: 'Mobile', title: 'Celular', value: celular?.value },
    { icon: 'Phone', title: 'Teléfono fijo', value: telefonos[0]?.value },
    {
      icon: 'Envelope',
      title: 'Correo electrónico',
      value: convertFirstUpperAndLowerCase(correo?.value),
    },
    { icon: 'Locationdot', title: 'Dirección de residencia', value: readText(home?.text) },
    {
      icon: 'Locationdot',
      title: 'Departamento de residencia',
      value: cambiar_letra(readText(home?.state.name), 'Ñ'),
    },
    {
      icon: 'Locationdot',
      title: 'Municipio de residencia',
      value: cambiar_letra(readText(home?.city.name), 'Ñ'),
    },
  ];
}

/** The member as the company knows him, ready to be read. */
export async function readMember() {
  const person = await getDataPersonCoverage();
  if (!person) throw new Error('No se encontró a la persona');
  return {
    name: fullName(person),
    kinship: await readKinship(),
    basic: await basicRows(person),
    contact: await contactRows(person),
  };
}
