import type { ReactNode } from 'react';
import { useAlertStore } from '@/shell/alert-store';
import { Boundary } from '@/shell/boundary';
import { LayoutActions } from '@/shell/layout-actions';
import { goToHome } from '@/shell/navigation';
import { useMicroFront } from '@/web-apps/hosts-store';
import { useStartStore } from './start-up';

/** Also forgets open alerts, menus and what a page asked for: one of them may be what can't be drawn. */
export function goToFreshHome(): void {
  useMicroFront.getState().setContainerInfo(undefined);
  useAlertStore.setState({ show: false, onClose: undefined, next: undefined });
  LayoutActions.notifySideBar('left', false);
  LayoutActions.notifySideBar('right', false);
  // Without an open screen nothing can be navigated: the next drawing of all screens begins at home.
  useStartStore.setState({ savedRoutes: undefined });
  goToHome();
}

/** A screen that breaks leaves the others as they are, and the member finds his way home. */
export const ScreenBoundary = ({ children }: { children: ReactNode }) => (
  <Boundary
    text="No pudimos mostrar esta pantalla."
    wayOut="Volver al inicio"
    onLeave={goToFreshHome}
  >
    {children}
  </Boundary>
);
