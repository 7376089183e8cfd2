import { EnvironmentConfig } from '@/core/environment';
import { getMultipleValuesInAsyncStorage } from '@/core/stored-values';
import { type AddressPart, pathValue } from '@/services/address';
import { verificarPermisoVista } from '@/session/access-by-day';
import { ObserverContracts } from '@/session/observer-contracts';
import { type AccessCheck, menuCheck } from '@/shell/screen/access';
import { isCovered, isOpen, isPaid, serverAllows } from '@/shell/screen/contract-checks';
import { originOf } from '@/web-apps/addresses';
import { getCustomerUrlBukeala } from './appointments';

const MENU_KEY = 'citasMedicas';

const selected = () => ObserverContracts.contractSelected;

const mayBook: AccessCheck[] = [serverAllows('MODULE_CITAS'), menuCheck(MENU_KEY), isPaid];

/** `menuCheck` passes a cancelled contract that is still valid without a look at its menu. */
const isInMenu = () => verificarPermisoVista(MENU_KEY);

export const appointmentsAccess: readonly AccessCheck[] = [
  ...mayBook,
  isCovered,
  isOpen,
  [isInMenu, 'notAccess'],
];

export const oldAppointmentsAccess: readonly AccessCheck[] = [
  ...mayBook,
  isOpen,
  [isInMenu, () => (selected().nameStateContract === 'CANCELADO' ? 'inActivo' : 'notAccess')],
];

/** How the outside party knows the member. */
async function storedDocument(typeKey: 'tipoDocumento' | 'codTipoDocumento') {
  const stored = await getMultipleValuesInAsyncStorage([typeKey, 'identificacion']);
  const [type, number] = [stored[typeKey], stored.identificacion] as AddressPart[];
  if (!number) throw new Error('There is no document');
  return { type, number };
}

export async function readBookingAddress(): Promise<string> {
  const { type, number } = await storedDocument('tipoDocumento');
  const address = await getCustomerUrlBukeala({
    tipoIdentificacion: type,
    numeroIdentificacion: String(number),
    codigoConvenio: selected().idProduct,
  });
  if (!originOf(address)) throw new Error('This is no address of a page');
  return address;
}

export async function readOldBookingAddress(): Promise<string> {
  const { type, number } = await storedDocument('codTipoDocumento');
  const path = [type ?? 0, number, selected().idProduct].map((value) => pathValue(value, false));
  return `${EnvironmentConfig.PREPRODUCCION_URL_BUKEALA}findCustomer/external/${path.join('/')}`;
}
