import { CREDENTIALS } from '../remote-lists/parameters';
import { answer, get, post } from '../router';

/** Where a phone may be: latitude, longitude, town, department. */
const PLACES: [number, number, string, string][] = [
  [4.65, -74.08, 'Bogotá', 'Bogotá'],
  [6.25, -75.57, 'Medellín', 'Antioquia'],
  [3.45, -76.53, 'Cali', 'Valle del Cauca'],
  [-4.21, -69.94, 'Leticia', 'Amazonas'],
];

function placeAt(position = '') {
  const [latitude, longitude] = position.split(',').map(Number);
  const distance = ([north, east]: [number, number, string, string]) =>
    Math.hypot(north - latitude, east - longitude);
  const [, , town, department] = PLACES.toSorted(
    (one, other) => distance(one) - distance(other),
  )[0];
  return [
    { long_name: town, types: ['locality', 'political'] },
    { long_name: department, types: ['administrative_area_level_1', 'political'] },
    { long_name: 'Colombia', types: ['country', 'political'] },
  ];
}

const SENDER = 'sandbox-sender';

/** Services of other companies. */
export const outside = [
  get(
    '/maps/api/geocode/json',
    ({ query }) =>
      query.key === CREDENTIALS.GOOGLE_MAPS_API_KEY
        ? answer({
            status: 'OK',
            results: [{ address_components: placeAt(query.latlng ?? query.address) }],
          })
        : answer({ status: 'REQUEST_DENIED', results: [] }),
    'open',
  ),
  post('/hsmapi/createtoken', () => answer({ cariSec: SENDER }), 'open'),
  post(
    '/hsmapi/sendhsm',
    ({ headers }) =>
      headers.carisec === SENDER
        ? answer({ message: 'Mensaje enviado' })
        : answer({ message: 'Unauthorized' }, 401),
    'open',
  ),
];
