import { expect, test } from '@playwright/test';
import { enter, openLogin, openRoute, PASSWORD, publicPage, resetSandbox, signIn } from './member';

test.beforeEach(resetSandbox);

const ORANGE_DOT =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8v5ThPwAG7wKklwQ/bwAAAABJRU5ErkJggg==';

test('a member changes his portrait, and the header shows it', async ({ page }) => {
  await signIn(page, '10100001', 'Elena');
  await openRoute(page, 'InicioMisDatos');
  await page.getByRole('button', { name: 'Mis datos' }).click();
  await expect(page.getByText('Elena Sofía Morales Peña')).toBeVisible();

  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Cambiar tu foto' }).click();
  await page.getByRole('button', { name: 'Importar desde mi galería' }).click();
  const buffer = Buffer.from(ORANGE_DOT, 'base64');
  await (await chooser).setFiles({ name: 'yo.png', mimeType: 'image/png', buffer });

  await expect(page.getByText('Actualización exitosa')).toBeVisible();
  await page.getByRole('button', { name: 'Cerrar' }).click();
  const portrait = page.getByRole('button', { name: 'Tu perfil' }).locator('img');
  await expect(portrait).toHaveAttribute('src', `data:image/jpg;base64,${ORANGE_DOT}`);
});

test('a member changes his password, and later deletes his account', async ({ page }) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();

  await signIn(page, '10100001', 'Elena');
  await openRoute(page, 'MisDatos');
  await press('Editar contraseña');
  await page.getByLabel('Contraseña actual').fill(PASSWORD);
  await page.getByLabel('Nueva contraseña').fill('Otra.Clave.2027');
  await page.getByLabel('Confirmar contraseña').fill('Otra.Clave.2027');
  await press('Guardar');
  await expect(page.getByText('Cambio exitoso')).toBeVisible();
  await press('Cerrar');

  await press('Eliminar cuenta');
  await press('Continuar');
  await page.getByRole('combobox', { name: 'Motivo' }).click();
  await page.getByRole('radio', { name: 'No uso la aplicación' }).click();
  await press('Eliminar');
  await expect(page.getByText('Cuenta elimina')).toBeVisible();
  await press('Aceptar');

  await expect(publicPage(page).getByRole('button', { name: 'Comenzar' })).toBeVisible();
  await openLogin(page);
  await enter(page, '10100001', 'Otra.Clave.2027');
  await expect(publicPage(page).getByText(/no coinciden/)).toBeVisible();
  const stored = await page.evaluate(() => JSON.stringify(localStorage));
  expect(stored).not.toMatch(/elena/i);
});
