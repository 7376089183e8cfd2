import type { Answer } from './router';
import { meetRule, rules } from './switches';

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Thrown where the line is cut: the caller gets no answer at all. */
export class LineCut extends Error {}

/**
 * The answer that a switched-on fault gives in the service's place, if any. `work` is what the service
 * would do: some faults let it happen first.
 */
export async function faultFor(
  path: string,
  member?: string,
  work?: () => unknown,
): Promise<Answer | undefined> {
  const rule = meetRule(path, member);
  if (rule?.carriedOut) await work?.();
  switch (rule?.do) {
    case 'status':
      return { status: rule.status ?? 500, body: { message: 'Switched on by a test' } };
    case 'html':
      return { status: 200, body: '<!doctype html><title>Mantenimiento</title>' };
    case 'body':
      return { status: rule.status ?? 200, body: rule.json };
    case 'silence':
      return new Promise(() => {});
    case 'drop':
      throw new LineCut();
    case 'delay':
      await pause(rule.ms ?? 1000);
      break;
    case 'hold':
      while (rules.includes(rule)) await pause(10);
  }
}
