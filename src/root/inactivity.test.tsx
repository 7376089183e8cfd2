/*
 * Checks the idle rules without mounting the detector: the tests call onAction and onTouch
 * themselves, and reach the listener of watchAbsence through a spy on AppState. Time passes
 * through fake timers or through a background mark set in the past. The outcome is read from the
 * stores, which the tests share; hence the clean-up after each test and the calls of
 * stopCountDown.
 */
import type { ReactElement } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { getValueFromAsyncStorage } from '@/core/stored-values';
import { useAuthStore } from '@/session/auth-store';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { navigationRef } from '@/shell/navigation';
import { requestsTo, signIn, useSandbox } from '../../test/sandbox';
import { inactivityLimit, onAction, onTouch, watchAbsence } from './inactivity';
import { FinalInactivityModal } from './inactivity-sheets';
import { stopCountDown, useInactivityStore } from './inactivity-store';

useSandbox();

const seconds = () => useInactivityStore.getState().inactivityCounter;
const interruptions = () => useBottomSheetStore.getState().interruptions;

/**
 * A ready navigator on a route other than MicrofrontPublic is what onAction needs before it warns.
 */
function standOn(name: string): void {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'currentRoute').mockReturnValue({ name });
}

afterEach(() => {
  jest.useRealTimers();
  useBottomSheetStore.setState({ interruptions: {} });
});

test('the count-down ends the session, also at the server', async () => {
  await signIn('10100001');
  useAuthStore.setState({ userLoggin: true });
  standOn('Microfront');
  // The three exceptions stay real so that the asynchronous work of the logout can go on while the
  // clock is faked.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  onAction(false);
  // 60 - 59 leaves 1; the next second brings 0 and calls endSession.
  jest.advanceTimersByTime(59_000);
  expect(seconds()).toBe(1);
  expect(useAuthStore.getState().userLoggin).toBe(true);
  await jest.advanceTimersByTimeAsync(1000);
  expect(interruptions()).toEqual({ sessionEnded: <FinalInactivityModal /> });
  // Back at the full number, because endSession stops the count-down.
  expect(seconds()).toBe(60);

  // The logout goes on after the notice is up, so the clock moves in steps of 20 ms until its
  // request is seen.
  while ((await requestsTo('delete-token')).length === 0) await jest.advanceTimersByTimeAsync(20);
  expect(useAuthStore.getState().userLoggin).toBe(false);
  expect(await getValueFromAsyncStorage('ticket_tgt')).toBeNull();
  // The ticket goes with the session, but the stored person stays.
  expect(await getValueFromAsyncStorage('persona')).not.toBeNull();
});

test('a touch where the warning can not be seen keeps the session, one on the warning does not', () => {
  jest.useFakeTimers();
  useAuthStore.setState({ userLoggin: true });
  standOn('Microfront');
  onAction(false);
  onTouch();
  expect(useInactivityStore.getState().intervalId).not.toBeNull();
  // This notice outranks 'idle' and hides the warning, so the next touch counts as use and also
  // removes 'idle'.
  useBottomSheetStore.getState().interrupt('security', 'weightier');
  onTouch();
  expect(useInactivityStore.getState().intervalId).toBeNull();
  expect(interruptions()).toEqual({ security: 'weightier' });
});

test('an old warning that was forgotten by the timers revives nothing', () => {
  jest.useFakeTimers();
  useAuthStore.setState({ userLoggin: true });
  standOn('Microfront');
  onAction(false);
  const { onStay } = (interruptions().idle as ReactElement<{ onStay: () => void }>).props;
  // Moves the clock without firing a timer, as when the phone sleeps. onStay then finds 60 seconds
  // gone and ends the session instead of keeping it.
  jest.setSystemTime(Date.now() + 60_000);
  onStay();
  expect(interruptions()).toEqual({ sessionEnded: <FinalInactivityModal /> });
});

test('after a long absence the next idle moment ends the session at once', () => {
  standOn('Microfront');
  useAuthStore.setState({ userLoggin: true });
  // One millisecond past the limit, so warnOrEnd skips the warning.
  GlobalData.setItem('timeWhenBackground', Date.now() - inactivityLimit() - 1);
  onAction(false);
  expect(useInactivityStore.getState().intervalId).toBeNull();
  expect(GlobalData.getItem('timeWhenBackground')).toBeUndefined();
});

// With -5000 the absence is five seconds short of the limit. That lies within the last 60 seconds,
// so the mark is kept and a warning follows.
test.each<[AppStateStatus, beyondLimit: number, notice: string]>([
  ['active', 1, 'sessionEnded'],
  ['background', 1, 'sessionEnded'],
  ['active', -5000, 'idle'],
])('an absence counts though the screens are new (%s, %d ms: %s)', (state, beyondLimit, notice) => {
  useAuthStore.setState({ userLoggin: true });
  GlobalData.setItem('timeWhenBackground', Date.now() - inactivityLimit() - beyondLimit);
  Object.assign(AppState, { currentState: state });
  const listen = jest.spyOn(AppState, 'addEventListener');
  watchAbsence();
  // For 'active' watchAbsence has already caught up by itself and this event changes nothing; for
  // 'background' it is the return.
  listen.mock.lastCall?.[1]('active');
  expect(Object.keys(interruptions())).toEqual([notice]);
  expect(GlobalData.getItem('timeWhenBackground')).toBeUndefined();
  stopCountDown();
});

test('an absence before the login does not count: its member is warned first', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  watchAbsence();
  const turn = (state: AppStateStatus) => listen.mock.lastCall?.[1](state);
  jest.useFakeTimers();
  useAuthStore.setState({ userLoggin: false });
  // Nobody is logged in, so no mark is set and the long absence leaves no trace for the idle
  // moment below.
  turn('background');
  jest.advanceTimersByTime(inactivityLimit() + 1);
  turn('active');
  useAuthStore.setState({ userLoggin: true });
  standOn('Microfront');
  onAction(false);
  expect(useInactivityStore.getState().intervalId).not.toBeNull();
  stopCountDown();
});

test('nobody is warned who is not logged in, or who has just come back', () => {
  standOn('MicrofrontPublic');
  onAction(false);
  standOn('Microfront');
  onAction(true);
  expect(useInactivityStore.getState().intervalId).toBeNull();
});

// 'abc' and undefined become NaN and '' becomes 0, while '60000' equals the count-down without
// exceeding it; each fails the comparison, and the built-in limit applies.
test.each(['abc', '60000', '', undefined])('a limit of %p counts as five minutes', (limit) => {
  GlobalData.addStringConstants({ TIME_INACTIVITY: limit });
  expect(inactivityLimit()).toBe(300_000);
});
