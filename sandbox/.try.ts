/*
 * Serves the pages alone on localhost, port 4390, without the services.
 */
import { serve } from '@hono/node-server';
import { pages } from './pages';
serve({ fetch: pages.fetch, hostname: 'localhost', port: 4390 }, () => console.log('up'));
