import { create } from 'zustand';
import { GlobalData } from '@/core/global-data';

interface LayoutStatus {
  sideBarLeftOpen: boolean;
  sideBarRightOpen: boolean;
  loader: boolean;
  profileImage: string;
  /** The server no longer knows the session: no alert shows until the member has read the notice. */
  sessionClosed: boolean;
}

export const useLayoutStatus = create<LayoutStatus>()(() => ({
  sideBarLeftOpen: false,
  sideBarRightOpen: false,
  loader: false,
  profileImage: GlobalData.StringConstants.IMAGEN_PERFIL_DEFAULT,
  sessionClosed: false,
}));
