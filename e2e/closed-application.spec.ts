import { expect, type Page, test } from '@playwright/test';
import { openRoute, resetSandbox, sandboxRecord, signIn, tellSandbox } from './member';

test.beforeEach(resetSandbox);

const CHARGE = 'raised-concept';

async function countRequests(service: string): Promise<number> {
  const { log } = await sandboxRecord();
  return log.filter(({ path }: { path: string }) => path.includes(service)).length;
}

/** Ends the page at once, as phones do. On a close or reload its script would still see requests fail. */
async function end(page: Page): Promise<void> {
  const process = await page.context().newCDPSession(page);
  const ended = page.waitForEvent('crash');
  process.send('Page.crash').catch(() => {});
  await ended;
}

for (const [moment, service] of [
  ['a charge', CHARGE],
  ['the wait for its result', 'transaction/state'],
]) {
  test(`a member whose application ends during ${moment} learns once that he may have paid`, async ({
    page,
    context,
  }) => {
    await signIn(page, '10100001', 'Elena');
    await openRoute(page, 'InicioPago');
    await page.getByRole('button', { name: 'Pagar factura' }).click();
    await page.getByRole('button', { name: 'Continuar' }).click();
    await page.getByRole('button', { name: 'Continuar' }).click();
    await tellSandbox({ rule: { match: service, do: 'silence' } });
    await page.getByRole('button', { name: 'Pagar' }).click();
    await expect.poll(() => countRequests(service)).toBe(1);
    await end(page);

    const next = await context.newPage();
    await next.goto('/');
    await expect(next.getByText('No pudimos confirmar tu pago')).toBeVisible();
    await expect(next.getByText(/revisa tu historial de pagos/)).toBeVisible();
    await next.getByRole('button', { name: 'Aceptar' }).click();
    await expect(next.getByText('No pudimos confirmar tu pago')).toBeHidden();

    await next.reload();
    await expect(next.getByRole('tab', { name: 'Inicio' })).toBeVisible();
    await expect(next.getByText('No pudimos confirmar tu pago')).toBeHidden();
    expect(await countRequests(CHARGE)).toBe(1);
  });
}
