import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { Text } from 'react-native';
import { namePage } from '@/platform/page-name';
import { readFrom } from '@/platform/reading-place';

/** Names the screen on top. Its heading, if there is one, is where a screen reader begins. */
export function useScreenName(name?: string) {
  const heading = useRef<Text>(null);
  const isOnTop = useIsFocused();
  useEffect(() => {
    if (!isOnTop || !name) return;
    namePage(name);
    readFrom(heading.current);
  }, [isOnTop, name]);
  return heading;
}
