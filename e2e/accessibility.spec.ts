import { expect, type Page, test } from '@playwright/test';
import axe from 'axe-core';
import { SCREENS } from '../tools/phone/ways';
import { home, publicPage, resetSandbox, signIn, tellSandbox } from './member';

declare global {
  interface Window {
    axe: typeof axe;
  }
}

test.beforeEach(resetSandbox);

const RULES = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];

/** What a screen reader or a keyboard would stumble over. Leaves out hosted pages, which are in frames. */
async function faults(page: Page): Promise<string[]> {
  await page.evaluate(axe.source);
  return page.evaluate(async (runOnly) => {
    const { violations } = await window.axe.run(
      { exclude: ['iframe'] },
      // The colours are the company's. What is new in WCAG 2.2 must be asked for by name.
      {
        runOnly,
        rules: { 'color-contrast': { enabled: false }, 'target-size': { enabled: true } },
      },
    );
    return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
  }, RULES);
}

type Way = { from?: string; params?: object; steps?: ((hand: Hand) => Promise<void>)[] };
type Hand = ReturnType<typeof handOn>;

/** Presses and types what `tools/phone/ways.js` asks for on the way to a screen. */
function handOn(page: Page) {
  const shown = (name: RegExp) => page.getByText(name).filter({ visible: true });
  return {
    async press(name: RegExp) {
      const roles = (['button', 'radio', 'combobox'] as const).map((role) =>
        page.getByRole(role, { name }),
      );
      // The screens below stay in the page, with buttons of the same names.
      await roles
        .reduce((all, one) => all.or(one), page.getByText(name))
        .filter({ visible: true })
        .last()
        .click({ timeout: 15_000 });
      // Until the next screen is there, this one still shows below the loader.
      const loader = page.getByRole('progressbar').filter({ visible: true });
      await expect(loader).toHaveCount(0, { timeout: 15_000 });
    },
    type: (field: RegExp, text: string) => page.getByRole('textbox', { name: field }).fill(text),
    shown,
  };
}

async function arrive(page: Page, route: string): Promise<void> {
  const [text, { from, params = {}, steps = [] } = {}] = SCREENS[route as 'Ayuda'] as [
    RegExp,
    Way?,
  ];
  if (from) await arrive(page, from);
  else {
    await page.getByRole('tab', { name: 'Inicio' }).last().click();
    const fnParams = { type: 'navigate', view: route, params };
    await home(page)
      .getByRole('heading', { name: 'Hola, Elena' })
      .evaluate(
        (_, message) => window.ReactNativeWebView.postMessage(message),
        JSON.stringify({ id: route, type: 'navigate', fnParams }),
      );
  }
  const hand = handOn(page);
  for (const step of steps) await step(hand);
  await expect(hand.shown(text).last()).toBeVisible();
}

/** One screen's faults don't hide another's. */
const softly = expect.configure({ soft: true });

test('no screen has what screen readers and keyboards stumble over', async ({ page }) => {
  test.setTimeout(600_000);
  await signIn(page, '10100001', 'Elena');
  for (const route of Object.keys(SCREENS)) {
    await test.step(route, async () => {
      await arrive(page, route);
      // The screen before this one may still be in the page for a moment.
      await softly.poll(() => faults(page), route).toEqual([]);
    });
  }
});

/** Where the keyboard is, in a page of ours or of others. */
async function focused(page: Page): Promise<string> {
  const names = page.frames().map((frame) =>
    frame
      .evaluate(() => {
        const element = document.activeElement;
        if (!document.hasFocus() || !element || element.matches('body, iframe')) return '';
        const [label] = (element as HTMLInputElement).labels ?? [];
        return element.getAttribute('aria-label') ?? (label ?? element).textContent ?? '';
      })
      // The login's page goes when the home comes.
      .catch(() => ''),
  );
  return (await Promise.all(names)).join('').trim();
}

/** Goes on with the tab key; whoever must press it forty times has lost his way, or was too early. */
const tabTo = (page: Page, name: RegExp): Promise<void> =>
  expect(async () => {
    const passed = [];
    for (let presses = 0; presses < 40; presses += 1) {
      const place = await focused(page);
      if (name.test(place)) return;
      passed.push(place);
      await page.keyboard.press('Tab');
    }
    throw new Error(`The keyboard doesn't come to ${name}, but to ${passed.join(' | ')}`);
  }).toPass({ timeout: 15_000 });

test('a member pays an invoice and changes her contract by keyboard alone', async ({ page }) => {
  test.slow();
  const press = async (name: RegExp, key = 'Enter') => {
    await tabTo(page, name);
    await page.keyboard.press(key);
  };
  const write = async (field: RegExp, text: string) => {
    await tabTo(page, field);
    await page.keyboard.type(text);
  };
  const sees = (text: string | RegExp) =>
    expect(page.getByText(text).filter({ visible: true }).last()).toBeVisible();

  await page.goto('/');
  await expect(publicPage(page).getByRole('button', { name: 'Comenzar' })).toBeVisible();
  await press(/^Comenzar$/);
  await expect(publicPage(page).getByLabel('Contraseña')).toBeVisible();
  await write(/^Número de documento/, '10100001');
  await write(/^Contraseña/, 'Sandbox.2026');
  await press(/^Ingresar$/);
  await sees('Continuar');
  await press(/^Continuar$/);
  await sees('Entendido');
  await press(/^Entendido$/);

  await press(/^Menú$/, ' ');
  await press(/^Opciones de Pagos$/, ' ');
  await expect.poll(() => faults(page), 'the open menu').toEqual([]);
  await press(/^Pagar factura$/);
  await sees('Detalle de pago');
  await press(/^Continuar$/);
  await sees('Periodo Facturado');
  await press(/^Continuar$/);
  await sees('Periodo de facturación');
  // The service can't tell which payments are under way, so the application charges nothing.
  await tellSandbox({ rule: { match: '/transacciones', do: 'status', status: 500, times: 1 } });
  await press(/^Pagar$/);
  await expect.poll(() => focused(page)).toMatch(/^Algo salió mal/);
  await expect.poll(() => faults(page), 'an alert').toEqual([]);
  await page.keyboard.press('Escape');
  await expect.poll(() => focused(page)).toBe('Pagar');
  await press(/^Pagar$/);
  await sees('Pago exitoso');
  await press(/^Finalizar$/);

  await press(/^Brimora Pleno/);
  await sees('Selecciona un contrato');
  // On its way in, the sheet lies over a page that is still there for a screen reader.
  await expect.poll(() => faults(page), 'an open sheet').toEqual([]);
  await press(/200100 - 2/, ' ');
  await press(/^Aceptar$/);
  await sees('Cambio de contrato exitoso');
  await press(/^Continuar$/);
  await sees('Contrato: 200100 - 2');
});
