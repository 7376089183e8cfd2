/*
 * Runs one start with a ticket and a token that the back end no longer accepts, while answers are
 * delayed by 2000 ms. The start must still reach a decision, here the inactivity page, and not
 * stay at loading.
 */
import { getTokenST } from '@/services/tickets';
import { getToken } from '@/services/tokens';
import { getMicrofrontUrl } from '@/web-apps/addresses';
import { useMicroFrontPublicStore } from '@/web-apps/hosts-store';
import { useQuickTime } from '../../test/quick-time';
import { signIn, steer, useSandbox } from '../../test/sandbox';
import { endRefusedSessions } from './session-end';
import { initLoger, useStartStore } from './start-up';

// The question about tracking comes a little later, when the test is over.
jest.mock('@/platform/tracking-consent', () => ({ getTrackingStatus: async () => 'denied' }));

useSandbox();
useQuickTime();
endRefusedSessions();

test('a start that finds the session over goes on, though each answer takes two seconds', async () => {
  await signIn('10100001');
  // Both are fetched before the sandbox drops them, so the start begins with stored credentials
  // that have become useless.
  await getTokenST();
  await getToken();
  await steer({ set: { expireTokens: true, forgetTickets: true } });
  await steer({ rule: { match: '', do: 'delay', ms: 2000 } });
  await initLoger();
  expect(useStartStore.getState().loading).toBe(false);
  expect(useMicroFrontPublicStore.getState().uri).toBe(getMicrofrontUrl('inactivity'));
});
