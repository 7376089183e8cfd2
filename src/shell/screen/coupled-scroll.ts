import { type RefObject, useRef, useState } from 'react';
import type {
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
  ScrollViewProps,
} from 'react-native';
import type { WebViewProps } from '@/platform/web-view-props';
import { useFrameRoom } from '../frame-sizes';

const AT_TOP = 10;
const AT_END = 20;

/** Tells of a scroll event whether the member moves down. */
function useDirection() {
  const last = useRef(0);
  return ({ contentOffset: { y } }: NativeScrollEvent) => {
    const isDown = y > last.current;
    last.current = y;
    return isDown;
  };
}

/**
 * Two views that scroll, one within the other: on Android a finger moves only one of them. First
 * the screen moves until the page fills it, then the page does, and back in the other order.
 */
export function useCoupledScroll() {
  const screen = useRef<ScrollView>(null);
  const [pageScrolls, setPageScrolls] = useState(false);
  const screenGoesDown = useDirection();
  const pageGoesDown = useDirection();
  const height = useFrameRoom();

  const onScroll: ScrollViewProps['onScroll'] = ({ nativeEvent }) => {
    const { contentOffset, layoutMeasurement, contentSize } = nativeEvent;
    const isDown = screenGoesDown(nativeEvent);
    const rest = contentSize.height - layoutMeasurement.height - contentOffset.y;
    if (isDown && rest <= AT_END) setPageScrolls(true);
    if (!isDown && contentOffset.y <= AT_TOP) setPageScrolls(false);
  };

  const onPageScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const isDown = pageGoesDown(nativeEvent);
    if (!isDown && nativeEvent.contentOffset.y <= AT_TOP) {
      screen.current?.scrollTo({ y: 0, animated: true });
    }
  };

  return {
    ofScreen: {
      onScroll,
      onScrollViewRef: (holder: RefObject<ScrollView | null>) => {
        screen.current = holder.current;
      },
    },
    // Within a view that scrolls, a page on a phone only has the height that it is given.
    pageSize: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', height } as const,
    ofPage: { nestedScrollEnabled: pageScrolls, onScroll: onPageScroll } as WebViewProps['phone'],
  };
}
