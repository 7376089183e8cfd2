import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { phone } from '../../../test/device';
import { useQuickTime } from '../../../test/quick-time';
import {
  eventsNamed,
  holdBack,
  requestsTo,
  signIn,
  steer,
  useSandbox,
} from '../../../test/sandbox';
import { openScreens, shows } from '../../../test/screen';
import { CertificateTravelInsurance } from './certificate-travel-insurance';

useSandbox();
useQuickTime();

const box = (name: string) => screen.getByRole('checkbox', { name });
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

async function open() {
  await signIn('10100001');
  openScreens({ certificateTravelInsurance: CertificateTravelInsurance });
  await shows('Generar');
}

const ELENA = 'Elena Sofia Morales Pena';
const MATEO = 'Mateo Vargas Morales';

test('each traveller gets a file for each language, in the order of the list', async () => {
  await open();
  // The first one's answers come last.
  const answer = await holdBack('get-certificate-travel');
  for (const name of [MATEO, ELENA, 'Inglés']) fireEvent.press(box(name));
  press('Generar');
  await waitFor(async () => {
    const requests = await requestsTo('get-certificate-travel');
    expect(requests.map(({ status }) => status)).toEqual([0, 200, 200]);
  });
  await answer();
  await shows('Archivo descargado');
  press('Cerrar');
  const rows = await screen.findAllByText(/^Certificado-Bm-/);
  const files = rows.map(({ props }) => props.children);
  expect(files).toEqual([
    'Certificado-Bm-10100001-spanish.pdf',
    'Certificado-Bm-10100001-english.pdf',
    'Certificado-Bm-10100003-spanish.pdf',
    'Certificado-Bm-10100003-english.pdf',
  ]);
  expect(await eventsNamed('success_travel_certificates')).toHaveLength(1);
  for (const name of [MATEO, ELENA, 'Inglés']) {
    expect(screen.getByRole('checkbox', { name, hidden: true })).not.toBeChecked();
  }
});

test('nobody waits for the portraits', async () => {
  await steer({ rule: { match: 'get-portraits', do: 'silence' } });
  await open();
  fireEvent.press(box(MATEO));
  press('Generar');
  await shows('Archivo descargado');
});

test('needs a traveller and a language', async () => {
  await open();
  press('Generar');
  await shows('Selecciona el usuario que deseas consultar');
  press('Aceptar');
  fireEvent.press(box(ELENA));
  fireEvent.press(box('Español'));
  press('Generar');
  await shows('Selecciona el idioma del certificado.');
  expect(await requestsTo('get-certificate-travel')).toEqual([]);
});

test('who has no certificate takes nobody else’s away', async () => {
  await open();
  const json = { data: [] };
  await steer({ rule: { match: 'get-certificate-travel', do: 'body', json, times: 1 } });
  fireEvent.press(box(ELENA));
  fireEvent.press(box(MATEO));
  press('Generar');
  await shows('Error al descargar el archivo');
  expect(phone.files.size).toBe(1);
});

test('one failure saves nothing, and the choice stays for another try', async () => {
  await open();
  await steer({ rule: { match: 'get-certificate-travel', do: 'status', status: 500, times: 1 } });
  fireEvent.press(box(ELENA));
  fireEvent.press(box(MATEO));
  press('Generar');
  await shows('Algo salió mal');
  expect(phone.files.size).toBe(0);
  expect(box(MATEO)).toBeChecked();
});
