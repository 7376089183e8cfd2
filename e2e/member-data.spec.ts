import { expect, test } from '@playwright/test';
import { openRoute, resetSandbox, signIn } from './member';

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
  const portrait = page.getByRole('button', { name: 'Tu perfil' }).locator('img');
  await expect(portrait).toHaveAttribute('src', `data:image/jpg;base64,${ORANGE_DOT}`);
});
