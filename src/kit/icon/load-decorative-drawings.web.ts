import type { Drawing } from './drawing';
import type { DecorativeIcons } from './icon-names';

/** The pictograms are no part of the first page's script. */
export async function loadDecorativeDrawings(
  use: (drawings: Record<DecorativeIcons, Drawing>) => void,
) {
  try {
    use((await import('./decorative-drawings')).DecorativeIconDrawings);
  } catch (error) {
    // biome-ignore lint/suspicious/noConsole: a picture that did not arrive harms nothing else.
    console.error('Error loading icon decorative/MP', error);
  }
}
