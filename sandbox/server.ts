/*
 * Serves the app over HTTP on localhost, at SANDBOX_PORT or else 4321.
 */
import { serve } from '@hono/node-server';
import { app } from './app';

const port = Number(process.env.SANDBOX_PORT ?? 4321);

serve({ fetch: app.fetch, hostname: 'localhost', port }, () => {
  console.log(`The sandbox answers at http://localhost:${port}`);
});
