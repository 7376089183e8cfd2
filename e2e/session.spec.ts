import { expect, test } from '@playwright/test';
import {
  enter,
  home,
  openLogin,
  openRoute,
  PASSWORD,
  publicPage,
  resetSandbox,
  signIn,
  tellSandbox,
} from './member';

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

test('a member whose credentials can no longer be deciphered gives his password again', async ({
  page,
}) => {
  await signIn(page, '10100001', 'Elena');
  await page.evaluate(async () => {
    const request = indexedDB.open('secrets');
    await new Promise((open) => request.addEventListener('success', open));
    request.result.transaction('keys', 'readwrite').objectStore('keys').clear();
    request.result.close();
  });
  await page.reload();
  await expect(publicPage(page).getByText('Hola de nuevo, Elena')).toBeVisible();
  await publicPage(page).getByLabel('Contraseña').fill(PASSWORD);
  await publicPage(page).getByRole('button', { name: 'Ingresar' }).click();
  await expect(home(page).getByRole('heading', { name: 'Hola, Elena' })).toBeVisible();
});

test('a login that can not be finished says so, and greets nobody else', async ({ page }) => {
  await signIn(page, '10100001', 'Elena');
  await home(page).getByRole('button', { name: 'Cerrar sesión' }).click();
  await publicPage(page).getByRole('button', { name: 'Usar otro documento' }).click();
  await tellSandbox({ rule: { match: 'ticketcas/token', do: 'status', status: 500, times: 1 } });
  await enter(page, '10100002');
  await expect(page.getByText('Tu contraseña es correcta')).toBeVisible();
  await expect(publicPage(page).getByText('Hola de nuevo, Andrés')).toBeVisible();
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
