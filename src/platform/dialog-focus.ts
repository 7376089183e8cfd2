import type { RefObject } from 'react';
import { useEffect } from 'react';
import type { View } from 'react-native';
import { readMeanwhile } from './reading-place';

/** For what opens over a part of the screen and wants an answer: a screen reader begins there. */
export function useDialogFocus(box: RefObject<View | null>, _onClose?: () => void): void {
  useEffect(() => readMeanwhile(box.current), [box]);
}
