import type { WebViewProps } from './web-view-props';

/**
 * What runs before the page's own scripts, and does nothing on any other page that opens in the view
 * later. There every function may be a stranger's, who could read through it what calls it: the
 * origin is compared without one.
 */
export function ownPageScript({
  source,
  scriptBeforeLoad = '',
}: Pick<WebViewProps, 'source' | 'scriptBeforeLoad'>): string {
  if (!scriptBeforeLoad || !('uri' in source)) return scriptBeforeLoad;
  const { origin, pathname } = new URL(source.uri);
  const own = JSON.stringify(pathname.replace(/\/$/, ''));
  // The site may lead to the same page under a language: "/es/page/".
  return `(function () {
    'use strict';
    if (location.origin !== ${JSON.stringify(origin)}) return;
    if (location.pathname.replace(/\\/$/, '').endsWith(${own})) { ${scriptBeforeLoad} }
  })(); true;`;
}
