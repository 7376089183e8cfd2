/*
 * Drives the deletion screen as a member would, against the sandbox, and then looks at what is
 * left on the phone, what was requested and what was reported. Each test starts signed in as the
 * same member with the screen freshly opened. The logout is replaced by a mock, so the tests can
 * tell when the session would end.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { getPass, savePass } from '@/session/keychain';
import { onCloseSession } from '@/shell/close-session';
import { ObserverConnection } from '@/shell/observer-connection';
import { app } from '../../../../sandbox/app';
import { PASSWORD } from '../../../../sandbox/people';
import { setOnline } from '../../../../test/device';
import { useQuickTime } from '../../../../test/quick-time';
import { eventsNamed, requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { openScreens, press, pressAndGoOn } from '../../../../test/screen';
import { MotivoEliminarCuenta } from './motivo-eliminar-cuenta';

useSandbox();
useQuickTime();

/**
 * Registered once for the whole file, which is why its calls are cleared before each test.
 */
const logout = jest.fn(async () => {});
onCloseSession(logout);

const deletion = () => screen.getByRole('button', { name: 'Eliminar' });

/**
 * Opens the list first, as the reasons are there to press only while it is open.
 */
async function choose(reason: string) {
  await pressAndGoOn('Motivo', 'combobox');
  await pressAndGoOn(reason, 'radio');
}

beforeEach(async () => {
  logout.mockClear();
  await signIn('10100001');
  openScreens({ MotivoEliminarCuenta });
});

test('the account goes, then everything that the phone knows of the member', async () => {
  // One more key about a person. It matches the pattern below, so the test fails if the deletion
  // leaves it behind.
  await setValueFromAsyncStorage('personaCoverage', { id: '1' });
  await choose('Otro motivo');
  fireEvent.changeText(screen.getByLabelText('Ingresa el motivo'), 'Me voy a vivir a Quito');
  fireEvent.press(deletion());
  // A second press straight after the first: the list of delete-user requests further down must
  // still hold one entry.
  fireEvent.press(deletion());
  expect(await screen.findByText('Cuenta elimina')).toBeOnTheScreen();
  // The notice comes back after a moment without a connection.
  setOnline(false);
  await screen.findByText('Sin conexión a internet');
  setOnline(true);
  expect(await screen.findByText('Cuenta elimina')).toBeOnTheScreen();
  // Read while the notice is still open, so the forgetting is shown not to wait for the logout.
  const left = await AsyncStorage.getAllKeys();
  expect(left.filter((key) => /person|contrat|identifi|user_id|documento|foto/i.test(key))).toEqual(
    [],
  );
  // The session must outlast the notice, even after the connection has gone and come back; it ends
  // once "Aceptar" is pressed.
  expect(logout).not.toHaveBeenCalled();

  await press('Aceptar');
  await waitFor(() => expect(logout).toHaveBeenCalledWith(true));

  const requests = await requestsTo('delete-user');
  expect(requests.map(({ payload }) => payload)).toEqual([
    { channel: 1, documentNumber: '10100001', documentType: 'CC' },
  ]);
  expect(await eventsNamed('eliminar_cuenta')).toMatchObject([
    { motivo: 'Otro motivo', otroMotivo: 'Me voy a vivir a Quito' },
  ]);
  // The sandbox reports the mails it has received, so this checks the filled subject and the name
  // in the message.
  const { mails } = await (await app.request('/sandbox')).json();
  expect(mails).toMatchObject([{ subject: 'Eliminación de cuenta CC 10100001' }]);
  expect(mails[0].message).toContain('Elena Sofía Morales Peña');
});

test('the fingers of all others go on opening their accounts', async () => {
  const password = 'Clave.De.Raquel.1';
  await savePass({ documentType: 'CC', documentNumber: '10100020', password });
  // Both passwords are on the same phone. Only the one under the deleted member's document may go.
  await savePass({ documentType: 'CC', documentNumber: '10100001', password: PASSWORD });
  await choose('No uso la aplicación');
  fireEvent.press(deletion());
  await screen.findByText('Cuenta elimina');
  expect(await getPass('CC10100020')).toBe(password);
  expect(await getPass('CC10100001')).toBe(false);
});

test('a notice that is not sent keeps nobody signed in without an account', async () => {
  // The mail goes out after the account is deleted, so its failure must neither hide the success
  // notice nor look like a failed deletion.
  await steer({ rule: { match: 'singleSent', do: 'status', status: 500, times: 0 } });
  await choose('No uso la aplicación');
  fireEvent.press(deletion());
  expect(await screen.findByText('Cuenta elimina')).toBeOnTheScreen();
});

// A 500 is a plain refusal and gets the general message. After a 504 or a web page nobody knows
// whether the account still exists, so the member is told that it may be gone.
test.each([
  ['refused', { do: 'status', status: 500 }, 'Algo salió mal'],
  ['not answered', { do: 'status', status: 504 }, /^Es posible que tu cuenta ya esté eliminada/],
  ['answered with a web page', { do: 'html' }, /^Es posible que tu cuenta ya esté eliminada/],
])('an account whose deletion is %s stays on the phone', async (_, fault, told) => {
  await steer({ rule: { match: 'delete-user', ...fault } });
  await choose('No uso la aplicación');
  fireEvent.press(deletion());
  expect(await screen.findByText(told)).toBeOnTheScreen();
  // The mark is written after the request has succeeded, so none may be there after a failure.
  expect(await AsyncStorage.getItem('isDeletingAccount')).toBeNull();
  // The choice survives the failure, and the member can press again.
  expect(deletion()).toBeEnabled();
});

test('a reason comes first, in ten to a hundred letters when it is an own one', async () => {
  await screen.findByRole('combobox', { name: 'Motivo' });
  expect(deletion()).toBeDisabled();
  await choose('Otro motivo');
  const field = screen.getByLabelText('Ingresa el motivo');
  // Just outside both limits: "muy corto" has nine characters, and the other text has 101.
  for (const [text, message] of [
    ['muy corto', 'El mensaje debe contener mínimo 10 caracteres.'],
    ['x'.repeat(101), /El número de caracteres es mayor al permitido/],
  ] as const) {
    fireEvent.changeText(field, text);
    expect(screen.getByText(message)).toBeOnTheScreen();
    expect(screen.getByText(`${text.length}/100`)).toBeOnTheScreen();
    expect(deletion()).toBeDisabled();
  }
  // The space at the end counts, which makes ten characters and enables the button.
  fireEvent.changeText(field, 'muy corto ');
  expect(deletion()).toBeEnabled();

  // Sets the flag that the form reads when pressed. The press clears the choice, which disables
  // the button, and no request goes out.
  ObserverConnection.isConnected = false;
  fireEvent.press(deletion());
  expect(deletion()).toBeDisabled();
  // The flag is shared by the whole file, so it is put back for whatever runs next.
  ObserverConnection.isConnected = true;
  expect(await requestsTo('delete-user')).toEqual([]);
});
