import type { Answer } from './router';
import { meetRule } from './switches';

/** Thrown where the line is cut: the caller gets no answer at all. */
export class LineCut extends Error {}

/**
 * What a switched-on fault makes of a call; nothing when the call goes on as usual. `work` is what
 * the call asks for, where a fault may come after it.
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
      return { status: 200, body: rule.json };
    case 'silence':
      return new Promise(() => {});
    case 'drop':
      throw new LineCut();
    case 'delay':
      await new Promise((resolve) => setTimeout(resolve, rule.ms ?? 1000));
  }
}
