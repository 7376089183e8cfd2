/*
 * Hands over the private routes before it returns, and loads their module only when called.
 */
import type { RouteTable } from './public-routes';

export function loadPrivateRoutes(use: (routes: RouteTable) => void): void {
  use(require('./routes').navigateStackPrivate);
}
