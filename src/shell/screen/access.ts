import { validacionContratTitutarCancelado } from '@/session/access-by-day';
import type { ScreenState } from '../container/screen-states';
import type { PropsModal } from '../notice-types';

/** Ends what is under way, an opening or a press, and says what the member sees instead. */
export class Refusal extends Error {
  constructor(readonly shows: ScreenState | PropsModal) {
    super('Refused');
  }
}

/** Work whose failure has a notice of its own. */
export async function failingWith<Value>(
  notice: () => PropsModal,
  work: () => Promise<Value>,
): Promise<Value> {
  try {
    return await work();
  } catch (error) {
    throw error instanceof Refusal ? error : new Refusal(notice());
  }
}

type Shown = ScreenState | PropsModal;

/**
 * A question, and what a "no" to it shows. A function looks at the matter once more: when it names
 * nothing, the member may go on, and the questions after it are not asked.
 */
export type AccessCheck = readonly [
  allows: () => unknown,
  refusal: ScreenState | (() => Shown | undefined),
];

/** Asks one after the other; the first "no" is thrown as a refusal. */
export async function runChecks(checks: readonly AccessCheck[]): Promise<void> {
  for (const [allows, refusal] of checks) {
    if (await allows()) continue;
    const shows = typeof refusal === 'function' ? refusal() : refusal;
    if (!shows) return;
    throw new Refusal(shows);
  }
}

type MenuCode = 'inactivo' | 'retringido' | 'sinPermisos';

const MENU_STATES: Record<MenuCode, ScreenState | undefined> = {
  inactivo: 'inActivo',
  retringido: 'notAccess',
  sinPermisos: 'sinPermisos',
};

/** What the contract's own menu opens. `states` holds what a screen shows otherwise than most. */
export function menuCheck(menuKey: string, states: Partial<typeof MENU_STATES> = {}): AccessCheck {
  let found: string | undefined;
  const allows = () =>
    validacionContratTitutarCancelado(menuKey, (code) => {
      found = code;
    });
  return [allows, () => (found ? { ...MENU_STATES, ...states }[found as MenuCode] : 'notAccess')];
}
