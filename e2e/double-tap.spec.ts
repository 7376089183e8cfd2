import { expect, type Locator, type Page, test } from '@playwright/test';
import { openRoute, resetSandbox, sandboxRecord, signIn } from './member';

test.beforeEach(async ({ page }) => {
  await resetSandbox();
  // An iPhone's bars: buttons lie elsewhere with them.
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 47, bottom: 34 } });
  await signIn(page, '10100001', 'Elena');
});

/** Taps twice on the same place, whatever lies there by then. */
async function tapTwice(page: Page, control: Locator, aboveMiddle = 0): Promise<void> {
  await control.waitFor();
  // The screen comes to rest while the member reads it.
  await page.waitForTimeout(700);
  await control.hover();
  const box = await control.boundingBox();
  if (!box) throw new Error('Nothing to tap on');
  const place = [box.x + box.width / 2, box.y + box.height / 2 - aboveMiddle] as const;
  await page.mouse.click(...place);
  await page.waitForTimeout(150);
  await page.mouse.click(...place);
  // What the second one has pressed shows a moment later.
  await page.waitForTimeout(500);
}

for (const aboveMiddle of [0, 4]) {
  test(`two taps on "Continuar" accept no automatic payment, ${aboveMiddle} points above its middle`, async ({
    page,
  }) => {
    await openRoute(page, 'InicioPago');
    await page.getByRole('button', { name: 'Pagar factura' }).click();
    await tapTwice(page, page.getByRole('button', { name: 'Continuar' }), aboveMiddle);
    const refusal = page.getByRole('radio', { name: 'No, no deseo programar el pago' });
    await expect(refusal).toBeChecked();
  });
}

test('two taps on a reason delete no account', async ({ page }) => {
  await openRoute(page, 'MisDatos');
  await page.getByRole('button', { name: 'Eliminar cuenta' }).click();
  await page.getByRole('button', { name: 'Continuar' }).click();
  await page.getByRole('combobox', { name: 'Motivo' }).click();
  await tapTwice(page, page.getByRole('radio').first());
  // No loader covers it: nothing is being deleted.
  await page.getByRole('button', { name: 'Eliminar', exact: true }).hover();
  const { counts } = await sandboxRecord();
  expect(Object.keys(counts).filter((path) => path.includes('delete-user'))).toEqual([]);
});
