import { expect, test } from '@playwright/test';
import { openRoute, resetSandbox, signIn } from './member';

test.beforeEach(resetSandbox);
test.use({ geolocation: { latitude: 4.65, longitude: -74.08 }, permissions: ['geolocation'] });

test('a member finds a doctor and makes an appointment with him', async ({ page }) => {
  await signIn(page, '10100001', 'Elena');
  await openRoute(page, 'InicioDirectorio');
  await page.getByLabel('Médico o institución').last().fill('centro medico');
  await page.getByRole('button', { name: 'Buscar' }).click();
  await page.getByRole('button', { name: /CENTRO MEDICO LA ARBOLEDA/ }).click();
  await page.getByRole('button', { name: 'Medicina general' }).click();
  await expect(page.getByText('Bogota d.c.')).toBeVisible();
  await page.getByRole('button', { name: 'Solicitar cita' }).click();
  const booking = page.frameLocator('iframe[title="Citas"]');
  await expect(booking.getByRole('heading', { name: 'Agenda tu cita' })).toBeVisible();
});

test('a member sees how far an office is', async ({ page }) => {
  await signIn(page, '10100001', 'Elena');
  await openRoute(page, 'InicioDirectorioOficinas');
  await page.getByRole('combobox', { name: 'Departamento' }).click();
  await page.getByRole('radio', { name: 'Bogota D.C.' }).click();
  await page.getByRole('button', { name: 'Aplicar' }).click();
  const town = page.getByRole('combobox', { name: 'Ciudad' });
  await expect(town).toHaveValue('Bogota d.c.');
  await page.getByRole('button', { name: 'Buscar' }).click();
  await page.getByRole('button', { name: /CHAPINERO/ }).click();
  await page.getByRole('button', { name: 'Ver mapa' }).click();
  const map = page.frameLocator('iframe[title="Mapa de la oficina"]');
  await expect(map.getByText('Estás a 1,9 km en línea recta.')).toBeVisible();
});
