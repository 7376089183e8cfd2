import type { SecuredDevice } from '@/session/account-services';
import { toSecureDeviceView } from './secure-device-view';

const PLACE = { Departamento: 'Santander', Pais: 'Colombia' };
const UNKNOWN = 'Ubicación, no definida';

const read = (device: Partial<SecuredDevice>) =>
  toSecureDeviceView({
    Plataforma: 'APP',
    'Sistema Operativo': '',
    ...PLACE,
    ...device,
  } as SecuredDevice);

test.each([
  ['APP', 'android-14', '1 sesión en un teléfono Android'],
  ['APP', 'ios-17.4', '1 sesión en un teléfono iOS'],
  ['APP', '', '1 sesión en un teléfono'],
  ['WEB', 'windows-11', '1 sesión en una computadora con Windows'],
  ['WEB', 'macos-14', '1 sesión en una computadora con macOS'],
  ['WEB', '', '1 sesión en una computadora'],
  ['', 'android-14', '1 sesión'],
])('a device of the kind %s with %s is %s', (Plataforma, system, text) => {
  expect(read({ Plataforma, 'Sistema Operativo': system }).messageSession).toBe(text);
});

test.each([
  [PLACE, 'Santander, Colombia'],
  [{ Departamento: UNKNOWN }, UNKNOWN],
  [{ Departamento: '' }, 'Colombia'],
  [{ Departamento: '', Pais: '' }, UNKNOWN],
])('a device at %j is at "%s"', (place, text) => {
  expect(read(place).location).toBe(text);
});
