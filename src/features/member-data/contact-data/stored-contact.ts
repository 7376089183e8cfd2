/*
 * Writes an accepted contact change into the two records of the person kept on the phone, and
 * drops the query results that it makes outdated. Both records are built as changed copies,
 * without altering the objects passed in, and are stored in one call.
 */
import { queryClient } from '@/core/query-client';
import { queryKeys } from '@/core/query-keys';
import { setMultiValuesFromAsyncStorage } from '@/core/stored-values';
import type { CoverPerson } from '@/session/cover-person';
import type { PersonaRecord } from '@/session/records';
import type { ContactFields } from './contact-data';

function withContact(person: CoverPerson, fields: ContactFields): CoverPerson {
  const city = { code: fields.cod_ciu, name: fields.municipio_cont };
  const state = { code: fields.cod_dep, name: fields.departamento_cont };
  const values: Partial<Record<string, string>> = {
    CELULAR_CONTACTO_PRINCIPAL: fields.celular_cont,
    CORREO_ELECTRONICO: fields.correo_cont,
    TELEFONO_CONTACTO_PRINCIPAL: fields.telefono_cont,
  };
  return {
    ...person,
    telecom: person.telecom?.map((entry) => {
      // With ?? an emptied landline is stored as "", and entries of other systems keep their
      // value.
      return { ...entry, value: values[entry.system ?? ''] ?? entry.value };
    }),
    address: person.address?.map((address, at) => {
      // The street text belongs to the first address alone, while city and state change in each of
      // them.
      return { ...address, city, state, text: at === 0 ? fields.direccion_cont : address.text };
    }),
    extension: person.extension?.map((entry) => {
      return entry.valueAddress
        ? { ...entry, valueAddress: { ...entry.valueAddress, city, state } }
        : entry;
    }),
  };
}

function withPayerData(persona: PersonaRecord, fields: ContactFields): PersonaRecord {
  const { datosBasicosGenericos, personaNatural } = persona;
  const { datosBasicos, datosContacto } = personaNatural;
  // The type may come as 1 or "1", so it is compared as text. If no contact has it, home is
  // undefined and the contacts stay as they are.
  const home = datosContacto.find(({ codTipoDireccion }) => String(codTipoDireccion) === '1');
  const address = {
    descCiudadDir: fields.municipio_cont,
    descDeptoDir: fields.departamento_cont,
    codDeptoDir: fields.cod_dep,
    codCiudadDir: fields.cod_ciu,
    direccionCompleta: fields.direccion_cont,
    telefono: fields.telefono_cont ? [{ numero: fields.telefono_cont }] : [],
  };
  return {
    ...persona,
    datosBasicosGenericos: { ...datosBasicosGenericos, mail: fields.correo_cont },
    personaNatural: {
      ...personaNatural,
      datosBasicos: { ...datosBasicos, celular: fields.celular_cont },
      datosContacto: datosContacto.map((contact) =>
        contact === home ? { ...contact, ...address } : contact,
      ),
    },
  };
}

/** Payments, orders and requests look at the phone's own records before they go on. */
export async function actualizarCache(
  person: CoverPerson,
  persona: PersonaRecord,
  fields: ContactFields,
): Promise<void> {
  // The cache is dealt with before the writing, so outdated answers are dropped even if the
  // storage then fails.
  queryClient.invalidateQueries({ queryKey: queryKeys.getPatientContactInformation });
  // Pages would get the kept contact methods, and the next code would go to the old mobile.
  queryClient.removeQueries({ queryKey: queryKeys.contactMethods });
  await setMultiValuesFromAsyncStorage({
    persona: withPayerData(persona, fields),
    personaCoverage: withContact(person, fields),
  });
}
