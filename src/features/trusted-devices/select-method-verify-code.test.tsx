import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GlobalData } from '@/core/global-data';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { device } from '@/platform/device';
import type { PersonaRecord } from '@/session/records';
import { storedPerson } from '@/session/signed-in-person';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalsData } from '@/shell/modals-data';
import { registerNoticePieces } from '@/shell/notices/pieces';
import { phone } from '../../../test/device';
import { useQuickTime } from '../../../test/quick-time';
import { requestsTo, signIn, useSandbox } from '../../../test/sandbox';
import { openScreens, pressAndGoOn } from '../../../test/screen';
import { EnterSecureCode } from './enter-secure-code';
import { SelectMethodVerifyCode } from './select-method-verify-code';

useSandbox();
useQuickTime();
registerNoticePieces(() => ({ EnterSecureCode, SelectMethodVerifyCode }));
afterEach(() => jest.restoreAllMocks());

async function open(documentNumber: string) {
  await signIn(documentNumber);
  openScreens({ Microfront: () => null });
  LayoutActions.notifyModal(ModalsData('Info', 'codeSecure'));
}

test('who can be reached nowhere sends nothing', async () => {
  await open('10100020');
  expect(await screen.findByRole('button', { name: 'Enviar' })).toBeDisabled();
  expect(screen.queryByRole('radio')).toBeNull();
});

test('a mobile may have come as a number', async () => {
  await signIn('10100001');
  const persona = (await storedPerson()) as PersonaRecord;
  Object.assign(persona.personaNatural.datosBasicos, { celular: 3000100001 });
  await setValueFromAsyncStorage('persona', persona);
  openScreens({ Microfront: () => null });
  LayoutActions.notifyModal(ModalsData('Info', 'codeSecure'));
  expect(await screen.findByRole('radio', { name: '300****001' })).toBeOnTheScreen();
});

test('without a position no code is sent, and the member may try again', async () => {
  jest.replaceProperty(device, 'platform', 'android');
  const { position } = phone;
  phone.position = null;
  await open('10100001');
  await pressAndGoOn('Enviar');
  await screen.findByText('Algo salió mal');
  await pressAndGoOn('Cerrar');

  phone.position = position;
  phone.location = 'denied';
  await pressAndGoOn(/correo/, 'radio');
  await pressAndGoOn('Enviar');
  await screen.findByRole('heading', { name: 'No se podrá registrar' });
  expect(await requestsTo('get-verification-code')).toHaveLength(0);

  // He has only closed the phone's question, which counts as a refusal until he is asked again.
  Object.assign(phone, { location: 'blocked', locationAnswer: 'granted' });
  await pressAndGoOn('Permitir');
  await screen.findByRole('heading', { name: 'Revisa tu correo' });
  const [{ payload }] = await requestsTo('get-verification-code');
  expect(payload).toEqual({
    documentType: 'CC',
    documentNumber: '10100001',
    methodContactMail: true,
    methodContactMovil: false,
    messageKey: 'registerDevice',
  });
});

test('another code may be asked for once the count-down has run out', async () => {
  GlobalData.addStringConstants({ RESEND_VERIFICATION_CODE_TIMEOUT: '20' });
  await open('10100001');
  await pressAndGoOn('Enviar');
  const name = 'No recibí el código de confirmación';
  const resend = await screen.findByRole('button', { name, disabled: true });
  const [box] = screen.getAllByLabelText(/^Carácter/);
  fireEvent.changeText(box, '7');
  await waitFor(() => expect(resend).toBeEnabled());
  fireEvent.press(resend);
  expect(resend).toBeDisabled();
  expect(box).toHaveProp('value', '');
  await waitFor(() => expect(resend).toBeEnabled());
  expect(await requestsTo('get-verification-code')).toHaveLength(2);
});
