import { type RefObject, useRef } from 'react';
import type { ScrollView } from 'react-native';
import type { ContainerProps } from '@/shell/container/container';

const SETTLING_MS = 400;

/** The page goes to its top when the keyboard closes. This brings it back to where the member was. */
export function useScrollPlace() {
  const view = useRef<RefObject<ScrollView | null>>(null);
  const place = useRef({ now: 0, kept: 0 });
  const frame: Pick<ContainerProps, 'onScrollViewRef' | 'onScroll'> = {
    onScrollViewRef: (holder) => {
      view.current = holder;
    },
    onScroll: ({ nativeEvent }) => {
      place.current.now = nativeEvent.contentOffset.y;
    },
  };
  return {
    frame,
    keep: () => {
      place.current.kept = place.current.now;
    },
    comeBack: () => {
      const y = place.current.kept;
      setTimeout(() => view.current?.current?.scrollTo({ y, animated: false }), SETTLING_MS);
    },
  };
}
