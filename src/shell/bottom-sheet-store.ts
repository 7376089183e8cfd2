import type { ReactNode } from 'react';
import { create } from 'zustand';
import { followSession } from '@/core/current-session';

const OPENING_DELAY_MS = 1300;

/**
 * The kinds of notice that cover the sheet. Where several show, the last one in this list lies on top.
 * The sheet stays as it is and comes back when they have gone.
 */
export const INTERRUPTIONS = [
  'noConnection',
  'order',
  'idle',
  'sessionEnded',
  'country',
  'update',
  'security',
] as const;
export type Interruption = (typeof INTERRUPTIONS)[number];

/** The moment that a sheet belongs to. */
export interface Moment {
  /** The sheet stays closed if this says no when it would show. */
  isWanted?: () => boolean;
  /** When the member began to wait, if that was before this sheet was asked for. */
  since?: number;
}

interface BottomSheetState {
  isVisible: boolean;
  content: ReactNode;
  /** The member may dismiss the sheet himself. */
  closeInOverlay: boolean;
  /** One of each kind. Only their own buttons and whoever set them take them away. */
  interruptions: { readonly [Kind in Interruption]?: ReactNode };
  /**
   * Settles when the sheet shows, or would have: until then the screen below still takes presses.
   */
  openBottomSheet: (content: ReactNode, closeInOverlay?: boolean, moment?: Moment) => Promise<void>;
  closeBottomSheet: () => void;
  interrupt: (kind: Interruption, content: ReactNode) => void;
  endInterruption: (kind: Interruption) => void;
}

/**
 * An opening asked for is cancelled neither by a close nor by another opening: a button may ask for
 * the next sheet and close its own right after. Only the end of the session cancels it, or `isWanted`.
 */
export const useBottomSheetStore = create<BottomSheetState>()((set) => ({
  isVisible: false,
  content: null,
  closeInOverlay: true,
  interruptions: {},
  openBottomSheet: (content, closeInOverlay = true, { isWanted, since } = {}) =>
    new Promise((resolve) => {
      const hasWaited = since === undefined ? 0 : Date.now() - since;
      const goesOn = followSession();
      setTimeout(() => {
        if (goesOn() && isWanted?.() !== false) set({ isVisible: true, content, closeInOverlay });
        resolve();
      }, OPENING_DELAY_MS - hasWaited);
    }),
  closeBottomSheet: () => set({ isVisible: false, content: null, closeInOverlay: true }),
  interrupt: (kind, content) =>
    set(({ interruptions }) => ({ interruptions: { ...interruptions, [kind]: content } })),
  endInterruption: (kind) =>
    set(({ interruptions: { [kind]: _ended, ...interruptions } }) => ({ interruptions })),
}));

/** Settles when a sheet or notice has gone, by a press or because another has taken its place. */
function untilGone(isThere: () => boolean): Promise<void> {
  return new Promise((resolve) => {
    const look = () => {
      if (isThere()) return;
      stop();
      resolve();
    };
    const stop = useBottomSheetStore.subscribe(look);
    look();
  });
}

/**
 * Ends when the sheet has gone, or when `isWanted` has kept it closed. If the session ends first, this
 * never ends: the caller's next step isn't meant for the next member.
 */
export async function showUntilGone(content: ReactNode, isWanted?: () => boolean): Promise<void> {
  const goesOn = followSession();
  const { getState } = useBottomSheetStore;
  await getState().openBottomSheet(content, false, { isWanted });
  await untilGone(() => getState().content === content);
  if (!goesOn()) await new Promise(() => {});
}

/** Ends when the interruption has gone, whatever becomes of the session. */
export async function interruptUntilGone(kind: Interruption, content: ReactNode): Promise<void> {
  const { getState } = useBottomSheetStore;
  getState().interrupt(kind, content);
  await untilGone(() => getState().interruptions[kind] === content);
}

/** The interruption that the member sees now. */
export function topInterruption(): Interruption | undefined {
  const { interruptions } = useBottomSheetStore.getState();
  return INTERRUPTIONS.findLast((kind) => kind in interruptions);
}
