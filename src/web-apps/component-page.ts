interface ComponentPage {
  title: string;
  /** Whole addresses. */
  css: string;
  script: string;
  element: string;
  attributes: Record<string, string | undefined>;
}

const escaped = (text = '') =>
  text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

/** A page that holds nothing but one of the company's web components. */
export function componentPage({ title, css, script, element, attributes }: ComponentPage): string {
  const given = Object.entries(attributes).map(([name, value]) => `${name}="${escaped(value)}"`);
  return `<!doctype html>
<html lang="es">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1.0, viewport-fit=cover">
    <title>${escaped(title)}</title>
    <link rel="stylesheet" href="${escaped(css)}">
    <script src="${escaped(script)}"></script>
  </head>
  <body><${element} ${given.join(' ')}></${element}></body>
</html>`;
}
