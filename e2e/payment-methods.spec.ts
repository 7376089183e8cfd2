import { expect, test } from '@playwright/test';
import { openRoute, resetSandbox, signIn } from './member';

test.beforeEach(resetSandbox);

test('a member saves a card and has it pay her plan', async ({ page }) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  await signIn(page, '10100001', 'Elena');
  await openRoute(page, 'MetodosPago');
  await expect(page.getByRole('radio')).toHaveCount(2);
  await press('Añadir tarjeta');
  const form = page.frameLocator('iframe[title="Tarjeta débito o crédito"]');
  await expect(form.getByText('elena.morales@correo.test')).toBeVisible();
  await form.getByLabel('Número de la tarjeta').fill('5555 5555 5555 4444');
  await form.getByRole('button', { name: 'Guardar tarjeta' }).click();
  await expect(page.getByText('Tarjeta inscrita', { exact: true })).toBeVisible();
  await press(/^Cerrar/);

  await expect(page.getByRole('radio', { checked: true })).toHaveCount(1);
  await press(/^Agregar pago automático, tarjeta MASTER CARD terminada en 4444/);
  await page.getByRole('checkbox', { name: /contrato 200100-1/ }).click();
  await press('Guardar');
  await expect(page.getByText(/ha sido registrado a la tarjeta/)).toBeVisible();
  await page.getByText('Cerrar', { exact: true }).click();

  await press('Opciones');
  await page.getByRole('menuitem', { name: 'Tus últimos pagos' }).click();
  await expect(page.getByText('Valor:').first()).toBeVisible();
  await press('Cerrar');
  await page
    .getByRole('button', { name: /^Eliminar tarjeta, tarjeta MASTER CARD terminada en 4444/ })
    .click();
  await expect(page.getByText(/también se eliminarán todos los contratos/)).toBeVisible();
  await page.getByRole('button', { name: 'Eliminar', exact: true }).dblclick();
  await expect(page.getByRole('radio')).toHaveCount(2);
});
