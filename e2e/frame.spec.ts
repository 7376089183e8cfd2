import { expect, test } from '@playwright/test';
import { home, resetSandbox, signIn } from './member';

test.beforeEach(resetSandbox);

test('a member changes his contract in the header, and the page follows', async ({ page }) => {
  await signIn(page, '10100001', 'Elena');
  await page.getByRole('button', { name: 'Contrato: 200100 - 1' }).click();
  await page.getByRole('radio', { name: '200300 - 1' }).click();
  await page.getByRole('button', { name: 'Aceptar' }).click();

  await expect(page.getByRole('heading', { name: 'Cambio de contrato exitoso' })).toBeVisible();
  await page.getByRole('button', { name: 'Continuar' }).click();
  await expect(page.getByRole('button', { name: 'Contrato: 200300 - 1' })).toBeVisible();
  await expect(home(page).getByLabel('Tu contrato')).toContainText('200300');
});

test('the tour leads from the header through the page to the tab bar', async ({ page }) => {
  await signIn(page, '10100001', 'Elena');
  await page.getByRole('button', { name: 'Menú', exact: true }).click();
  await page.getByRole('button', { name: 'Conoce la aplicación' }).click();
  for (const title of ['Menú:', 'Verifica y cambia de plan:', 'Menú de perfil:']) {
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
    await page.getByRole('button', { name: 'Paso siguiente' }).click();
  }
  const last = page.getByRole('heading', { name: 'Accesos rápidos:' });
  await expect(async () => {
    await home(page).getByRole('button', { name: 'Siguiente' }).click({ timeout: 1000 });
    await expect(last).toBeVisible({ timeout: 200 });
  }).toPass();
  await page.getByRole('button', { name: 'Terminar el recorrido' }).click();
  await expect(last).toBeHidden();
});
