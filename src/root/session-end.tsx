import { useEffect } from 'react';
import { useBottomSheetStore } from '@/core/bottom-sheet-store';
import { onSessionEnd } from '@/services/session-end';
import { useAuthStore } from '@/session/auth-store';
import { useLayoutStatus } from '@/shell/layout-status';
import { ModalFactories } from '@/shell/modal-factories';
import { GeneralOpenBottomSheet } from '@/shell/notice';
import { exitUserfromApp } from './logout';

/** Alerts may show again once it has gone. */
function SessionClosed() {
  useEffect(() => () => useLayoutStatus.setState({ sessionClosed: false }), []);
  return <GeneralOpenBottomSheet propsModal={ModalFactories.closeSession()} />;
}

/** The back end no longer accepts the session: the member is told and logged out. */
export function endRefusedSessions(): void {
  onSessionEnd(async ({ reason }) => {
    // Who is still logging in reads why he isn't in.
    if (reason === 'unknown-ticket' || useAuthStore.getState().userLoggin) {
      useLayoutStatus.setState({ sessionClosed: true });
      useBottomSheetStore.getState().interrupt('sessionEnded', <SessionClosed />);
    }
    await exitUserfromApp();
  });
}
