import { onSessionEnd } from '@/services/session-end';
import { useAuthStore } from '@/session/auth-store';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalFactories } from '@/shell/modal-factories';
import { exitUserfromApp } from './logout';

/** The back end no longer accepts the session: the member is told and logged out. */
export function endRefusedSessions(): void {
  onSessionEnd(async ({ reason }) => {
    // A member who is still logging in already reads why that failed.
    if (reason === 'unknown-ticket' || useAuthStore.getState().userLoggin) {
      LayoutActions.interrupt('sessionEnded', ModalFactories.closeSession());
    }
    await exitUserfromApp();
  });
}
