import { expect, type Page } from '@playwright/test';
import { sandbox } from '../tools/addresses';

const SANDBOX = sandbox;
export const PASSWORD = 'Sandbox.2026';

/** The pages of somebody who is not logged in, and the home of somebody who is. */
export const publicPage = (page: Page) => page.frameLocator('iframe[title="Ingreso a Brimora"]');
export const home = (page: Page) => page.frameLocator('iframe[title="Inicio"]');

export async function openLogin(page: Page): Promise<void> {
  await page.goto('/');
  await publicPage(page).getByRole('button', { name: 'Comenzar' }).click();
}

export async function enter(page: Page, number: string, password = PASSWORD, type = 'CC') {
  const form = publicPage(page);
  await form.getByLabel('Tipo de documento').selectOption(type);
  await form.getByLabel('Número de documento').fill(number);
  await form.getByLabel('Contraseña').fill(password);
  await form.getByRole('button', { name: 'Ingresar' }).click();
}

export async function signIn(page: Page, number: string, name: string): Promise<void> {
  await openLogin(page);
  await enter(page, number);
  await expect(home(page).getByRole('heading', { name: `Hola, ${name}` })).toBeVisible();
  await readReminders(page);
}

/** What greets a member after his first login; only those with several contracts see both. */
export async function readReminders(page: Page): Promise<void> {
  const contract = page.getByRole('button', { name: 'Continuar' });
  const payments = page.getByRole('button', { name: 'Entendido' });
  await expect(contract.or(payments)).toBeVisible();
  if (await contract.isVisible()) await contract.click();
  await payments.click();
}

export async function openRoute(page: Page, route: string): Promise<void> {
  await home(page).getByRole('button', { name: route, exact: true }).click();
}

/** Switches of the sandbox: faults, dates, refusals. */
export async function tellSandbox(order: object): Promise<void> {
  await fetch(`${SANDBOX}/sandbox`, { method: 'POST', body: JSON.stringify(order) });
}

export const resetSandbox = () => fetch(`${SANDBOX}/sandbox`, { method: 'DELETE' });

export async function sandboxRecord() {
  return (await fetch(`${SANDBOX}/sandbox`)).json();
}
