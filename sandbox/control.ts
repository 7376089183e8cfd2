/*
 * Lets tests steer the sandbox over HTTP: read its switches and log, change the switches, or put
 * everything back. Two more routes collect events and reports in the same log.
 */
import { Hono } from 'hono';
import { parsed } from './envelope';
import { faultFor } from './faults';
import { resetLog, seen } from './log';
import { resetState } from './state';
import { addRule, change, liftRules, resetSwitches, rules, settings } from './switches';
import { resetTokens } from './tokens';

/** Everything as at the start; sessions stay open. */
export function resetSandbox() {
  resetState();
  resetSwitches();
  resetTokens();
  resetLog();
}

/** Where tests and curious people steer the sandbox and read what it has seen. */
export const control = new Hono();

control.get('/', (c) => c.json({ rules, set: settings, ...seen }));

control.delete('/', (c) => {
  resetSandbox();
  return c.json({});
});

control.post('/', async (c) => {
  const { rule, set, lift } = await c.req.json();
  // Applied in this order. Where one step throws, the later ones don't happen, while what the
  // earlier ones changed stays.
  try {
    if (set) change(set);
    if (rule) addRule(rule);
    if (lift) liftRules(lift);
  } catch (error) {
    return c.json({ message: (error as Error).message }, 400);
  }
  return c.json({ rules, set: settings });
});

for (const kind of ['events', 'reports'] as const) {
  control.post(`/${kind}`, async (c) => {
    // A fault's answer ends the call before anything is recorded.
    const fault = await faultFor(c.req.path);
    if (fault) return c.json(fault.body as object, fault.status as 500);
    seen[kind].push(parsed(await c.req.text()));
    return c.json({});
  });
}
