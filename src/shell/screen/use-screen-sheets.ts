import { useNavigation, useRoute } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { ObserverContracts } from '@/session/observer-contracts';
import { isSameContract } from '@/session/records';
import { type Moment, useBottomSheetStore } from '../bottom-sheet-store';
import { LayoutActions } from '../layout-actions';
import { isMenuOpen, useLayoutStatus } from '../layout-status';
import { followWork } from '../loader';
import { navigationRef } from '../navigation';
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

/** What the member has asked for last, until it shows. */
let awaited: (Required<Moment> & { shows?: Promise<void> }) | undefined;

/** A press lasts until the sheet that it has asked for shows. */
export async function untilSheetShows(): Promise<void> {
  if (awaited?.isWanted()) await awaited.shows;
}

/**
 * The member may press on until a sheet shows. Then he doesn't want it any more: of several that he asks
 * for, the last one opens. Whoever presses again because nothing has happened yet waits no longer for that.
 */
async function openLast(
  isHere: () => boolean,
  open: (moment: Moment) => Promise<void>,
): Promise<void> {
  const since = awaited?.isWanted() ? awaited.since : Date.now();
  const isIdle = followWork();
  const own: typeof awaited = { since, isWanted: () => awaited === own && isIdle() && isHere() };
  awaited = own;
  own.shows = open(own);
  await own.shows;
  if (awaited === own) awaited = undefined;
}

const offers = new WeakSet<object>();

/**
 * For the end of all screens. Android may have drawn them anew by then, but the member's choice would reach
 * only the old one that offered it. Notices stay: somebody may wait until he has read them.
 */
export function withdrawOffer(): void {
  const { content, closeBottomSheet } = useBottomSheetStore.getState();
  if (offers.has(content as ReactElement)) closeBottomSheet();
}

/**
 * For what a screen offers or asks: choices, filters and questions. They belong to that screen, its
 * contract and the moment of the press, and open nowhere else. The promises settle when the sheet
 * shows, or would have.
 */
export function useScreenSheets() {
  const isSeen = useIsHere();
  const { key } = useRoute();
  // Once Android has drawn all screens anew, the old one still takes itself for the one on top. What it
  // offered would reach nobody.
  const isHere = () => isSeen() && navigationRef.routes().at(-1)?.key === key;
  return {
    openSheet(content: ReactElement, closeInOverlay = true): Promise<void> {
      offers.add(content);
      return openLast(isHere, (moment) =>
        useBottomSheetStore.getState().openBottomSheet(content, closeInOverlay, moment),
      );
    },
    openNotice: (notice: PropsModal | (() => PropsModal), closeOnOverlay = true): Promise<void> =>
      openLast(isHere, (moment) => LayoutActions.notifyModal(notice, closeOnOverlay, moment)),
  };
}
