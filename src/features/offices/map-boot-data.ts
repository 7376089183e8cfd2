import { readNumber, readText } from '@/core/read';
import type { Office } from './office-services';

export interface Place {
  latitud: number;
  longitud: number;
}

/** The directory writes numbers with a comma or a point. */
const read = (value: string) => readNumber(readText(value).replace(',', '.'));

/** Nothing for an office without coordinates. Zeros mean that there are none. */
export function placeOf(office: Pick<Office, 'latitud' | 'longitud'>): Place | undefined {
  const latitud = read(office.latitud);
  const longitud = read(office.longitud);
  return latitud && longitud ? { latitud, longitud } : undefined;
}

/** Where the office is, and the member when he lets the phone tell. */
export function mapBootData(
  { nombreOficina }: Office,
  place: Place,
  member?: { latitude: number; longitude: number },
) {
  return {
    office: { nombreOficina, ...place },
    userLocation: member
      ? { show: true, latitud: member.latitude, longitud: member.longitude }
      : { show: false, ...place },
  };
}
