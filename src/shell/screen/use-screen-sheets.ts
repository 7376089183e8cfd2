import { useNavigation } from '@react-navigation/native';
import { type ReactElement, useId } from 'react';
import { useBottomSheetStore } from '@/core/bottom-sheet-store';
import { ObserverContracts } from '@/session/observer-contracts';
import { isSameContract } from '@/session/records';
import { LayoutActions } from '../layout-actions';
import { isMenuOpen, useLayoutStatus } from '../layout-status';
import { followWork } from '../loader';
import type { PropsModal } from '../notice-types';
import { useCurrentContract } from '../use-current-contract';

/** Tells later whether the member still sees this screen, with the contract that it shows now. */
export function useIsHere(): () => boolean {
  const navigation = useNavigation();
  const contract = useCurrentContract();
  return () =>
    navigation.isFocused() &&
    !isMenuOpen(useLayoutStatus.getState()) &&
    isSameContract(contract, ObserverContracts.contractSelected);
}

interface Opening {
  /** The member's question: the component that asks, and what for. */
  subject: readonly unknown[];
  isWanted: () => boolean;
  shown: Promise<void>;
}

/** What the member waits for. */
let awaited: Opening | undefined;

const isSame = (one: readonly unknown[], other: readonly unknown[]) =>
  one.every((part, at) => part === other[at]);

/**
 * The member may press on until a sheet shows. Then he doesn't want it any more. Who only presses the
 * same again, because nothing has happened yet, gets it no later for that.
 */
function openOnce(
  subject: readonly unknown[],
  isHere: () => boolean,
  open: (isWanted: () => boolean) => Promise<void>,
): Promise<void> {
  if (awaited && isSame(awaited.subject, subject) && awaited.isWanted()) return awaited.shown;
  const isIdle = followWork();
  const isWanted = () => awaited === opening && isIdle() && isHere();
  const opening: Opening = {
    subject,
    isWanted,
    shown: open(isWanted).finally(() => {
      if (awaited === opening) awaited = undefined;
    }),
  };
  awaited = opening;
  return opening.shown;
}

/**
 * For what a screen offers or asks: choices, filters and questions. They belong to that screen, its
 * contract and the moment of the press, and open nowhere else. Several sheets of one kind tell
 * themselves apart by their `key`. The promises settle when the sheet shows, or would have.
 */
export function useScreenSheets() {
  const isHere = useIsHere();
  const asker = useId();
  return {
    openSheet: (content: ReactElement, closeInOverlay = true): Promise<void> =>
      openOnce([asker, content.type, content.key], isHere, (isWanted) =>
        useBottomSheetStore.getState().openBottomSheet(content, closeInOverlay, isWanted),
      ),
    openNotice: (notice: PropsModal | (() => PropsModal), closeOnOverlay = true): Promise<void> => {
      const propsModal = typeof notice === 'function' ? notice() : notice;
      return openOnce([asker, propsModal.title ?? propsModal.titulo], isHere, (isWanted) =>
        LayoutActions.notifyModal(propsModal, closeOnOverlay, isWanted),
      );
    },
  };
}
