/*
 * Requires the table on the first call and hands it over synchronously.
 */
import type { Drawing } from './drawing';
import type { DecorativeIcons } from './icon-names';

export function loadDecorativeDrawings(use: (drawings: Record<DecorativeIcons, Drawing>) => void) {
  use(require('./decorative-drawings').DecorativeIconDrawings);
}
