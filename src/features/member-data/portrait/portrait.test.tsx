import { act, fireEvent, screen } from '@testing-library/react-native';
import { getValueFromAsyncStorage, removeValueFromAsyncStorage } from '@/core/stored-values';
import { phone } from '../../../../test/device';
import { requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { openScreens } from '../../../../test/screen';
import { Portrait } from './portrait';
import { enviarFoto, noPortrait } from './portrait-change';

useSandbox();

const LARGEST = 4_194_304;
const CHANGED = 'Tu foto quedó actualizada.';
const OTHER_FORMAT = 'El formato del archivo no coincide con los permitidos.';

const MisDatos = () => <Portrait name="Elena" />;
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const shows = async (text: string) =>
  expect(await screen.findByText(text, {}, { timeout: 15_000 })).toBeOnTheScreen();

async function choose(name: string, size = 4) {
  const uri = `/gallery/${name}`;
  phone.files.set(uri, Buffer.alloc(size).toString('base64'));
  phone.picture = {
    uri,
    name,
    type: `image/${name.split('.')[1].toLowerCase()}`,
    width: 4,
    height: 3,
    size,
  };
  await signIn('10100001');
  openScreens({ MisDatos });
  await act(async () => {});
  press('Cambiar tu foto');
  press('Importar desde mi galería');
}

test.each([
  ['yo.PNG', LARGEST, CHANGED],
  ['yo.HEIC', 4, CHANGED],
  ['yo.png', LARGEST + 1, 'El tamaño del archivo no puede superar 4MB.'],
  ['yo.webp', 4, OTHER_FORMAT],
  ['yo.', 4, OTHER_FORMAT],
])(
  '%s of %i bytes',
  async (name, size, expected) => {
    await choose(name, size);
    await shows(expected);
    expect(await requestsTo('update-portrait')).toHaveLength(expected === CHANGED ? 1 : 0);
  },
  20_000,
);

test('a new portrait shows as the company keeps it, and can be removed', async () => {
  await choose('yo.png');
  await shows(CHANGED);
  const kept = `data:image/jpg;base64,${phone.files.get('/gallery/yo.png')}`;
  expect(await getValueFromAsyncStorage('foto_user')).toBe(kept);
  expect(screen.getByRole('img', { name: 'Tu foto' })).toHaveProp('source', { uri: kept });

  press('Cerrar');
  press('Cambiar tu foto');
  await screen.findByText('Eliminar fotografía');
  press('Eliminar fotografía');
  await shows(CHANGED);
  const removed = await getValueFromAsyncStorage('foto_user');
  expect(removed).toMatch(/^data:image\/jpg;base64,./);
  expect(removed).not.toBe(kept);
});

test('who refused the camera on an iPhone is told how to allow it', async () => {
  phone.camera = 'blocked';
  openScreens({ MisDatos });
  await act(async () => {});
  press('Cambiar tu foto');
  press('Tomar fotografía');
  await shows('PERMITIR A BRIMORA EL ACCESO A TUS FOTOS');
  press('ACEPTAR');
  expect(screen.queryByText('Pulsa cámara')).toBeNull();
});

test.each([
  ['refused', { response: { responseCode: 500 }, data: [{ urlImg: 'AAAA' }] }],
  ['answered without a picture', { response: { responseCode: 200 }, data: [{}] }],
])('the portrait stays when the change is %s', async (_, json) => {
  await steer({ rule: { match: 'update-portrait', do: 'body', json } });
  await choose('yo.png');
  const before = await getValueFromAsyncStorage('foto_user');
  await shows('Algo salió mal');
  expect(await getValueFromAsyncStorage('foto_user')).toBe(before);
});

test('without the name of the account no portrait is sent', async () => {
  await signIn('10100001');
  await removeValueFromAsyncStorage('user_id');
  await expect(enviarFoto(noPortrait())).rejects.toThrow('La cuenta no tiene identificador');
  expect(await requestsTo('update-portrait')).toEqual([]);
});
