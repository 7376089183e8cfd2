import { expect, test } from '@playwright/test';
import { openRoute, resetSandbox, signIn } from './member';

test.beforeEach(resetSandbox);

test('a member activates the travel insurance for his family and takes the certificates along', async ({
  page,
}) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const choose = (name: string) => page.getByRole('checkbox', { name }).click();
  await signIn(page, '10100001', 'Elena');
  await openRoute(page, 'indexMyInsurance');
  await press('Activar seguro de viaje');
  await page.getByLabel('Nombres y apellidos').fill('Rosa Peña');
  await page.getByLabel('Teléfono').fill('3001112233');
  await page.getByLabel('Correo electrónico').fill('rosa@correo.test');
  await press('Continuar');
  await choose('Elena Sofia Morales Pena');
  await choose('Mateo Vargas Morales');
  await press('Activar');
  await expect(page.getByText('ZV10100001')).toBeVisible();
  await press('Aceptar');
  await expect(page.getByText('Países con restricciones')).toBeVisible();
  await press('Aceptar');

  await press('Volver');
  await press('Certificado de seguro de viaje');
  await choose('Mateo Vargas Morales');
  await choose('Inglés');
  const download = page.waitForEvent('download');
  await press('Generar');
  expect((await download).suggestedFilename()).toMatch(/^Certificado-Bm-10100003-.*\.pdf$/);
  await expect(page.getByText('Archivo descargado').last()).toBeVisible();
});
