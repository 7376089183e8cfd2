import { act, fireEvent, screen } from '@testing-library/react-native';
import { sleep } from '@/core/time';
import { Button } from '@/kit/button/button';
import { Text } from '@/kit/text/text';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractRecord } from '@/session/records';
import { openScreens } from '../../../test/screen';
import { useBottomSheetStore } from '../bottom-sheet-store';
import { LayoutActions } from '../layout-actions';
import { navigationRef } from '../navigation';
import { press } from './press';
import { useScreenSheets } from './use-screen-sheets';

const CONTRACTS = ['200100', '200300'].map((numContrato) => ({ numContrato }) as ContractRecord);

function Payment() {
  const { openSheet, openNotice } = useScreenSheets();
  const openCards = () => openSheet(<Text>Tus tarjetas</Text>);
  return (
    <>
      <Button text="Tarjeta" caseType="noChange" onPress={openCards} />
      <Button
        text="Cuotas"
        caseType="noChange"
        onPress={() => openSheet(<Text>Tus cuotas</Text>)}
      />
      <Button text="Continuar" caseType="noChange" onPress={press(() => {})} />
      <Button
        text="Ciudad"
        caseType="noChange"
        onPress={press(async () => {
          await sleep(1000);
          openSheet(<Text>Tus ciudades</Text>);
        })}
      />
      <Button
        text="Eliminar"
        caseType="noChange"
        onPress={() =>
          openNotice({ title: '¿Seguro?', textoBtn: 'Sí', onPressBtn: () => void openCards() })
        }
      />
    </>
  );
}

const later = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
const tap = (name: string) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name })));
const shown = () => useBottomSheetStore.getState().isVisible;

beforeEach(() => {
  jest.useFakeTimers();
  ObserverContracts.contractSelected = CONTRACTS[0];
  LayoutActions.notifySideBar('left', false);
  openScreens({ Payment }, { others: ['ConfirmacionPago'] });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['begins something else', () => tap('Continuar')],
  ['goes elsewhere', () => act(() => navigationRef.navigate('ConfirmacionPago', {} as never))],
  ['opens the menu', () => act(() => LayoutActions.notifySideBar('left', true))],
  ['changes his contract', () => act(() => ObserverContracts.notify(CONTRACTS[1]))],
])('a choice opens for nobody who %s before it shows', async (_, pressOn) => {
  await tap('Tarjeta');
  await later(500);
  await pressOn();
  await later(5000);
  expect(shown()).toBe(false);
});

test.each([
  ['another choice', 'Cuotas', 'Tus cuotas'],
  ['the same again, because nothing has happened yet,', 'Tarjeta', 'Tus tarjetas'],
])('who asks for %s waits no longer for that, and sees it once', async (_, next, title) => {
  await tap('Tarjeta');
  await later(1000);
  await tap(next);
  await later(300);
  expect(screen.getByText(title)).toBeOnTheScreen();
  act(useBottomSheetStore.getState().closeBottomSheet);
  await later(5000);
  expect(shown()).toBe(false);

  await tap('Tarjeta');
  await later(1200);
  expect(shown()).toBe(false);
  await later(100);
  expect(shown()).toBe(true);
});

test('a choice that is still being read opens on its own screen alone', async () => {
  await tap('Ciudad');
  await later(1000);
  await later(1000);
  // The press isn't over before the list shows, so who taps on doesn't wait anew.
  await tap('Ciudad');
  await later(300);
  expect(screen.getByText('Tus ciudades')).toBeOnTheScreen();
  act(useBottomSheetStore.getState().closeBottomSheet);

  await tap('Ciudad');
  // An alert or a page may lead elsewhere below the loader.
  act(() => navigationRef.navigate('ConfirmacionPago', {} as never));
  await later(1000);
  await later(1300);
  expect(shown()).toBe(false);
});

test('a question may ask for the next choice and close itself', async () => {
  await tap('Eliminar');
  await later(1300);
  await tap('Sí');
  expect(shown()).toBe(false);
  await later(1300);
  expect(screen.getByText('Tus tarjetas')).toBeOnTheScreen();
});
