import { steerClock } from './clock';
import type { OddField } from './odd-fields';
import { expireTokens, forgetTickets } from './tokens';

/** What a test may make go wrong. */
export type Rule = {
  match: string;
  member?: string;
  /** "hold" keeps the answer back until the rule is lifted. */
  do: 'status' | 'silence' | 'drop' | 'delay' | 'hold' | 'html' | 'body';
  /** The service does its work all the same: only its answer meets the fault. */
  carriedOut?: boolean;
  /** How often; 0 or nothing: until the next reset. */
  times?: number;
  status?: number;
  ms?: number;
  json?: unknown;
};

const start = () => ({
  country: 'CO',
  checkCountry: true,
  /** The update gate; null: off. */
  requiredVersion: null as string | null,
  denyAccess: [] as string[],
  parameters: {} as Record<string, string>,
  transaction: {} as Record<string, string>,
  now: null as string | null,
  /** What `e2e/odd-answers.js` tries; while it does, the log tells the answers, too. */
  oddFields: null as OddField[] | null,
});

export let settings = start();
export let rules: (Rule & { used: number })[] = [];

// These switches act once, on the tokens and tickets so far: later ones are good again.
const ACTIONS: Record<string, (value: unknown) => void> = {
  expireTokens: (value) => value && expireTokens(),
  forgetTickets: (value) => value && forgetTickets(value === true ? undefined : String(value)),
};

export function change(values: Record<string, unknown>) {
  const unknown = Object.keys(values).filter((name) => !(name in settings || name in ACTIONS));
  if (unknown.length > 0) throw new Error(`Unknown switch: ${unknown.join(', ')}`);
  if ('now' in values) steerClock(values.now as string | null);
  for (const [name, value] of Object.entries(values)) {
    if (name in ACTIONS) ACTIONS[name](value);
    else settings = { ...settings, [name]: value };
  }
}

export function addRule(rule: Rule) {
  rules.push({ ...rule, used: 0 });
}

export function liftRules(match: string) {
  rules = rules.filter((rule) => rule.match !== match);
}

export function resetSwitches() {
  settings = start();
  rules = [];
  steerClock(null);
}

/** The rule that a call meets, if any; counts it. */
export function meetRule(path: string, member?: string) {
  const rule = rules.find(
    (one) =>
      path.includes(one.match) &&
      (!one.member || String(one.member) === member) &&
      (!one.times || one.used < one.times),
  );
  if (rule) rule.used += 1;
  return rule;
}
