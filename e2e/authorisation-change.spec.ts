import { expect, test } from '@playwright/test';
import { home, resetSandbox, sandboxRecord, signIn } from './member';

test.beforeEach(resetSandbox);

test('a member extends one authorisation and asks for another provider', async ({ page }) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const go = (name: string) => home(page).getByRole('button', { name }).click();
  const open = (field: string) => page.getByRole('combobox', { name: field }).click();

  await signIn(page, '10100001', 'Elena');
  await go('Mis autorizaciones');
  await go('Cambiar una autorización');
  await go('Elena');
  await press('Detalles de la solicitud 80001');
  await press('Ampliar vigencia de la solicitud 80001');
  await expect(page.getByText(/TERAPIA FISICA INTEGRAL fue renovada exitosamente/)).toBeVisible();
  await press('Aceptar');

  await press('Cambiar prestador de la solicitud 80003');
  await page.getByLabel('Motivo cambio autorización').fill('Me queda muy lejos');
  await page.getByLabel('¿Dónde desea ser atendido?').fill('Clínica del Norte');
  await open('Ciudad donde se prestará el servicio');
  await page.getByRole('radio', { name: 'BOGOTA SUR' }).click();
  await press('Aplicar');
  await open('Fecha en la que programó la cita');
  await page.getByRole('button', { name: 'Mes siguiente' }).click();
  await page.getByRole('button', { name: / 15 de / }).click();
  await press('Aceptar');
  await open('Hora');
  // The wheel selects what it is turned to.
  await page.getByRole('radio', { name: 'Hora 01' }).hover();
  await page.mouse.wheel(0, 140);
  await expect(page.getByRole('radio', { name: 'Hora 03' })).toBeChecked();
  await press('Guardar');
  await press('Continuar');
  await press('Cambiar autorización');
  await expect(page.getByText(/radicado No\. 98765/)).toBeVisible();
  await press('Aceptar');
  await expect(page.getByRole('heading', { name: 'Mis autorizaciones' })).toBeVisible();

  const { log } = await sandboxRecord();
  const filed = log.find(({ path }: { path: string }) => path.endsWith('/submit'));
  expect(filed.payload.descripcion1).toMatch(/Cita programada:15\/\d\d\/\d{4}/);
});
