import { create } from 'zustand';
import { GlobalData } from '@/core/global-data';
import type { HostKey } from '@/web-apps/bridge';

interface LayoutStatus {
  sideBarLeftOpen: boolean;
  sideBarRightOpen: boolean;
  /** The host whose page covers itself with the loader. */
  pageLoader?: HostKey;
  profileImage: string;
  /** The server no longer knows the session: no alert shows until the member has read the notice. */
  sessionClosed: boolean;
}

export const useLayoutStatus = create<LayoutStatus>()(() => ({
  sideBarLeftOpen: false,
  sideBarRightOpen: false,
  profileImage: GlobalData.StringConstants.IMAGEN_PERFIL_DEFAULT,
  sessionClosed: false,
}));
