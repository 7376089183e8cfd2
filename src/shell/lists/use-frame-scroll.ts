import { type RefObject, useRef } from 'react';
import type { GestureResponderEvent, ScrollView } from 'react-native';

/**
 * For a paged list that scrolls with its whole screen: under a title in large letters it would have
 * no room of its own. A new page begins at the top.
 */
export function useFrameScroll() {
  const frame = useRef<RefObject<ScrollView | null>>(null);
  return {
    frame: {
      onScrollViewRef: (holder: RefObject<ScrollView | null>) => {
        frame.current = holder;
      },
    },
    list: {
      scrollEnabled: false,
      onPageChange: (event?: GestureResponderEvent) => {
        if (event) frame.current?.current?.scrollTo({ y: 0 });
      },
    },
  };
}
