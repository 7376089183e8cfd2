import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { Text } from 'react-native';
import { namePage } from '@/platform/page-name';
import { readFrom } from '@/platform/reading-place';
import { sayOfScreens } from '../screen-speech';

/** By then a screen reader has said what it found by itself in place of the last screen. */
const SETTLED_MS = 500;

/**
 * Names the screen on top. Its heading is where a screen reader begins. Where there is none, phones say
 * the name.
 */
export function useScreenName(name?: string) {
  const heading = useRef<Text>(null);
  const isOnTop = useIsFocused();
  useEffect(() => {
    if (!isOnTop || !name) return;
    namePage(name);
    readFrom(heading.current);
    if (!heading.current) return sayOfScreens(name, SETTLED_MS);
  }, [isOnTop, name]);
  return heading;
}
