import { numberToDial, ordenarPrestadores, type PrestadorRecord, readPhones } from './providers';
import { buscarCiudadUbicacion } from './town-match';

const provider = (nombrePrestador: string, different: Partial<PrestadorRecord> = {}) => ({
  nombrePrestador,
  ...different,
});
const waiting = (oportunidad?: number) => ({ medicionOportunidad: 'SI', oportunidad });

test('the shortest wait comes first, then the own centres, then all others', () => {
  const found = [
    provider('Zeta', { centroMedicoPropio: 'NO' }),
    provider('ana', { centroMedicoPropio: 'NO' }),
    provider('Ávila', { ...waiting(-1), centroMedicoPropio: 'NO' }),
    provider('unmeasured', waiting()),
    provider('own', { centroMedicoPropio: 'SI', medicionOportunidad: 'NO', oportunidad: 1 }),
    provider('later', waiting(4)),
    provider('today', { ...waiting(0), centroMedicoPropio: 'NO' }),
  ];
  expect(ordenarPrestadores(found).map(({ nombrePrestador }) => nombrePrestador)).toEqual([
    'today',
    'later',
    'own',
    'unmeasured',
    'Zeta',
    'ana',
    'Ávila',
  ]);
});

test.each([
  ['Tel 1: 6011234567 Tel 2: 3001234567 ', ['6011234567', '3001234567']],
  ['Tel 1: 6017778899 ext. 12 ', ['6017778899 ext. 12']],
  ['Tel 1: 6012223344 Tel 2: 0 ', []],
  ['Tel 1 Tel 2: 300', ['300']],
  [undefined, []],
])('the phones in "%s"', (text, phones) => {
  expect(readPhones(text)).toEqual(phones);
});

test.each([
  ['(601) 743 6767', '6017436767'],
  ['300 123 45 67', '3001234567'],
  ['743 6767 ext. 12', '7436767'],
  ['6017778899 12', '6017778899'],
  ['+57 601 743 6767 ext. 12', '+576017436767'],
  ['01 8000 910 123', '018000910123'],
])('of "%s" %s is dialled', (phone, number) => {
  expect(numberToDial(phone)).toBe(number);
});

const towns = [
  'SANTA FE DE ANTIOQUIA',
  'CALIMA',
  'BOGOTA D.C.',
  'CALI',
  'VALLE DEL GUAMUEZ',
  'SAN JOSE DEL GUAVIARE',
  'SAN JOSE',
  'CORDOBA',
].map((nombre, at) => ({ cod: String(at), nombre }));

test.each([
  ['BOGOTÁ', ['BOGOTA D.C.']],
  ['Bogotá, D.C.', ['BOGOTA D.C.']],
  ['cali', ['CALI']],
  ['San José', ['SAN JOSE', 'SAN JOSE DEL GUAVIARE']],
  ['VALLE DEL CAUCA', []],
  ['ANTIOQUIA', []],
  // The towns that share the department's name lie elsewhere.
  ['CÓRDOBA', []],
  ['', []],
])('the towns that go by the name %s', (name, found) => {
  expect(buscarCiudadUbicacion(towns, name).map(({ nombre }) => nombre)).toEqual(found);
});
