import { createContext, useContext, useEffect, useRef } from 'react';
import type { Text } from 'react-native';
import { readFrom } from '@/platform/reading-place';

/** The id of the window's title; undefined outside of windows and in covered content. */
export const WindowTitle = createContext<string | undefined>(undefined);

/** For a heading: it names the window that it stands in, and a screen reader begins there. */
export function useWindowTitle() {
  const id = useContext(WindowTitle);
  const ref = useRef<Text>(null);
  useEffect(() => {
    if (id) readFrom(ref.current);
  }, [id]);
  return { id, ref };
}
