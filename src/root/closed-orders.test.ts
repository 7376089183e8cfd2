import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Unanswered } from '@/services/call-service';
import { useAuthStore } from '@/session/auth-store';
import { postLogin } from '@/session/public-requests';
import { forgetAccount } from '@/session/stored-account';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import type { PropsModal } from '@/shell/notice-types';
import { type OrderTrace, ordering } from '@/shell/screen/order';
import { run } from '@/shell/screen/press';
import { PASSWORD } from '../../sandbox/people';
import { signIn, useSandbox } from '../../test/sandbox';
import { completeLogin } from './complete-login';
import { exitUserfromApp } from './logout';
import { initLoger, useStartStore } from './start-up';

useSandbox();

const PAYMENT = { title: 'No pudimos confirmar tu pago', text: 'Revisa tu historial de pagos' };
const DELETION = { title: 'No sabemos si tu cuenta se eliminó', text: '', needsNoSession: true };

const entries = async () =>
  (await AsyncStorage.getAllKeys()).filter((key) => key.startsWith('unansweredOrder-'));

/** Sends an order and closes the application before the answer: the next run finds the order. */
async function closeDuring(trace: OrderTrace): Promise<void> {
  const before = await entries();
  ordering(trace, () => new Promise(() => {}));
  await waitFor(async () => expect(await entries()).toHaveLength(before.length + 1));
  const [key] = (await entries()).filter((one) => !before.includes(one));
  await AsyncStorage.setItem(`${key}-closed`, (await AsyncStorage.getItem(key)) as string);
  await AsyncStorage.removeItem(key);
}

/** The title of the notice that the member reads; `closeNotice` brings the next one. */
function told(): string | undefined {
  const notice = useBottomSheetStore.getState().interruptions.order as
    | ReactElement<{ propsModal: PropsModal }>
    | undefined;
  return notice?.props.propsModal.title;
}

const closeNotice = () => useBottomSheetStore.getState().endInterruption('order');
const settle = () => new Promise((resolve) => setTimeout(resolve, 50));

async function logIn(documentNumber: string): Promise<void> {
  await postLogin({ data: { documentType: 'CC', documentNumber, password: PASSWORD } });
  await completeLogin();
}

const logOut = () => exitUserfromApp();

beforeEach(async () => {
  useBottomSheetStore.setState({ interruptions: {} });
  useAuthStore.setState({ userLoggin: false });
  useStartStore.setState({ loading: true });
  await signIn('10100001');
});

test.each([
  ['a start that resumes him', [initLoger], PAYMENT.title],
  ['his next login', [logOut, initLoger, () => logIn('10100001')], PAYMENT.title],
  ['a start without a session', [logOut, initLoger], undefined],
  ['the login of somebody else', [logOut, () => logIn('10100002')], undefined],
  ['the end of his account', [forgetAccount, () => logIn('10100001')], undefined],
])('after a payment that the application was closed on: %s', async (_, steps, title) => {
  await closeDuring(PAYMENT);
  for (const step of steps) await step();
  await settle();
  expect(told()).toBe(title);
});

test('each is told once, and kept until it was read', async () => {
  await closeDuring(PAYMENT);
  await closeDuring(PAYMENT);
  await initLoger();
  await waitFor(() => expect(told()).toBe(PAYMENT.title));
  expect(await entries()).toHaveLength(2);
  closeNotice();
  await waitFor(() => expect(told()).toBe(PAYMENT.title));
  await initLoger();
  closeNotice();
  await settle();
  expect(told()).toBeUndefined();
  expect(await entries()).toEqual([]);
});

test('an account that may be gone is told of at the public page', async () => {
  await closeDuring(DELETION);
  await logOut();
  await initLoger();
  await waitFor(() => expect(told()).toBe(DELETION.title));
});

test.each([
  ['an answer', async () => {}, false],
  ['a refusal', () => Promise.reject(new Error('500')), false],
  ['no answer', () => Promise.reject(new Unanswered()), true],
])('what this run has ordered is told by its own end: %s', async (_, work, isLost) => {
  const kept: string[][] = [];
  const order = async () => {
    kept.push(await entries());
    await work();
  };
  const ended = run(() => ordering(PAYMENT, order));
  if (isLost) {
    await waitFor(() => expect(told()).toBe(PAYMENT.title));
    expect(await entries()).toHaveLength(1);
    closeNotice();
  }
  await ended;
  expect(kept[0]).toHaveLength(1);
  expect(told()).toBeUndefined();
  expect(await entries()).toEqual([]);
});

test('who reads of his order after the session has ended is led nowhere', async () => {
  const open = jest.fn();
  run(() => ordering({ ...PAYMENT, open }, () => Promise.reject(new Unanswered())));
  await waitFor(() => expect(told()).toBe(PAYMENT.title));
  await logOut();
  closeNotice();
  await waitFor(async () => expect(await entries()).toEqual([]));
  await settle();
  expect(open).not.toHaveBeenCalled();
});

test('an order also goes on when it can not be written down', async () => {
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('Full'));
  expect(await ordering(PAYMENT, async () => 'done')).toBe('done');
});
