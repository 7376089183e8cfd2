import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useSyncExternalStore } from 'react';
import { say } from '@/platform/announce';
import { areScreensCovered, whenUncovered } from './covering';
import { untilSheetShows } from './screen/use-screen-sheets';

/**
 * Phones say this of the screens once nothing has covered them for that time: otherwise it would break
 * off what the member is listening to. Returns what takes it back.
 */
export function sayOfScreens(text: string, afterMs: number): () => void {
  let isWanted = true;
  const stop = whenUncovered(afterMs, async () => {
    // A sheet that the member has just asked for is read out when it shows.
    await untilSheetShows();
    if (!isWanted || areScreensCovered()) return;
    end();
    say(text);
  });
  const end = () => {
    isWanted = false;
    stop();
  };
  return end;
}

/** Shorter loaders stay silent. */
const LOADER_HEARD_AFTER_MS = 1000;

/** Of each loader, whether the member is at it: another screen may lie over its own. */
const loaders = new Set<() => boolean>();
let fallSilent = () => {};

/** Phones speak of a loader that stays. Where several lie over each other, they do it once. */
export function useLoaderSpeech(text: string): void {
  // None for the loaders that lie over all screens.
  const screen = useContext(NavigationContext);
  const isHere = () => screen?.isFocused() ?? true;
  const follow = (tell: () => void) => {
    const stops = [screen?.addListener('focus', tell), screen?.addListener('blur', tell)];
    return () => {
      for (const stop of stops) stop?.();
    };
  };
  const isSeen = useSyncExternalStore(follow, isHere);

  useEffect(() => {
    if (!isSeen) return;
    if (![...loaders].some((isOtherHere) => isOtherHere())) {
      fallSilent();
      fallSilent = sayOfScreens(text, LOADER_HEARD_AFTER_MS);
    }
    loaders.add(isHere);
    return () => {
      loaders.delete(isHere);
      if (loaders.size === 0) fallSilent();
    };
  }, [isSeen]);
}
