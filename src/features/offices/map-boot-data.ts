import { readNumber, readText } from '@/core/read';
import type { Office } from './office-services';

/** Stands in for a place that nobody has written down. */
const BOGOTA = { latitud: 4.663246, longitud: -74.109271 };

/** The directory writes numbers with a comma or a point. */
const read = (value: string) => readNumber(readText(value).replace(',', '.'));

/** Where the office is, and the member when he lets the phone tell. */
export function mapBootData(office: Office, member?: { latitude: number; longitude: number }) {
  const place = {
    latitud: read(office.latitud) || BOGOTA.latitud,
    longitud: read(office.longitud) || BOGOTA.longitud,
  };
  return {
    office: { nombreOficina: office.nombreOficina ?? '', ...place },
    userLocation: member
      ? { show: true, latitud: member.latitude, longitud: member.longitude }
      : { show: false, ...place },
  };
}
