import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { GlobalData } from '@/core/global-data';
import { getValueFromAsyncStorage, setMultiValuesFromAsyncStorage } from '@/core/stored-values';
import { WindowPlace } from '@/platform/modal-window';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractRecord } from '@/session/records';
import { BottomSheet } from '../bottom-sheet';
import { useBottomSheetStore } from '../bottom-sheet-store';
import { useVerifyViewMessagePay } from './new-method-pay';
import { hideReminders, useVerifyContract, VerifyContractModal } from './verify-contract';

const { KEY_ACTIVE_BIOMETRICS } = GlobalData.StringConstants;
const ACKNOWLEDGED = 'showNewMethodPay-elena';

beforeEach(async () => {
  jest.useFakeTimers();
  hideReminders();
  useBottomSheetStore.getState().closeBottomSheet();
  ObserverContracts.contracts = [{}, {}] as ContractRecord[];
  await setMultiValuesFromAsyncStorage({ user_id: 'elena' });
  render(
    <>
      <VerifyContractModal />
      <BottomSheet />
    </>,
    { wrapper: WindowPlace },
  );
});
afterEach(() => jest.useRealTimers());

const later = () => act(async () => jest.advanceTimersByTime(1300));

const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', { name }));
  });

function shown(): string | undefined {
  if (screen.queryByText('Verifica el contrato ')) return 'contract';
  return screen.queryByText('Entendido') ? 'payment methods' : undefined;
}

const isTold = () => useVerifyViewMessagePay.getState().visibleMessageInfoPay;

test('with several contracts each reminder shows once, one after the other', async () => {
  await act(() => useVerifyContract.getState().open());
  expect(shown()).toBe('contract');
  await press('Continuar');
  expect([shown(), isTold()]).toEqual([undefined, true]);
  await later();
  expect(shown()).toBe('payment methods');
  await press('Entendido');
  expect([shown(), isTold()]).toEqual([undefined, false]);
  expect(await getValueFromAsyncStorage(ACKNOWLEDGED)).toBe(true);

  await act(() => useVerifyContract.getState().open());
  await later();
  expect(shown()).toBeUndefined();
});

test('a home that loads twice changes nothing about that', async () => {
  const { open } = useVerifyContract.getState();
  await act(() => Promise.all([open(), open()]));
  await act(open);
  expect([shown(), isTold()]).toEqual(['contract', false]);
  await press('Continuar');
  await act(open);
  await later();
  await press('Entendido');
  await later();
  expect([shown(), isTold()]).toEqual([undefined, false]);
});

test.each([
  ['the offer of biometric access goes first', { [KEY_ACTIVE_BIOMETRICS]: true }, undefined],
  ['one contract needs no reminder', {}, 'payment methods'],
  ['the account is being deleted', { isDeletingAccount: true }, undefined],
])('%s', async (_, values, expected) => {
  ObserverContracts.contracts = [{}] as ContractRecord[];
  await setMultiValuesFromAsyncStorage(values);
  await act(() => useVerifyContract.getState().open());
  await later();
  expect(shown()).toBe(expected);
});

test('a notice that was read before closes no other sheet', async () => {
  await setMultiValuesFromAsyncStorage({ [ACKNOWLEDGED]: true });
  act(() => useBottomSheetStore.setState({ isVisible: true, content: null }));
  await act(() => useVerifyViewMessagePay.getState().openMessageInfoPay());
  expect(useBottomSheetStore.getState().isVisible).toBe(true);
});

test('the notice counts as gone when another sheet takes its place', async () => {
  await act(() => useVerifyViewMessagePay.getState().openMessageInfoPay());
  await later();
  act(() => useBottomSheetStore.setState({ content: null }));
  expect(isTold()).toBe(false);
});

test('a notice that was about to open does not show after the logout', async () => {
  await act(() => useVerifyViewMessagePay.getState().openMessageInfoPay());
  hideReminders();
  await later();
  expect(shown()).toBeUndefined();
});
