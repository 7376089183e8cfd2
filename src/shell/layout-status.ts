import { create } from 'zustand';
import { GlobalData } from '@/core/global-data';
import type { HostKey } from '@/web-apps/bridge';

interface LayoutStatus {
  sideBarLeftOpen: boolean;
  sideBarRightOpen: boolean;
  /** The host whose page covers itself with the loader. */
  pageLoader?: HostKey;
  profileImage: string;
}

export const useLayoutStatus = create<LayoutStatus>()(() => ({
  sideBarLeftOpen: false,
  sideBarRightOpen: false,
  profileImage: GlobalData.StringConstants.IMAGEN_PERFIL_DEFAULT,
}));

export const isMenuOpen = ({ sideBarLeftOpen, sideBarRightOpen }: LayoutStatus) =>
  sideBarLeftOpen || sideBarRightOpen;
