import type { DirectoryOption } from './directory-service';

/**
 * Departments that share their names with towns of other regions, hundreds of kilometres away. The
 * capital alone is both.
 */
const NO_TOWNS = [
  'BOLIVAR',
  'CALDAS',
  'CORDOBA',
  'NARINO',
  'RISARALDA',
  'SANTANDER',
  'SUCRE',
  'VALLE',
];

/** "Bogotá, D.C." becomes "BOGOTA D C". */
const words = (name: string) =>
  name
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toUpperCase()
    .replace(/[^A-Z\d]+/g, ' ')
    .trim();

/** The towns that go by the name of a place or begin with all of it; the very name comes first. */
export function buscarCiudadUbicacion(
  towns: readonly DirectoryOption[],
  placeName: string,
): DirectoryOption[] {
  const place = words(placeName);
  if (!place || NO_TOWNS.includes(place)) return [];
  const isPlace = ({ nombre }: DirectoryOption) => words(nombre) === place;
  return towns
    .filter(({ nombre }) => `${words(nombre)} `.startsWith(`${place} `))
    .sort((one, other) => Number(isPlace(other)) - Number(isPlace(one)));
}
