import type { DirectoryOption } from './directory-service';

/** From 0, the very name, to 1, nothing in common. */
const WORST = 0.3;
/** So many letters before the match count as much as a name that doesn't fit at all. */
const FARTHEST = 103;

/**
 * How badly a name fits into a text: the share of its letters that have to be changed, and how far
 * from the beginning it stands.
 */
function misfit(name: string, text: string): number {
  let best = 1;
  // Read backwards: then a column's last number belongs to the place where the match begins.
  let column = Array.from({ length: name.length + 1 }, (_, letters) => letters);
  for (let at = text.length - 1; at >= 0; at -= 1) {
    const next = [0];
    for (let letters = 1; letters <= name.length; letters += 1) {
      const isSame = name.at(-letters) === text[at];
      next.push(
        Math.min(
          column[letters - 1] + (isSame ? 0 : 1),
          column[letters] + 1,
          next[letters - 1] + 1,
        ),
      );
    }
    column = next;
    best = Math.min(best, column[name.length] / name.length + at / FARTHEST);
  }
  return best;
}

/** The towns that go by a name, or nearly so; the best match first. */
export function buscarCiudadUbicacion(
  towns: readonly DirectoryOption[],
  name: string,
): DirectoryOption[] {
  const wanted = name.toLowerCase();
  return towns
    .map((town) => ({ town, score: misfit(wanted, town.nombre.toLowerCase()) }))
    .filter(({ score }) => score <= WORST)
    .sort((one, other) => one.score - other.score)
    .map(({ town }) => town);
}
