import { expect, test } from '@playwright/test';
import { home, resetSandbox, sandboxRecord, signIn } from './member';

test.beforeEach(resetSandbox);

test('a mother asks for an authorisation for her son, and finds her own', async ({ page }) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
  const go = (name: string) => home(page).getByRole('button', { name }).click();
  const pick = async (field: string, option: string, button: string) => {
    await page.getByRole('combobox', { name: field }).click();
    await page.getByRole('radio', { name: option }).click();
    await press(button);
  };

  await signIn(page, '10100001', 'Elena');
  await go('Mis autorizaciones');
  await go('Solicitar una autorización');
  await go('Mateo');
  await pick('Servicio', 'Otros servicios', 'Aceptar');
  await page.getByLabel('¿Dónde fuiste atendido?').fill('Clínica del Parque');
  await pick('¿En que ciudad se prestará el servicio?', 'MEDELLIN', 'Aplicar');
  const chooser = page.waitForEvent('filechooser');
  await press('Agregar un archivo');
  await press('Importar desde mis documentos');
  const buffer = Buffer.from('%PDF-1.4');
  await (await chooser).setFiles({ name: 'ORDEN.PDF', mimeType: 'application/pdf', buffer });
  await press('Continuar');
  await press('Enviar');
  await expect(page.getByText(/radicada exitosamente con el No\. \d+/)).toBeVisible();
  const { log } = await sandboxRecord();
  const filed = log.find(({ path }: { path: string }) => path.includes('radicacion'));
  expect(filed.payload.persona.nombre).toContain('MATEO');

  await press('Aceptar');
  await press('Cerrar');
  await go('Consultar autorizaciones');
  await go('Elena');
  await page.getByLabel('Buscar autorización').fill('terapia');
  await press('Ver detalle de TERAPIA FISICA INTEGRAL');
  await expect(page.getByText('Presentarse en ayunas')).toBeVisible();
});
