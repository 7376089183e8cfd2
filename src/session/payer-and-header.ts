import { readText } from '@/core/read';
import type { Pagador, RecaudoConceptoRequest } from '@/services/collection-records';
import { obtenerIpEnSesion } from '@/services/ip-address';
import { getTelefonoPagador } from './contact-data';
import { ObserverContracts } from './observer-contracts';
import type { PersonaRecord } from './records';
import { storedPerson } from './signed-in-person';

const joined = (...names: (string | undefined)[]) => names.filter(Boolean).join(' ');

/** A person as the payer. A missing value becomes an empty text: the services accept only texts. */
export function payerOf(persona: PersonaRecord): Pagador {
  const { tipoIdentificacion, numIdentificacion, mail } = persona.datosBasicosGenericos;
  const names = persona.personaNatural.datosBasicos;
  return {
    tipoDoc: tipoIdentificacion,
    numDoc: String(numIdentificacion),
    nombres: joined(names.primerNombre, names.segundoNombre),
    apellidos: joined(names.primerApellido, names.segundoApellido),
    email: readText(mail),
    telefono: readText(getTelefonoPagador(persona)),
  };
}

/** The signed-in member, as a payment names him until the payer form knows better. */
export async function signedInPayer(): Promise<Pagador> {
  const persona = await storedPerson();
  if (!persona) throw new Error('No hay una persona guardada');
  return { ...payerOf(persona), direccionIp: await obtenerIpEnSesion() };
}

/** The head of a payment for a contract. */
export function collectionHeader(
  idConcepto: string | number,
  contract = ObserverContracts.contractSelected,
): RecaudoConceptoRequest['requestCabecera'] {
  const { idPlan, idProduct, numContrato, famUsr } = contract;
  return {
    canalIngreso: '5',
    codPlan: idPlan,
    codProducto: idProduct,
    idConcepto,
    numContrato,
    numFamilia: famUsr,
  };
}
