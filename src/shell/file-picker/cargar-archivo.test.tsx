import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { GlobalData } from '@/core/global-data';
import { WindowPlace } from '@/platform/modal-window';
import { phone, WINDOW } from '../../../test/device';
import { CargarArchivo, type CargarArchivoProps } from './cargar-archivo';
import { PersonalyCamera } from './personaly-camera';

const screenOf = { getData: jest.fn(), getError: jest.fn(), dismiss: jest.fn() };
const { getData, getError, dismiss } = screenOf;

function open(props: Partial<CargarArchivoProps> = {}) {
  jest.clearAllMocks();
  render(
    <SafeAreaProvider initialMetrics={WINDOW}>
      <WindowPlace>
        <CargarArchivo visibleCargarArchivo {...screenOf} {...props} />
        <PersonalyCamera />
      </WindowPlace>
    </SafeAreaProvider>,
  );
}
const choose = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

function hasDocument(size: number) {
  phone.files.set('/cache/mi factura.pdf', btoa('%PDF'));
  const uri = 'file:///cache/mi%20factura.pdf';
  phone.document = { uri, name: 'mi factura 1.pdf', size, type: 'application/pdf' };
}

function hasPicture() {
  phone.files.set('/gallery/7', btoa('jpeg'));
  phone.picture = {
    uri: '/gallery/7',
    name: null,
    type: 'image/jpeg',
    width: 4,
    height: 3,
    size: 4,
  };
}

it('hands over a document as large as allowed, its name without blanks', async () => {
  hasDocument(4_000_000);
  open();
  choose('Importar desde mis documentos');
  await waitFor(() => expect(getData).toHaveBeenCalled());
  expect(getData.mock.calls[0][0]).toMatchObject({
    image: btoa('%PDF'),
    fileName: 'mifactura1.pdf',
    fileSizeFormat: '3.81 MB',
  });
  expect(getError).not.toHaveBeenCalled();
});

it('refuses a document that is larger by one byte, or that cannot be read', async () => {
  hasDocument(4_000_001);
  open();
  choose('Importar desde mis documentos');
  await waitFor(() => expect(getError.mock.calls).toEqual([['errorMaxSize']]));
  hasDocument(10);
  phone.files.clear();
  choose('Importar desde mis documentos');
  await waitFor(() => expect(getError.mock.calls).toEqual([['errorMaxSize'], [expect.any(Error)]]));
  expect(getData).not.toHaveBeenCalled();
});

it('takes the limit from the remote lists', async () => {
  const { MAX_SIZE_FILE } = GlobalData.StringConstants;
  GlobalData.addStringConstants({ MAX_SIZE_FILE: '1536000' });
  hasDocument(1_536_000);
  open();
  choose('Importar desde mis documentos');
  await waitFor(() => expect(getData).toHaveBeenCalled());
  expect(getData.mock.calls[0][0].fileSizeFormat).toBe('1.46 MB');
  GlobalData.addStringConstants({ MAX_SIZE_FILE });
});

it('closes when the member chooses no document, and stays open when he chooses no picture', async () => {
  open();
  choose('Importar desde mi galería');
  choose('Importar desde mis documentos');
  await waitFor(() => expect(dismiss.mock.calls).toEqual([[]]));
});

it('offers to remove a photograph in place of the documents', () => {
  const deleteImage = jest.fn();
  open({ deleteImage });
  expect(screen.queryByText('Importar desde mis documentos')).toBeNull();
  choose('Eliminar fotografía');
  expect(deleteImage).toHaveBeenCalled();
});

it("hands over a picture of the iPhone's own camera under a name made for it", async () => {
  hasPicture();
  open();
  choose('Tomar fotografía');
  await waitFor(() => expect(getData).toHaveBeenCalled());
  expect(getData.mock.calls[0][0].fileName).toMatch(/^\d{13}\.jpeg$/);
});

it.each<[what: string, props: Partial<CargarArchivoProps>, camera: string]>([
  ['a document', {}, 'back'],
  ['the member himself', { deleteImage: jest.fn() }, 'front'],
])('photographs %s', async (_, props, cameraType) => {
  const launch = jest.spyOn(jest.requireMock('expo-image-picker'), 'launchCameraAsync');
  open(props);
  choose('Tomar fotografía');
  await waitFor(() => expect(launch.mock.calls).toMatchObject([[{ cameraType }]]));
});

describe("where the camera is the application's own", () => {
  beforeAll(() => {
    // An iPhone photographs with its own camera, an Android phone with this one.
    Object.assign(jest.requireActual('@/platform/camera'), { takeSystemPicture: null });
  });

  it('hides while the member photographs', async () => {
    hasPicture();
    const selectOpcionPhotoUser = jest.fn();
    open({ selectOpcionPhotoUser });
    choose('Tomar fotografía');
    await screen.findByRole('button', { name: 'Volver' });
    const shutter = screen.getByRole('button', { name: 'Tomar fotografía' });
    await waitFor(() => expect(shutter).toBeEnabled());
    fireEvent.press(shutter);
    await waitFor(() => expect(getData).toHaveBeenCalled());
    expect(selectOpcionPhotoUser.mock.calls).toEqual([[false], [true]]);
    expect(getData.mock.calls[0][0]).toMatchObject({ image: btoa('jpeg'), type: 'image/jpeg' });
    expect(screen.queryByRole('button', { name: 'Volver' })).toBeNull();
  });

  it('opens the gallery without the camera, and tells how to allow that once nobody asks', async () => {
    jest.replaceProperty(Platform, 'OS', 'android');
    hasPicture();
    phone.camera = 'denied';
    open();
    choose('Tomar fotografía');
    await waitFor(() => expect(getError.mock.calls).toEqual([['permission']]));
    expect(screen.queryByText('Elige permitir')).toBeNull();
    phone.camera = 'blocked';
    choose('Tomar fotografía');
    expect(await screen.findByText('Elige permitir')).toBeOnTheScreen();
    choose('ACEPTAR');
    expect(screen.queryByText('Elige permitir')).toBeNull();
    choose('Importar desde mi galería');
    await waitFor(() => expect(getData).toHaveBeenCalled());
    jest.restoreAllMocks();
  });

  it('says that a device has no camera, and lets the member go back', async () => {
    open();
    choose('Tomar fotografía');
    await screen.findByText('No se encontró la cámara');
    choose('Volver');
    expect(screen.queryByText('No se encontró la cámara')).toBeNull();
  });
});
