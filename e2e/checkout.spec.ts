import { expect, type Page, test } from '@playwright/test';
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

const proceed = (page: Page) => page.getByRole('button', { name: 'Continuar' }).click();

/** As far as the detail of a bill that a card is to pay. */
async function chooseBillAndCard(page: Page): Promise<void> {
  await signIn(page, '10100001', 'Elena');
  await openRoute(page, 'InicioPago');
  await page.getByRole('button', { name: 'Pagar factura' }).click();
  await proceed(page);
  await page.getByRole('button', { name: /^Selecciona tu método de pago/ }).click();
  await page.getByRole('radio', { name: /MASTER CARD/ }).click();
  await page.getByRole('button', { name: 'Aceptar' }).click();
}

test('a press that was meant for the last screen does not pay', async ({ page }) => {
  // Here "Pagar" comes up in the very place of "Continuar".
  await page.setViewportSize({ width: 375, height: 647 });
  await chooseBillAndCard(page);
  await page.getByRole('button', { name: 'Continuar' }).hover();
  const press = async () => {
    await page.mouse.down();
    await page.mouse.up();
  };
  const pay = page.getByRole('button', { name: 'Pagar' });
  while (!(await pay.isVisible())) await press();
  await press();

  // Had she paid, this would lead back from the result, and not to the detail.
  await page.getByRole('button', { name: 'Volver' }).click();
  await expect(page.getByRole('button', { name: 'Continuar' })).toBeVisible();
  const { counts } = await sandboxRecord();
  expect(Object.keys(counts).filter((path) => path.includes('raised-concept'))).toEqual([]);
});

test('a card that was chosen and given up has no part in a payment at the bank', async ({
  page,
}) => {
  const back = () => page.getByRole('button', { name: 'Volver' }).click();

  await chooseBillAndCard(page);
  await proceed(page);
  await expect(page.getByRole('button', { name: 'Pagar' })).toBeVisible();
  for (const _ of ['confirmation', 'detail', 'list']) await back();

  await page.getByRole('button', { name: 'Reactivar contrato' }).click();
  await proceed(page);
  await proceed(page);
  await expect(page.getByLabel('Número de documento')).toHaveValue('10100001');
  await proceed(page);
  await page.getByRole('button', { name: 'Pagar' }).click();
  const bank = page.frameLocator('iframe[title="Página de tu banco"]');
  await bank.getByRole('button', { name: 'Aprobar el pago' }).click();
  await expect(page.getByText('Pago exitoso')).toBeVisible();

  const { log } = await sandboxRecord();
  const payments = log.filter(({ path }: { path: string }) => /raised-concept|modifica/.test(path));
  expect(payments).toHaveLength(1);
  expect(payments[0].payload.requestRecaudoConcepto).not.toHaveProperty('idMetodoPago');
});
