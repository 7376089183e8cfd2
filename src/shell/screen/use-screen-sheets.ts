import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useBottomSheetStore } from '@/core/bottom-sheet-store';
import { ObserverContracts } from '@/session/observer-contracts';
import { isSameContract } from '@/session/records';
import { LayoutActions } from '../layout-actions';
import { followWork } from '../loader';
import type { PropsModal } from '../notice-types';
import { useCurrentContract } from '../use-current-contract';

/** Tells later whether the member still sees this screen, with the contract that it shows now. */
export function useIsHere(): () => boolean {
  const navigation = useNavigation();
  const contract = useCurrentContract();
  return () =>
    navigation.isFocused() && isSameContract(contract, ObserverContracts.contractSelected);
}

let lastAsked: symbol;

/** A sheet shows a moment after the press. New work, another sheet or leaving cancels it. */
function followMoment(isHere: () => boolean): () => boolean {
  const own = Symbol('a sheet');
  lastAsked = own;
  const isIdle = followWork();
  return () => own === lastAsked && isIdle() && isHere();
}

/**
 * For what a screen offers or asks: choices, filters and questions. They belong to that screen, its
 * contract and the moment of the press, and open nowhere else. The promises settle when the sheet
 * shows, or would have.
 */
export function useScreenSheets() {
  const isHere = useIsHere();
  return {
    openSheet: (content: ReactNode, closeInOverlay = true): Promise<void> =>
      useBottomSheetStore.getState().openBottomSheet(content, closeInOverlay, followMoment(isHere)),
    openNotice: (notice: PropsModal | (() => PropsModal), closeOnOverlay = true): Promise<void> =>
      LayoutActions.notifyModal(notice, closeOnOverlay, followMoment(isHere)),
  };
}
