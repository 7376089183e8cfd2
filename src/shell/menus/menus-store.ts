import { create } from 'zustand';
import { readAt } from '@/core/read';
import { getOptionsSidebarLeftFirestore, type RemoteMenuEntry, readEntries } from './menu-document';

interface Menus {
  status: 'pending' | 'error' | 'success';
  left: RemoteMenuEntry[];
  right: RemoteMenuEntry[];
  /** Positions of the main menu's entries whose submenu shows. */
  unfolded: readonly number[];
}

/** The menus of the two sidebars. */
export const useMenus = create<Menus>()(() => ({
  status: 'pending',
  left: [],
  right: [],
  unfolded: [],
}));

/** One sidebar's menu. While it is read again, and when that fails, the member keeps what he has. */
export function useMenu(side: 'left' | 'right') {
  const data = useMenus((menus) => menus[side]);
  const status = useMenus((menus) => menus.status);
  return { data, status: data.length > 0 ? 'success' : status, refetch: readMenus } as const;
}

export function toggleSubmenu(position: number): void {
  const { unfolded } = useMenus.getState();
  const others = unfolded.filter((one) => one !== position);
  useMenus.setState({
    unfolded: others.length < unfolded.length ? others : [...unfolded, position],
  });
}

let isReading = false;

export async function readMenus(): Promise<void> {
  if (isReading) return;
  isReading = true;
  useMenus.setState({ status: 'pending' });
  const fields = readAt(await getOptionsSidebarLeftFirestore(), 'fields');
  isReading = false;
  if (!fields) return useMenus.setState({ status: 'error' });
  useMenus.setState({
    status: 'success',
    left: readEntries(readAt(fields, 'menuLeft', 'arrayValue')),
    right: readEntries(readAt(fields, 'menuRigth', 'arrayValue')),
  });
}
