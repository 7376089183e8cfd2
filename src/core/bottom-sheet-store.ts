import type { ReactNode } from 'react';
import { create } from 'zustand';
import { followSession } from './current-session';

const OPENING_DELAY_MS = 1300;

/**
 * What lies over the sheet, and over each other in this order, the weightiest last. The sheet below
 * stays as it is and comes back when they have gone.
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

interface BottomSheetState {
  isVisible: boolean;
  content: ReactNode;
  /** The member may dismiss the sheet himself. */
  closeInOverlay: boolean;
  /** One of each kind. Only their own buttons and whoever set them take them away. */
  interruptions: { readonly [Kind in Interruption]?: ReactNode };
  /**
   * Settles when the sheet shows: until then the screen below still takes presses. It doesn't open
   * when nobody wants it any more by then.
   */
  openBottomSheet: (
    content: ReactNode,
    closeInOverlay?: boolean,
    isWanted?: () => boolean,
  ) => Promise<void>;
  closeBottomSheet: () => void;
  interrupt: (kind: Interruption, content: ReactNode) => void;
  endInterruption: (kind: Interruption) => void;
}

/**
 * An opening asked for is cancelled neither by a close nor by another opening: a button may ask for
 * the next sheet and close its own right after. Only the end of the session cancels it.
 */
export const useBottomSheetStore = create<BottomSheetState>()((set) => ({
  isVisible: false,
  content: null,
  closeInOverlay: true,
  interruptions: {},
  openBottomSheet: (content, closeInOverlay = true, isWanted = () => true) =>
    new Promise((resolve) => {
      const goesOn = followSession();
      setTimeout(() => {
        if (goesOn() && isWanted()) set({ isVisible: true, content, closeInOverlay });
        resolve();
      }, OPENING_DELAY_MS);
    }),
  closeBottomSheet: () => set({ isVisible: false, content: null, closeInOverlay: true }),
  interrupt: (kind, content) =>
    set(({ interruptions }) => ({ interruptions: { ...interruptions, [kind]: content } })),
  endInterruption: (kind) =>
    set(({ interruptions: { [kind]: _ended, ...interruptions } }) => ({ interruptions })),
}));

/** However it goes: by a press, or because something else has taken its place. */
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
 * Ends when the sheet has gone, or when it would have shown and nobody wants it any more. It never ends
 * when the session has ended first: what would follow is not for whoever comes next.
 */
export async function showUntilGone(content: ReactNode, isWanted?: () => boolean): Promise<void> {
  const goesOn = followSession();
  const { getState } = useBottomSheetStore;
  await getState().openBottomSheet(content, false, isWanted);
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
