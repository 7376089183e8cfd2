import { act, fireEvent, screen } from '@testing-library/react-native';
import { getValueFromAsyncStorage } from '@/core/stored-values';
import { getPass, savePass } from '@/session/keychain';
import { PASSWORD } from '../../../../sandbox/people';
import { phone } from '../../../../test/device';
import { useQuickTime } from '../../../../test/quick-time';
import { eventsNamed, requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { openRoutes, openScreens, press, shows } from '../../../../test/screen';
import { EditarPassword } from './editar-password';

useSandbox();
useQuickTime();

const MisDatos = () => null;
const NEW = 'Otra.Clave.2027';
const ELENA = { documentType: 'CC', documentNumber: '10100001' };

async function fill(current: string, next: string, confirmation = next) {
  fireEvent.changeText(await screen.findByLabelText('Contraseña actual'), current);
  fireEvent.changeText(screen.getByLabelText('Nueva contraseña'), next);
  fireEvent.changeText(screen.getByLabelText('Confirmar contraseña'), confirmation);
}

beforeEach(async () => {
  await signIn('10100001');
  openScreens({ MisDatos, EditarPassword });
});

test('a new password is sent enciphered, and the finger opens with it from then on', async () => {
  await savePass({ ...ELENA, password: PASSWORD });
  await fill(PASSWORD, NEW);
  await press('Guardar');
  await shows('Cambio exitoso');
  expect(screen.getByLabelText('Nueva contraseña')).toHaveProp('value', '');

  const [{ payload }] = await requestsTo('update-password');
  expect(payload).toMatchObject({ ...ELENA, userId: 'CC10100001' });
  expect(JSON.stringify(payload)).not.toContain(NEW);
  expect(await getPass('CC10100001')).toBe(NEW);
  expect(await getValueFromAsyncStorage('valityDays')).toEqual(expect.any(Number));
  expect(await eventsNamed('success_change_password')).toMatchObject([{ usuario: 'CC10100001' }]);

  await press('Cerrar');
  expect(openRoutes()).toEqual(['MisDatos']);
});

test('what fails after the change does not hide it, and nobody gets a credential unasked', async () => {
  await steer({ rule: { match: 'is-valid-person', do: 'status', status: 500, times: 0 } });
  await fill(PASSWORD, NEW);
  await press('Guardar');
  await shows('Cambio exitoso');
  expect([...phone.credentials.values()]).not.toContain(NEW);
});

test.each([
  ['a change whose answer is lost is a change', { carriedOut: true }, {}, 'Cambio exitoso', NEW],
  ['a change that was lost has changed nothing', {}, {}, 'Algo salió mal', PASSWORD],
  [
    'when nobody knows which password holds, the finger sends none',
    { carriedOut: true },
    { rule: { match: 'is-valid-person', do: 'drop' } },
    'No sabemos si tu contraseña cambió',
    false,
  ],
])('%s', async (_, fault, other, expected, behindFinger) => {
  await savePass({ ...ELENA, password: PASSWORD });
  await steer({ rule: { match: 'update-password', do: 'status', status: 502, ...fault } });
  await steer(other);
  await fill(PASSWORD, NEW);
  await press('Guardar');
  await shows(expected);
  expect(await getPass('CC10100001')).toBe(behindFinger);
});

test.each([
  ['a wrong current password', 'Equivocada.1', undefined, /La contraseña actual no coincide/],
  ['the same as before', PASSWORD, 403, /no puede ser igual a la anterior/],
  ['a failure', PASSWORD, 500, 'Algo salió mal'],
])('%s is told, and the texts stay', async (_, current, responseCode, expected) => {
  if (responseCode) {
    const json = { response: { responseCode } };
    await steer({ rule: { match: 'update-password', do: 'body', json } });
  }
  await fill(current, NEW);
  await press('Guardar');
  await shows(expected);
  expect(screen.getByLabelText('Nueva contraseña')).toHaveProp('value', NEW);
});

test.each([
  ['Corta.1', undefined, /Consulta la fortaleza de la contraseña/],
  ['Con blanco.2027', undefined, 'Tu contraseña no puede contener espacios en blanco'],
  [PASSWORD, undefined, /no puede ser igual a la anterior/],
  [`${NEW}${'x'.repeat(36)}`, undefined, /El número de caracteres es mayor al permitido/],
  [NEW, 'Otra.Clave.2028', /Las contraseñas no coinciden/],
])('%s, confirmed with %s, is not sent', async (next, confirmation, expected) => {
  await fill(PASSWORD, next, confirmation);
  await shows(expected);
  await press('Guardar');
  expect(await requestsTo('update-password')).toEqual([]);
});

test('a password manager fills in both fields at once, and no text is lost', async () => {
  const labels = ['Nueva contraseña', 'Confirmar contraseña'];
  const fields = await Promise.all(labels.map((label) => screen.findByLabelText(label)));
  act(() => {
    for (const field of fields) {
      fireEvent.changeText(field, NEW);
      fireEvent(field, 'blur');
    }
  });
  for (const label of labels) expect(screen.getByLabelText(label)).toHaveProp('value', NEW);
  expect(screen.queryByText(/no coinciden/)).toBeNull();
});

test('a mismatch ends when either field is put right, and a weak password explains itself', async () => {
  await fill(PASSWORD, NEW, 'Otra.Clave.2028');
  fireEvent.changeText(screen.getByLabelText('Nueva contraseña'), 'Otra.Clave.2028');
  expect(screen.queryByText(/no coinciden/)).toBeNull();

  fireEvent.changeText(screen.getByLabelText('Nueva contraseña'), 'debil');
  fireEvent.press(screen.getByRole('link', { name: 'AQUÍ' }));
  await shows('Fortaleza de la contraseña');
});
