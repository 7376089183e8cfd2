import { GlobalData } from '@/core/global-data';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { device } from '@/platform/device';
import { withTimeLimit } from '@/services/time-limit';
import { findPosition, geocoding, readAreas } from '@/session/location';
import { ObserverContracts } from '@/session/observer-contracts';
import type { DirectoryOption } from './directory-service';
import { buscarCiudadUbicacion } from './town-match';

const GEOCODING_MS = 8_000;
const DEPARTMENT = 'administrative_area_level_1';

/** The department that a place lies in. */
async function getInfoDataGoogle(latitude: number, longitude: number): Promise<string | undefined> {
  const address = geocoding(latitude, longitude, 'address');
  if (!address) return undefined;
  const answer = await withTimeLimit(GEOCODING_MS, async ({ signal }) =>
    (await fetch(address.url + address.tail, { signal })).json(),
  );
  const [nearest] = readAreas(answer);
  return nearest.findLast(({ types }) => types.includes(DEPARTMENT))?.name.toUpperCase();
}

/** The name of the place where the member is; nothing when nobody can tell. */
export async function findPlaceName(): Promise<string | undefined> {
  const position = findPosition();
  // On an iPhone the position is only kept for others, so the search doesn't wait for it.
  if (device.platform === 'ios') return undefined;
  const coordinates = (await position)?.coords;
  if (!coordinates) return undefined;
  const { latitude, longitude } = coordinates;
  return getInfoDataGoogle(latitude, longitude).catch(() => undefined);
}

/** The town that a search begins with: the member's own, else that of his contract. */
export function chooseFirstTown(
  towns: readonly DirectoryOption[],
  placeName?: string,
): DirectoryOption {
  const [near] = placeName ? buscarCiudadUbicacion(towns, placeName) : [];
  const { idCiudadContrato = '', nameCiudadContrato } = ObserverContracts.contractSelected;
  return near ?? { cod: idCiudadContrato, nombre: nameCiudadContrato?.toUpperCase() ?? '' };
}

/** Keeps the town's name for a provider's detail. If the phone can't, the search goes on all the same. */
export const keepTown = ({ nombre }: DirectoryOption) =>
  setValueFromAsyncStorage(GlobalData.StringConstants.KEY_NAME_CIUDAD, nombre).catch(() => {});
