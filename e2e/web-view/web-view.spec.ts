import { join } from 'node:path';
import { expect, type Page, test } from '@playwright/test';
import { buildSync } from 'esbuild';
import type { WebViewProps } from '../../src/platform/web-view-props';
import { pageText } from '../../tools/build-pages';

// Nothing listens at these addresses: the test itself answers for them.
const APP = 'http://localhost:5001';
const PAGES = 'http://localhost:5002';
const STRANGER = 'http://stranger.example';

const harness = buildSync({
  entryPoints: [join(__dirname, 'harness.tsx')],
  bundle: true,
  write: false,
  jsx: 'automatic',
  alias: { 'react-native': 'react-native-web' },
  resolveExtensions: ['.web.tsx', '.tsx', '.ts', '.js'],
  define: { 'process.env.NODE_ENV': '"production"' },
}).outputFiles[0].text;

const frameScript = pageText(join(__dirname, '../../src/platform/web-view-frame.page.ts'));

const hostedPage = (status: number) => `<!doctype html>
  <script data-status="${status}">${frameScript}</script>
  <script>
    window.ReactNativeWebView?.postMessage(navigator.userAgent + ' ' + window.given);
  </script>
  <a href="/next">Next</a> <a href="/unreachable">Gone</a> <a href="${STRANGER}/">Elsewhere</a>`;

/** Waits until the application has heard exactly this since the last check. */
async function hears(page: Page, expected: unknown[][]) {
  await expect.poll(() => page.evaluate(() => window.harness.heard)).toEqual(expected);
  await page.evaluate(() => window.harness.heard.splice(0));
}

const show = (page: Page, props: WebViewProps, home?: string) =>
  page.evaluate(([props, home]) => window.harness.show(props, home), [props, home] as const);

const tell = (page: Page, what: 'reload' | 'goBack') =>
  page.evaluate((what) => window.harness.view.current?.[what](), what);

test.beforeEach(async ({ page, context }) => {
  await context.route('**/*', (route) => {
    const { origin, pathname } = new URL(route.request().url());
    const html = (body: string, status = 200) =>
      route.fulfill({ status, contentType: 'text/html', body });
    if (origin === APP) return html(`<!doctype html><body><script>${harness}</script>`);
    if (origin === STRANGER) {
      const name = JSON.stringify({ script: 'document.title = "stolen"' }).replaceAll(
        '"',
        '&quot;',
      );
      return html(`<iframe name="${name}" src="${PAGES}/one"></iframe>`);
    }
    if (pathname === '/unreachable') return route.abort('connectionrefused');
    return html(hostedPage(pathname === '/broken' ? 500 : 200), pathname === '/broken' ? 500 : 200);
  });
  await page.goto(APP);
});

test('a page gets its boot data first and talks with the application', async ({ page }) => {
  const frame = page.frameLocator('iframe');
  const started = (path: string, given = '7') => [
    ['address', PAGES + path],
    ['message', `boot ${given}`, PAGES],
  ];
  await show(page, {
    source: { uri: `${PAGES}/one` },
    userAgent: 'boot',
    scriptBeforeLoad: 'window.given = 7',
  });
  await hears(page, started('/one'));

  await page.evaluate(() =>
    window.harness.view.current?.run('ReactNativeWebView.postMessage("ran")'),
  );
  await hears(page, [['message', 'ran', PAGES]]);

  await tell(page, 'reload');
  await hears(page, [['address', `${PAGES}/one`], ...started('/one')]);

  // The application feels a touch inside the frame. Only the first page gets the script.
  await frame.getByText('Next').click();
  const next = started('/next', 'undefined');
  await hears(page, [['touch'], ['address', `${PAGES}/next`], ...next]);

  await tell(page, 'goBack');
  await hears(page, [['address', `${PAGES}/one`], ...started('/one')]);
});

test('a step back within a page is no failure, also when a link is followed right after it', async ({
  page,
}) => {
  await show(page, { source: { uri: `${PAGES}/one` } });
  const link = page.frameLocator('iframe').getByText('Next');
  const stepBack = async () => {
    await link.evaluate(() => history.pushState(null, '', '#further'));
    await page.evaluate(() => window.harness.heard.splice(0));
    await tell(page, 'goBack');
  };
  // Longer than the application waits for the page's word.
  const wait = () => page.waitForTimeout(2500);
  await stepBack();
  await wait();
  await hears(page, [['address', `${PAGES}/one`]]);

  await stepBack();
  await link.click();
  await wait();
  const heard = await page.evaluate(() => window.harness.heard.map(([what]) => what));
  expect(heard).not.toContain('fail');
  expect(heard).toContain('message');
});

test('failures are told, with the status if there is one', async ({ page }) => {
  await show(page, { source: { uri: `${PAGES}/unreachable` } });
  const description = 'The page did not load';
  await hears(page, [['fail', { url: `${PAGES}/unreachable`, description }]]);

  await show(page, { source: { uri: `${PAGES}/one` } });
  await page.frameLocator('iframe').getByText('Gone').click();
  await expect
    .poll(() => page.evaluate(() => window.harness.heard.splice(0).at(-1)))
    .toEqual(['fail', { url: `${PAGES}/unreachable`, description }]);

  await show(page, { source: { uri: `${PAGES}/broken` } });
  await hears(page, [
    ['fail', { url: `${PAGES}/broken`, status: 500, description: '' }],
    ['message', expect.any(String), PAGES],
  ]);
});

test('a link that leads away opens a window of its own', async ({ page, context }) => {
  await show(page, { source: { uri: `${PAGES}/one` } }, PAGES);
  const opened = context.waitForEvent('page');
  await page.frameLocator('iframe').getByText('Elsewhere').click();
  await expect(await opened).toHaveURL(`${STRANGER}/`);
  await expect(page.frameLocator('iframe').getByText('Elsewhere')).toBeVisible();
});

test('a stranger gets no frame, and cannot steer a page in one of his own', async ({ page }) => {
  await show(page, { source: { uri: `${STRANGER}/` }, userAgent: 'ticket' });
  await hears(page, [['fail', expect.objectContaining({ url: `${STRANGER}/` })]]);

  await page.goto(STRANGER);
  const frame = page.frameLocator('iframe');
  await expect(frame.getByText('Next')).toBeVisible();
  expect(await frame.locator('html').evaluate(() => document.title)).toBe('');
});

test('a text as page has its base address but not the rights of the application', async ({
  page,
}) => {
  const script = `
    let cookie;
    try { cookie = document.cookie } catch (error) { cookie = error.name }
    ReactNativeWebView.postMessage(document.links[0].href + ' ' + cookie);`;
  const html = `<!doctype html><a href="x">x</a><script>${script}</script>`;
  const baseUrl = `${PAGES}/dir/?a="b"`;
  await show(page, { source: { html, baseUrl } });
  await hears(page, [
    ['address', 'about:srcdoc'],
    ['message', `${PAGES}/dir/x SecurityError`, baseUrl],
  ]);
});
