import { expect, test } from '@playwright/test';
import { publicPage, resetSandbox, sandboxRecord, signIn, tellSandbox } from './member';

test.beforeEach(resetSandbox);

test('an idle member is warned, and stays or leaves', async ({ page }) => {
  // three seconds to the warning, and the minute of the count-down
  await tellSandbox({ set: { parameters: { TIME_INACTIVITY: '63000' } } });
  await signIn(page, '10100001', 'Elena');
  const sheet = page.getByRole('dialog').filter({ hasText: '¿Sigues ahí?' });

  await expect(sheet).toBeVisible();
  await expect(sheet.getByRole('timer')).toContainText('00:');
  await sheet.getByRole('button', { name: 'Continuar' }).click();
  await expect(sheet).toBeHidden();

  await sheet.getByRole('button', { name: 'Cerrar sesión' }).click();
  await expect(publicPage(page).getByLabel('Contraseña')).toBeVisible();
  await expect(sheet).toBeHidden();
});

test('a session that the ticket server has forgotten ends with one notice', async ({ page }) => {
  await signIn(page, '10100001', 'Elena');
  // Leaves the home first: its own requests would use up the refusals.
  await page.goto('about:blank');
  await tellSandbox({ rule: { match: 'cas/v1/tickets', do: 'status', status: 404, times: 0 } });
  await tellSandbox({ rule: { match: 'Parametros_APP', do: 'status', status: 401, times: 1 } });
  await page.goto('/');

  const sheet = page.getByRole('dialog');
  await expect(sheet.getByRole('heading', { name: 'Inicia Sesión' })).toBeVisible();
  await sheet.getByRole('button', { name: 'Cerrar' }).click();
  await expect(publicPage(page).getByLabel('Contraseña')).toBeVisible();
  await expect(sheet).toBeHidden();
  const { log } = await sandboxRecord();
  expect(log.filter(({ path }: { path: string }) => path.includes('delete-token'))).toHaveLength(1);
});
