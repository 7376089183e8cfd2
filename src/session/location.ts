import { GlobalData } from '@/core/global-data';
import { queryClient } from '@/core/query-client';
import { queryKeys } from '@/core/query-keys';
import { readAt, readList, readNeededList, readText } from '@/core/read';
import { settings } from '@/core/settings';
import {
  getValueFromAsyncStorage,
  removeValueFromAsyncStorage,
  setValueFromAsyncStorage,
} from '@/core/stored-values';
import { device } from '@/platform/device';
import { openSettings } from '@/platform/links';
import {
  getLocationAccess,
  getPosition,
  type Position,
  requestLocationAccess,
} from '@/platform/location';
import { readService } from '@/services/call-service';
import { getDirect } from '@/services/direct-request';
import { withTimeLimit } from '@/services/time-limit';

const REFUSALS = 'requestAutorizationTry';

export const LOCATION_REFUSED = {
  again: 'denied',
  final: 'never_ask_again',
  ios: 'User denied access to location services.',
};

async function refusalText(): Promise<string> {
  if (device.platform === 'ios') return LOCATION_REFUSED.ios;
  const refusals = (await getValueFromAsyncStorage<number>(REFUSALS)) ?? 0;
  if (refusals >= 1) return LOCATION_REFUSED.final;
  await setValueFromAsyncStorage(REFUSALS, refusals + 1);
  return LOCATION_REFUSED.again;
}

interface Asking {
  /**
   * For a pressed button: asks on "blocked", too, which may mean a question that was only closed. After a
   * real refusal the phone answers by itself. A question makes the application pause and return, so a page
   * that looks for the position on each return would ask for ever.
   */
  asksAgain?: boolean;
}

/** Fails with a record {message}: pages and screens compare the text. */
export async function hasPermission({ asksAgain = false }: Asking = {}): Promise<true> {
  let access = await getLocationAccess();
  if (access === 'denied' || (access === 'blocked' && asksAgain)) {
    access = await requestLocationAccess();
  }
  if (access === 'granted') {
    await removeValueFromAsyncStorage(REFUSALS);
    return true;
  }
  const isFinal = access === 'blocked' && device.platform === 'android';
  throw { message: isFinal ? LOCATION_REFUSED.final : await refusalText() };
}

export async function getLocation(asking?: Asking): Promise<Position> {
  await hasPermission(asking);
  const position = await getPosition();
  GlobalData.setItem('CurrentPosition', position);
  return position;
}

const SOON_MS = 8_000;

/**
 * For a screen that can do without a position: undefined when there is none soon. An iPhone asks for
 * permission only once. After a refusal its settings open, where the member can change his mind.
 */
export async function findPosition(): Promise<Position | undefined> {
  try {
    await hasPermission();
  } catch {
    if (device.platform === 'ios') await openSettings().catch(() => {});
    return undefined;
  }
  return withTimeLimit(SOON_MS, () => getLocation()).catch(() => undefined);
}

export interface LocationDetails {
  country: string | null;
  department: string | null;
}

const NOWHERE: LocationDetails = { country: null, department: null };

/** For each place that was found, the areas that it lies in, the smallest first. */
export const readAreas = (answer: unknown) =>
  readNeededList(readAt(answer, 'results')).map(({ address_components }) =>
    readList(address_components).map(({ long_name, types }) => ({
      name: readText(long_name),
      types: readList(types).map(readText),
    })),
  );

const DEPARTMENT_TYPES = ['locality', 'administrative_area_level_1', 'administrative_area_level_2'];

/** The last fitting area of the whole answer wins. */
function toDetails(answer: unknown): LocationDetails {
  const areas = readAreas(answer).flat();
  const last = (wanted: string[]) =>
    areas.findLast(({ types }) => types.some((type) => wanted.includes(type)))?.name ?? null;
  return { country: last(['country']), department: last(DEPARTMENT_TYPES) };
}

/**
 * The address of the geocoding service, which answers `latlng` and `address` differently. Undefined until
 * the service's key has arrived with the remote lists.
 */
export function geocoding(
  latitude: number,
  longitude: number,
  place: 'latlng' | 'address' = 'latlng',
) {
  const key = GlobalData.StringConstants.GOOGLE_MAPS_API_KEY;
  if (!key) return undefined;
  return {
    url: `${settings.geocodingUrl}/maps/api/geocode/json`,
    tail: `?${place}=${Number(latitude)},${Number(longitude)}&key=${key}`,
  };
}

export async function getLocationDetail(latitude: number, longitude: number) {
  const address = geocoding(latitude, longitude);
  if (!address) return NOWHERE;
  return toDetails(await readService({ ...address, headers: 'bare' }, 'Invalid status code'));
}

interface PagePosition {
  data: { latitude: number; longitude: number };
}

async function findDetails({ data }: PagePosition): Promise<LocationDetails> {
  const address = geocoding(data.latitude, data.longitude);
  if (!address) throw new Error('Falta la clave del servicio de mapas');
  return toDetails(await getDirect(address.url + address.tail));
}

/** For the public pages: straight to the geocoding service, and never a failure. */
export const getLocationDetails = (request: PagePosition): Promise<LocationDetails> =>
  findDetails(request).catch(() => NOWHERE);

/** The same from the query cache. A failure is not kept there. */
export const queryLocationDetails = (request: PagePosition): Promise<LocationDetails> => {
  const { latitude, longitude } = request.data;
  const queryKey = [...queryKeys.getLocationDetails, latitude, longitude];
  const found = queryClient.query({ queryKey, queryFn: () => findDetails(request) });
  return found.catch(() => NOWHERE);
};
