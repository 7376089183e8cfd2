import { Unanswered } from '@/services/call-service';
import { validacionContratTitutarCancelado } from '@/session/access-by-day';
import type { ScreenState } from '../container/screen-states';
import type { PropsModal } from '../notice-types';
import { ObserverConnection } from '../observer-connection';

/** Ends what is under way, an opening or a press, and says what the member sees instead. */
export class Refusal extends Error {
  constructor(readonly shows: ScreenState | PropsModal) {
    super('Refused');
  }
}

/** Work whose failure has a notice of its own. When the line was cut the member reads that alone. */
export async function failingWith<Value>(
  notice: () => PropsModal,
  work: () => Promise<Value>,
): Promise<Value> {
  try {
    return await work();
  } catch (error) {
    if (error instanceof Refusal || error instanceof Unanswered) throw error;
    if (await ObserverConnection.isLost()) throw error;
    throw new Refusal(notice());
  }
}

type Shown = ScreenState | PropsModal;

/** What a check comes to: a refusal, or the end of all checks; nothing when the next one follows. */
type Verdict = Shown | 'opens' | undefined;

/**
 * A question with what a "no" to it shows. Unless it says who answers, it is one of the phone's own
 * rules.
 */
export type AccessQuestion<Shows = Shown | (() => Shown)> = readonly [
  allows: () => unknown,
  shows: Shows,
  answers?: 'server' | 'service',
];

/** A question, or a check that finds out for itself. None may do more than ask. */
export type AccessCheck = AccessQuestion | (() => Verdict | Promise<Verdict>);

const whoAnswers = (check: AccessCheck) => (typeof check === 'function' ? undefined : check[2]);

async function judge(check: AccessCheck): Promise<Verdict> {
  if (typeof check === 'function') return check();
  const [allows, shows] = check;
  if (await allows()) return undefined;
  return typeof shows === 'function' ? shows() : shows;
}

/** Lets work fail in silence until somebody awaits it, if ever. */
function begun<Value>(work: Promise<Value>): Promise<Value> {
  work.catch(() => {});
  return work;
}

/** The first "no" in order is thrown as a refusal, whichever came first. */
async function passAll(verdicts: readonly Promise<Verdict>[]): Promise<void> {
  for (const coming of verdicts) {
    const verdict = await coming;
    if (verdict === 'opens') return;
    if (verdict) throw new Refusal(verdict);
  }
}

/**
 * Runs the checks together. Once one of the phone's own rules has said no, those behind it aren't asked.
 * `read` begins when only the server's word is missing. Wait for `access` before you show what it found.
 */
export function askAccess<Found>(
  checks: readonly AccessCheck[],
  read: () => Found | Promise<Found>,
): { access: Promise<void>; found: Promise<Found> } {
  let ownRules = Promise.resolve();
  const verdicts = checks.map((check) => {
    const verdict = begun(ownRules.then(() => judge(check)));
    if (!whoAnswers(check)) ownRules = begun(passAll([verdict]));
    return verdict;
  });
  const others = verdicts.filter((_, at) => whoAnswers(checks[at]) !== 'server');
  return { access: passAll(verdicts), found: begun(passAll(others).then(read)) };
}

type MenuCode = 'inactivo' | 'retringido' | 'sinPermisos';

/** What a screen shows for each answer of the menu's rule. */
const MENU_STATES: Record<MenuCode, ScreenState | 'opens'> = {
  inactivo: 'inActivo',
  retringido: 'notAccess',
  sinPermisos: 'sinPermisos',
};

/** What the contract's own menu opens. `states` holds what a screen does otherwise than most. */
export const menuCheck =
  (menuKey: string, states: Partial<typeof MENU_STATES> = {}) =>
  (): Verdict => {
    let found: string | undefined;
    const mayOpen = validacionContratTitutarCancelado(menuKey, (code) => {
      found = code;
    });
    if (mayOpen) return undefined;
    return found ? { ...MENU_STATES, ...states }[found as MenuCode] : 'notAccess';
  };
