import { expect, test } from '@playwright/test';
import { openRoute, resetSandbox, signIn } from './member';

test.beforeEach(resetSandbox);

test('a member buys special vouchers at her bank and finds them among hers', async ({ page }) => {
  await signIn(page, '10100001', 'Elena');
  await openRoute(page, 'InicioVales');
  await page.getByRole('button', { name: 'Comprar vales' }).click();
  await page.getByRole('radio', { name: 'Vale Especial' }).click();
  await page.getByRole('button', { name: 'Continuar' }).click();
  await page.getByRole('button', { name: 'Aumentar los vales' }).click();
  await expect(page.getByText('$121.800')).toBeVisible();
  await page.getByRole('button', { name: /^Selecciona tu método de pago/ }).click();
  await page.getByRole('radio', { name: /PSE/ }).click();
  await page.getByRole('button', { name: 'Aceptar' }).click();
  await page.getByRole('button', { name: 'Continuar' }).click();

  await expect(page.getByLabel('Número de documento')).toHaveValue('10100001');
  await page.getByRole('button', { name: 'Continuar' }).click();
  await page.getByRole('button', { name: 'Pagar' }).click();
  const bank = page.frameLocator('iframe[title="Página de tu banco"]');
  await bank.getByRole('button', { name: 'Aprobar el pago' }).click();
  await expect(page.getByText('Pago exitoso')).toBeVisible();
  await page.getByRole('button', { name: 'Finalizar' }).click();

  await page.getByRole('button', { name: 'Vales disponibles' }).click();
  await page.getByRole('button', { name: 'Más sobre el vale No. 70011' }).click();
  await expect(page.getByText('No. 70012')).toBeVisible();
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Descargar soporte' }).click();
  expect((await download).suggestedFilename()).toBe('Brimora-Soporte-de-Pago-No.70011.pdf');
});
