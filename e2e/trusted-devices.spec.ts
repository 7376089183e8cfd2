import { expect, test } from '@playwright/test';
import {
  enter,
  home,
  openLogin,
  openRoute,
  publicPage,
  readReminders,
  resetSandbox,
} from './member';

test.beforeEach(resetSandbox);
test.use({ permissions: ['geolocation'], geolocation: { latitude: 4.711, longitude: -74.0721 } });

test('a member trusts his phone, enters with his finger, and takes it all back', async ({
  page,
}) => {
  test.slow();
  const sheet = page.getByRole('dialog');
  const press = (name: string) => sheet.getByRole('button', { name }).click();
  const title = (name: string) => sheet.getByRole('heading', { name });
  const withFinger = publicPage(page).getByRole('button', { name: 'Usar mi huella o mi rostro' });

  await openLogin(page);
  await publicPage(page).getByLabel('La próxima vez').check();
  await enter(page, '10100001');
  // The offer leaves the member a moment to arrive.
  await expect(title('¡Verifica tu identidad!')).toBeVisible({ timeout: 15_000 });
  await sheet.getByRole('checkbox').check();
  await press('Permitir');
  await expect(title('¡Activación exitosa!')).toBeVisible();
  await press('Continuar');
  await readReminders(page);

  await openRoute(page, 'SecureDevices');
  await page.getByRole('button', { name: 'Agregar este dispositivo' }).click();
  await press('Aceptar');
  await press('Enviar');
  await sheet.getByLabel('Carácter 1 de 6').click();
  await page.keyboard.type('123456');
  await press('Aceptar');
  await expect(title('Dispositivo registrado como seguro')).toBeVisible();
  await press('Aceptar');
  await expect(page.getByRole('button', { name: 'Agregar este dispositivo' })).toBeDisabled();

  await page.getByRole('button', { name: 'Volver' }).click();
  await home(page).getByRole('button', { name: 'Cerrar sesión' }).click();
  await withFinger.click();
  await page.getByRole('button', { name: 'Escanea tu huella ✓' }).click();
  await page.getByRole('button', { name: 'Continuar' }).click();

  await openRoute(page, 'SecureDevices');
  await page.getByRole('button', { name: 'Última página' }).click();
  await page.getByRole('button', { name: 'Detalles de Chrome' }).click();
  await page.getByRole('button', { name: 'Eliminar dispositivo' }).click();
  await press('Aceptar');
  await expect(title('Dispositivo eliminado')).toBeVisible();
  await press('Aceptar');
  await expect(page.getByRole('button', { name: 'Agregar este dispositivo' })).toBeEnabled();

  await page.getByRole('button', { name: 'Volver' }).click();
  await home(page).getByRole('button', { name: 'Cerrar sesión' }).click();
  await expect(publicPage(page).getByLabel('Contraseña')).toBeVisible();
  await expect(withFinger).toBeHidden();
});
