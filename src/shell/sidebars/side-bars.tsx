import { useEffect } from 'react';
import { useAuthStore } from '@/session/auth-store';
import { LayoutActions } from '../layout-actions';
import { useLayoutStatus } from '../layout-status';
import { readMenus, useMenus } from '../menus/menus-store';
import { SideBar } from './side-bar';
import { SidebarLeft } from './sidebar-left';
import { SidebarRight } from './sidebar-right';

/** The home loads first: the menus are still closed. */
const HOME_FIRST_MS = 2000;

const close = (side: 'left' | 'right') => () => LayoutActions.notifySideBar(side, false);

export function SideBars() {
  const isLeftOpen = useLayoutStatus((status) => status.sideBarLeftOpen);
  const isRightOpen = useLayoutStatus((status) => status.sideBarRightOpen);
  const isPrivate = useAuthStore((state) => state.userLoggin);

  useEffect(() => {
    if (!isPrivate) return;
    const timer = setTimeout(readMenus, HOME_FIRST_MS);
    return () => clearTimeout(timer);
  }, [isPrivate]);

  // A start without a connection leaves the menus empty.
  const isOpen = isLeftOpen || isRightOpen;
  useEffect(() => {
    const { left, right } = useMenus.getState();
    if (isOpen && left.length + right.length === 0) readMenus();
  }, [isOpen]);

  return (
    <>
      <SideBar side="left" label="Menú" isOpen={isLeftOpen}>
        <SidebarLeft onClose={close('left')} />
      </SideBar>
      <SideBar side="right" label="Tu perfil" isOpen={isRightOpen}>
        <SidebarRight onClose={close('right')} />
      </SideBar>
    </>
  );
}
