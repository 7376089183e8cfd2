import { readEntries } from './menu-document';

/** A card of a feature home's own menu. */
export interface MenuItem {
  id: string;
  titulo: string;
  /** A native screen, or "OpenModal" for what is out of service. */
  action: string;
  params?: object;
  /** A placeholder shows in its place. */
  loading?: boolean;
  hide?: boolean;
}

/**
 * The cards that the remote menu enables, in its order and with its titles, or their own where it has
 * none. Fails when the menu could not be read.
 */
export function validateMenuItems(
  groups: readonly unknown[] | undefined,
  buttons: readonly MenuItem[],
): MenuItem[] {
  if (!groups) throw new Error('No hay menú');
  return groups.flatMap(readEntries).flatMap(({ visible, action, title }) => {
    const button = buttons.find((one) => one.action === action?.view);
    if (visible !== true || !button) return [];
    return [{ ...button, titulo: title ?? button.titulo }];
  });
}
