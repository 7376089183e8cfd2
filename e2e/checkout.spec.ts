import { expect, test } from '@playwright/test';
import { openRoute, resetSandbox, sandboxRecord, signIn } from './member';

test.beforeEach(resetSandbox);

test('a member orders a card and pays for it at her bank', async ({ page }) => {
  await signIn(page, '10100001', 'Elena');
  await openRoute(page, 'PagoDuplicado');
  await page.getByRole('button', { name: 'Solicitar carnés' }).click();
  await page.getByRole('button', { name: /^Aumentar los carnés de ELENA/ }).click();
  await page.getByRole('button', { name: 'Continuar' }).click();
  await page.getByRole('button', { name: /^Selecciona tu método de pago/ }).click();
  await page.getByRole('radio', { name: /PSE/ }).click();
  await page.getByRole('button', { name: 'Aceptar' }).click();
  await page.getByRole('button', { name: 'Continuar' }).click();

  await expect(page.getByLabel('Número de documento')).toHaveValue('10100001');
  await page.getByRole('button', { name: 'Continuar' }).click();
  await expect(page.getByText('Total carnés')).toBeVisible();
  await page.getByRole('button', { name: 'Pagar' }).dblclick();

  const bank = page.frameLocator('iframe[title="Página de tu banco"]');
  await bank.getByRole('button', { name: 'Aprobar el pago' }).click();
  await expect(page.getByText('Pago exitoso')).toBeVisible();
  const { counts } = await sandboxRecord();
  const paths = Object.keys(counts).filter((path) => path.includes('raised-concept'));
  expect(paths.map((path) => counts[path])).toEqual([1]);

  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Descargar comprobante' }).click();
  expect((await download).suggestedFilename()).toBe('soporte_7001.pdf');
});

test('a card that was chosen and given up has no part in a payment at the bank', async ({
  page,
}) => {
  const choose = async (card: RegExp) => {
    await page.getByRole('button', { name: /^Selecciona tu método de pago/ }).click();
    await page.getByRole('radio', { name: card }).click();
    await page.getByRole('button', { name: 'Aceptar' }).click();
  };
  const proceed = () => page.getByRole('button', { name: 'Continuar' }).click();
  const back = () => page.getByRole('button', { name: 'Volver' }).click();

  await signIn(page, '10100001', 'Elena');
  await openRoute(page, 'InicioPago');
  await page.getByRole('button', { name: 'Pagar factura' }).click();
  await proceed();
  await choose(/MASTER CARD/);
  await proceed();
  await expect(page.getByRole('button', { name: 'Pagar' })).toBeVisible();
  for (const _ of ['confirmation', 'detail', 'list']) await back();

  await page.getByRole('button', { name: 'Reactivar contrato' }).click();
  await proceed();
  await proceed();
  await expect(page.getByLabel('Número de documento')).toHaveValue('10100001');
  await proceed();
  await page.getByRole('button', { name: 'Pagar' }).click();
  const bank = page.frameLocator('iframe[title="Página de tu banco"]');
  await bank.getByRole('button', { name: 'Aprobar el pago' }).click();
  await expect(page.getByText('Pago exitoso')).toBeVisible();

  const { log } = await sandboxRecord();
  const payments = log.filter(({ path }: { path: string }) => /raised-concept|modifica/.test(path));
  expect(payments).toHaveLength(1);
  expect(payments[0].payload.requestRecaudoConcepto).not.toHaveProperty('idMetodoPago');
});
