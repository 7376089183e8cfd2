import { useContext } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { create } from 'zustand';

/** What the header and the tab bar take of the window. Both grow with the letters. */
export const useFrameSizes = create(() => ({ header: 56, tabBar: 51 }));

export const measureFrame =
  (part: 'header' | 'tabBar') =>
  ({ nativeEvent }: LayoutChangeEvent) =>
    useFrameSizes.setState({ [part]: nativeEvent.layout.height });

/** The height between header and tab bar. */
export function useFrameRoom(): number {
  const { height } = useWindowDimensions();
  const { top = 0, bottom = 0 } = useContext(SafeAreaInsetsContext) ?? {};
  const { header, tabBar } = useFrameSizes();
  return height - top - header - tabBar - bottom;
}
