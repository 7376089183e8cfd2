/*
 * Lets a token request fail once and compares what the member is told in two situations. During
 * login an alert explains it and no session notice appears; with an open session the sessionEnded
 * notice does.
 */
import { waitFor } from '@testing-library/react-native';
import { removeValueFromAsyncStorage } from '@/core/stored-values';
import { getToken } from '@/services/tokens';
import { useAuthStore } from '@/session/auth-store';
import { useAlertStore } from '@/shell/alert-store';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { ObserverConnection } from '@/shell/observer-connection';
import { signIn, steer, useSandbox } from '../../test/sandbox';
import '../../test/web-view';
import { completeLogin } from './complete-login';
import { lastLogout } from './logout';
import { endRefusedSessions } from './session-end';

useSandbox();
endRefusedSessions();

const ended = () => useBottomSheetStore.getState().interruptions.sessionEnded;

// Without a stored access token the next use has to ask for one, and that request meets the single
// 500.
beforeEach(async () => {
  ObserverConnection.isConnected = true;
  await signIn('10100001');
  await removeValueFromAsyncStorage('access_token');
  await steer({ rule: { match: 'ticketcas/token', do: 'status', status: 500, times: 1 } });
});

test('a member whose login can not be finished reads that his password is right', async () => {
  await expect(completeLogin()).rejects.toThrow();
  await lastLogout();
  expect(useAlertStore.getState().message).toMatch('Tu contraseña es correcta');
  expect([ended(), useAuthStore.getState().userLoggin]).toEqual([undefined, false]);
});

test('a member whose session the back end ends is told so', async () => {
  useAuthStore.setState({ userLoggin: true });
  await expect(getToken()).rejects.toThrow();
  // getToken may reject before the logout is through, hence the wait. The handler places its
  // notice before logging out, so line-by-line no second wait is needed.
  await waitFor(() => expect(useAuthStore.getState().userLoggin).toBe(false));
  expect(ended()).toBeDefined();
});
