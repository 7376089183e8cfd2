import type { RouteTable } from './public-routes';

const TRY_AGAIN_MS = 3000;

/** The members' screens are no part of the first page's script: they come while it works. */
export async function loadPrivateRoutes(use: (routes: RouteTable) => void): Promise<void> {
  try {
    const { navigateStackPrivate } = await import('./routes');
    use(navigateStackPrivate);
  } catch {
    setTimeout(loadPrivateRoutes, TRY_AGAIN_MS, use);
  }
}
