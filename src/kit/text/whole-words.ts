import { useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';

/** About how wide a letter is, as a share of its size. */
function widthOf(letter: string): number {
  if (/[ijlíI.,:]/.test(letter)) return 0.3;
  if (/[frt-]/.test(letter)) return 0.4;
  if (/[mwMW]/.test(letter)) return 0.9;
  return letter === letter.toLowerCase() ? 0.58 : 0.72;
}

/** About how wide the widest word of a text is in letters of size 1. */
export function widestWord(text: string): number {
  const words = text.split(/\s+/);
  return Math.max(...words.map((word) => [...word].reduce((sum, one) => sum + widthOf(one), 0)));
}

/**
 * How much a text may be enlarged before one of its words must be broken, but at least its normal
 * size. Its widest layout counts as its room, since smaller letters may take less.
 */
export function useWholeWords(text: string, fontSize: number) {
  const { width: window } = useWindowDimensions();
  const [room, setRoom] = useState({ window, width: 0 });
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width } = nativeEvent.layout;
    if (room.window !== window || width > room.width) setRoom({ window, width });
  };
  const largest = room.width > 0 ? room.width / (widestWord(text) * fontSize) : Infinity;
  return { largest: Math.max(largest, 1), onLayout };
}
