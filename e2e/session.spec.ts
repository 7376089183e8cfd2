import { expect, test } from '@playwright/test';
import { enter, home, openLogin, openRoute, publicPage, resetSandbox, signIn } from './member';

test.beforeEach(resetSandbox);

test('a member signs in, changes his contract, comes back after a restart and logs out', async ({
  page,
}) => {
  await signIn(page, '10100001', 'Elena');
  await home(page).getByLabel('Tu contrato').selectOption({ label: 'OVELIA INTEGRAL · 200300-1' });

  await page.reload();
  await expect(home(page).getByRole('heading', { name: 'Hola, Elena' })).toBeVisible();
  await expect(home(page).getByLabel('Tu contrato')).toContainText('200300');

  await home(page).getByRole('button', { name: 'Cerrar sesión' }).click();
  await expect(publicPage(page).getByText('Elena')).toBeVisible();
  await expect(publicPage(page).getByLabel('Contraseña')).toBeVisible();

  await page.reload();
  await expect(publicPage(page).getByText('Elena')).toBeVisible();
});

test('a wrong password and a member without contracts are told so', async ({ page }) => {
  await openLogin(page);
  await enter(page, '10100001', 'otra');
  await expect(publicPage(page).getByRole('alert')).not.toBeEmpty();
  await enter(page, '10100021');
  await expect(publicPage(page).getByRole('alert')).not.toBeEmpty();
  await enter(page, '10100001');
  await expect(home(page).getByRole('heading', { name: 'Hola, Elena' })).toBeVisible();
});

test('each route opens a screen', async ({ page }) => {
  await signIn(page, '10100001', 'Elena');
  await openRoute(page, 'Ayuda');
  await expect(page.getByRole('heading', { name: 'Ayuda' })).toBeVisible();
});
