import type { WebViewProps } from './web-view-props';

/**
 * The script that runs before the page's own ones, and does nothing on other pages that open in the view
 * later. Such a page may have replaced any function to read the script that calls it, so the origin is
 * compared without a call.
 */
export function ownPageScript({
  source,
  scriptBeforeLoad = '',
}: Pick<WebViewProps, 'source' | 'scriptBeforeLoad'>): string {
  if (!scriptBeforeLoad || !('uri' in source)) return scriptBeforeLoad;
  const { origin, pathname } = new URL(source.uri);
  const own = JSON.stringify(pathname.replace(/\/$/, ''));
  // The site may lead to the same page under a language, "/es/page/", and with the number of a session.
  return `(function () {
    'use strict';
    if (location.origin !== ${JSON.stringify(origin)}) return;
    if (location.pathname.replace(/\\/?(;jsessionid=[^/]*)?$/i, '').endsWith(${own})) { ${scriptBeforeLoad} }
  })(); true;`;
}
