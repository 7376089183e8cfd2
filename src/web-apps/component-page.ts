import { escapeMarkup } from '@/core/text';

/** What the page says when there is nothing to show: its component didn't come. */
export const COMPONENT_FAILED = 'component failed';

interface ComponentPage {
  title: string;
  /** Whole addresses. */
  css: string;
  script: string;
  element: string;
  attributes: Record<string, string | undefined>;
}

/** A page that holds nothing but one of the company's web components. */
export function componentPage({ title, css, script, element, attributes }: ComponentPage): string {
  const given = Object.entries(attributes).map(
    ([name, value = '']) => `${name}="${escapeMarkup(value)}"`,
  );
  return `<!doctype html>
<html lang="es">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1.0, viewport-fit=cover">
    <title>${escapeMarkup(title)}</title>
    <link rel="stylesheet" href="${escapeMarkup(css)}">
    <script src="${escapeMarkup(script)}" onerror="ReactNativeWebView.postMessage('${COMPONENT_FAILED}')"></script>
  </head>
  <body><${element} ${given.join(' ')}></${element}></body>
</html>`;
}
