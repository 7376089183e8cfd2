import { GlobalData } from '@/core/global-data';
import type { ValidationRules } from '@/core/validator';
import { getDeptosAndCities } from '@/services/places';
import { storedPerson } from '@/session/signed-in-person';
import { goTo, inStackThis } from '@/shell/navigation';

/** Where printed cards are sent. */
export interface ShippingData {
  descDeptoDir: string;
  descCiudadDir: string;
  direccionCompleta: string;
  mail: string;
}

export const SHIPPING_RULES: Record<keyof ShippingData, ValidationRules> = {
  descDeptoDir: { required: true },
  descCiudadDir: { required: true },
  direccionCompleta: { required: true, maxlength: 100 },
  mail: { required: true, maxlength: 50, email: true },
};

const KEY = 'datosEnvioPagoDuplicado';

/** Of the order under way. */
export const shippingData = () => GlobalData.getItem(KEY) as ShippingData | undefined;
export const keepShippingData = (data: ShippingData) => GlobalData.setItem(KEY, data);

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

/** What he changes there shows when he is back, unless he has named another address for this order. */
export const changeOwnData = () =>
  goTo('EditarContacto', { ...inStackThis('PagoDuplicado')?.params, back: 'PagoDuplicado' });

/** The capital is a district of its own for those who send the cards. */
function shippingDepartment(name: string): string {
  const capitals: string[] = JSON.parse(GlobalData.StringConstants.DEPTOS_HOMOLOGATE);
  return capitals.includes(name.toUpperCase()) ? 'DISTRITO CAPITAL' : name;
}

/** The departments to choose from, and the towns of the one that has the name. */
export async function shippingPlaces(departmentName: string) {
  const places = await getDeptosAndCities('office');
  const deptos = places.deptos.map(({ dptoCode, dptoName }) => {
    return { dptoCode, dptoName: shippingDepartment(dptoName) };
  });
  const wanted = shippingDepartment(departmentName);
  const chosen = deptos.find(({ dptoName }) => dptoName === wanted);
  const cities = places.cities.filter(({ dptoCode }) => dptoCode === chosen?.dptoCode);
  return { deptos, cities };
}
