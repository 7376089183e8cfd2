import { GlobalData } from '@/core/global-data';
import { getDeptosAndCities, type PlaceCatalogue } from '@/services/places';
import type { ContractRecord } from '@/session/records';
import { storedPerson } from '@/session/signed-in-person';
import { goTo, inStackThis } from '@/shell/navigation';

/** Where printed cards are sent. */
export interface ShippingData {
  descDeptoDir: string;
  descCiudadDir: string;
  direccionCompleta: string;
  mail: string;
}

/** Another address than his own, for the cards that the member orders for one contract. */
export type OrderAddress = ShippingData & Partial<Pick<ContractRecord, 'numContrato' | 'famUsr'>>;

const KEY = 'datosEnvioPagoDuplicado';

/** The address for the order under way. */
export const shippingData = () => GlobalData.getItem(KEY) as ShippingData | undefined;
export const keepShippingData = (data: ShippingData) => GlobalData.setItem(KEY, data);
export const forgetShippingData = () => GlobalData.removeItem(KEY);

/** The member's own address, for when he names no other. */
export async function ownShippingData(): Promise<ShippingData> {
  const persona = await storedPerson();
  if (!persona) throw new Error('No hay una persona guardada');
  const [home] = persona.personaNatural.datosContacto;
  return {
    descDeptoDir: home?.descDeptoDir ?? '',
    descCiudadDir: home?.descCiudadDir ?? '',
    direccionCompleta: home?.direccionCompleta ?? '',
    mail: persona.datosBasicosGenericos.mail ?? '',
  };
}

/** Asks for the address. If the member has already named another one for this order, it is kept. */
export const askForAddress = () =>
  goTo('PagoDuplicado', inStackThis('PagoDuplicado')?.params as OrderAddress | undefined);

/** The member's changes show when he is back, unless he has named another address for this order. */
export const changeOwnData = () =>
  goTo('EditarContacto', { ...inStackThis('PagoDuplicado')?.params, back: 'PagoDuplicado' });

/** The capital is a district of its own for those who send the cards. */
export function shippingDepartment(name: string): string {
  const capitals: string[] = JSON.parse(GlobalData.StringConstants.DEPTOS_HOMOLOGATE);
  return capitals.includes(name.toUpperCase()) ? 'DISTRITO CAPITAL' : name;
}

export async function shippingPlaces(): Promise<PlaceCatalogue> {
  const { deptos, cities } = await getDeptosAndCities('office');
  return {
    cities,
    deptos: deptos.map(({ dptoCode, dptoName }) => {
      return { dptoCode, dptoName: shippingDepartment(dptoName) };
    }),
  };
}
