import { expect, test } from '@playwright/test';
import { openRoute, resetSandbox, signIn } from './member';

test.beforeEach(resetSandbox);

test('a member keeps the card of his child, and orders a printed one', async ({ page }) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  await signIn(page, '10100001', 'Elena');
  await openRoute(page, 'InicioMisDatos');
  await press('Mi carné');
  await press(/Mateo/);
  await expect(page.getByRole('img', { name: 'Carné del documento 10100003' })).toBeVisible();
  const download = page.waitForEvent('download');
  await press('Descargar');
  expect((await download).suggestedFilename()).toContain('Documento_10100003');
  await press('Cerrar');

  await page.getByRole('tab', { name: 'Inicio' }).click();
  await openRoute(page, 'PagoDuplicado');
  await press('Solicitar carnés');
  await press(/^Aumentar los carnés de MATEO/);
  await press('Continuar');
  await expect(page.getByText('Valor neto:')).toBeVisible();
});
