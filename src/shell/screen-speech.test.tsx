import { act } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { openScreens } from '../../test/screen';
import { useAlertStore } from './alert-store';
import { Loading } from './loading';
import { openRoute } from './navigation';
import { useScreenName } from './screen/use-screen-name';

function Microfront() {
  useScreenName('Inicio');
  return (
    <>
      <Loading />
      <Loading />
    </>
  );
}

test('phones say where the member is and that he waits, once, and break off nothing', async () => {
  jest.useFakeTimers();
  const said = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const hears = (...texts: string[]) => {
    expect(said.mock.calls.map(([text]) => text)).toEqual(texts);
    said.mockClear();
  };
  openScreens({ Microfront }, { next: { Ayuda: Loading } });
  act(() => useAlertStore.getState().showAlert({ title: 'Pago rechazado' }));
  await pass(5000);
  hears();
  act(useAlertStore.getState().closeAlert);
  await pass(999);
  hears('Inicio');
  await pass(5000);
  hears('Cargando');
  // The home goes on loading below.
  act(() => openRoute('Ayuda'));
  await pass(5000);
  hears('Cargando');
  jest.useRealTimers();
});
