import { expect, test } from '@playwright/test';
import { openRoute, resetSandbox, signIn } from './member';

test.beforeEach(resetSandbox);

test('a member pays an older invoice with a saved card, and owes it no more', async ({ page }) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();

  await signIn(page, '10100001', 'Elena');
  await openRoute(page, 'InicioPago');
  await press('Pagar factura');
  await page.getByRole('radio').nth(1).click();
  await press('Continuar');
  await expect(page.getByText('Periodo Facturado')).toBeVisible();
  await press('Continuar');
  await expect(page.getByText('Periodo de facturación')).toBeVisible();
  await page.getByRole('button', { name: 'Pagar', exact: true }).dblclick();
  await expect(page.getByText('Pago exitoso')).toBeVisible();
  await press('Finalizar');

  await press('Pagar factura');
  await expect(page.getByText('$280.000')).toBeVisible();
  await expect(page.getByText('$265.000')).toBeHidden();
});
