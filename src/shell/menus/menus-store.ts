import { create } from 'zustand';
import {
  getOptionsSidebarLeftFirestore,
  plainValue,
  type RemoteMenuEntry,
  type TypedValue,
} from './menu-document';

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

export function toggleSubmenu(position: number): void {
  const { unfolded } = useMenus.getState();
  const others = unfolded.filter((one) => one !== position);
  useMenus.setState({
    unfolded: others.length < unfolded.length ? others : [...unfolded, position],
  });
}

const entries = (list?: TypedValue) => (list ? (plainValue(list) as RemoteMenuEntry[]) : []);

let isReading = false;

export async function readMenus(): Promise<void> {
  if (isReading) return;
  isReading = true;
  useMenus.setState({ status: 'pending' });
  const document = await getOptionsSidebarLeftFirestore();
  isReading = false;
  if (!document) return useMenus.setState({ status: 'error' });
  const { menuLeft, menuRigth } = document.fields;
  useMenus.setState({ status: 'success', left: entries(menuLeft), right: entries(menuRigth) });
}
