import { fireEvent, screen } from '@testing-library/react-native';
import { getValueFromAsyncStorage } from '@/core/stored-values';
import { useAuthStore } from '@/session/auth-store';
import { inKeychain } from '@/session/keychain';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { phone } from '../../../../test/device';
import { useQuickTime } from '../../../../test/quick-time';
import { eventsNamed, useSandbox } from '../../../../test/sandbox';
import { openScreens } from '../../../../test/screen';
import { offerBiometricLogin } from './offer';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

useSandbox();
useQuickTime();

const elena = { documentType: 'CC', documentNumber: '10100001', password: 'Sandbox.2026' };
const heading = (name: string) => screen.findByRole('heading', { name });
const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => fireEvent.press(button(name));
/** Longer than the offer and its sheet take. */
const later = () => new Promise((resolve) => setTimeout(resolve, 6000));
const isPending = () => getValueFromAsyncStorage('activeBiometrics');

async function offer(check: boolean) {
  useAuthStore.setState({ userLoggin: true });
  openScreens({ Microfront: () => null });
  await offerBiometricLogin({ check, ...elena });
  expect(await isPending()).toBe(true);
  await heading('¡Verifica tu identidad!');
}

test('a member accepts the terms and enters with his finger from then on', async () => {
  await offer(false);
  expect(button('Permitir')).toBeDisabled();
  fireEvent.press(screen.getByRole('checkbox'));
  press('Permitir');
  await heading('¡Activación exitosa!');
  expect(await inKeychain('CC10100001')).toBe(true);
  expect(await isPending()).toBe(false);
  press('Continuar');
  expect(useBottomSheetStore.getState().isVisible).toBe(false);
});

test('the terms lead back to the offer as it was, or straight on', async () => {
  await offer(true);
  fireEvent.press(screen.getByRole('link', { name: 'Aceptar términos y condiciones' }));
  await screen.findByRole('button', { name: 'Cancelar' });
  press('Cancelar');
  await heading('¡Verifica tu identidad!');
  expect(screen.getByRole('checkbox')).toBeChecked();
  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getByRole('link', { name: 'Aceptar términos y condiciones' }));
  await screen.findByRole('button', { name: 'Cancelar' });
  press('Continuar');
  await heading('¡Activación exitosa!');
  expect(await inKeychain('CC10100001')).toBe(true);
  expect(await isPending()).toBe(true);
});

test('an offer waits for its own login, and goes when that comes to nothing', async () => {
  openScreens({ Microfront: () => null });
  const offered = () => screen.queryByRole('heading', { name: '¡Verifica tu identidad!' });

  useAuthStore.setState({ userLoggin: false, freshLogin: Symbol() });
  await offerBiometricLogin({ check: true, ...elena });
  await later();
  useAuthStore.setState({ freshLogin: undefined });
  useAuthStore.setState({ userLoggin: true, freshLogin: Symbol() });
  await later();
  expect([offered(), await isPending()]).toEqual([null, false]);

  useAuthStore.setState({ userLoggin: false });
  await offerBiometricLogin({ check: true, ...elena });
  await later();
  expect(offered()).toBeNull();
  useAuthStore.setState({ userLoggin: true });
  await heading('¡Verifica tu identidad!');
});

test('who declines keeps his password to himself', async () => {
  await offer(true);
  press('Cerrar');
  await heading('Activación cancelada');
  expect(await inKeychain('CC10100001')).toBe(false);
  const events = await eventsNamed('Registro_TipoIngreso');
  expect(events.map(({ motivo }) => motivo)).toEqual(['sin_otp']);
});

test.each([
  ['FaceID', 'Cualquier rostro'],
  [null, 'Cualquier rostro'],
  ['Face', 'Cualquier huella'],
  ['Iris', 'Cualquier huella'],
] as const)('a phone that reads %s offers: %s', async (biometry, text) => {
  phone.biometry = biometry;
  await offer(true);
  expect(await screen.findByText(new RegExp(text))).toBeOnTheScreen();
});
