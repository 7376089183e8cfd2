import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { create } from 'zustand';
import { checkLive, MicrofrontEvents } from '@/web-apps/bridge';

export const totalStepsNavGuide = 13;

/** The steps that show a part of the native frame; the private page draws those between. */
export const appSteps: readonly number[] = [1, 2, 3, totalStepsNavGuide];

interface NavGuide {
  /** 0 while no tour runs. */
  step: number;
  start: () => void;
  close: () => void;
  next: () => void;
  /** Spelled as the private page calls it. */
  previuos: () => void;
}

const FIRST_PAGE_STEP = 4;
/** A page that is there answers long before. */
const PAGE_LIMIT_MS = 3000;

/**
 * From the page's first step on, only the page can end the tour and free the frame's buttons. So the
 * tour ends when the page goes.
 */
export function endTourWithPage(): void {
  const { step, close } = useNavGuide.getState();
  if (step >= FIRST_PAGE_STEP) close();
}

/** The page may still be loading. */
function handToPage(message: string): void {
  MicrofrontEvents.postMessageToWebApp('MAIN', message);
  checkLive('MAIN', PAGE_LIMIT_MS, endTourWithPage);
}

export const useNavGuide = create<NavGuide>()((set, get) => ({
  step: 0,
  start: () => set({ step: 1 }),
  close: () => set({ step: 0 }),
  next: () => {
    const { step } = get();
    // The page may go on with a tour that has ended.
    if (step === 0) return;
    set({ step: step < totalStepsNavGuide ? step + 1 : 0 });
    if (step + 1 === FIRST_PAGE_STEP) handToPage('startNavGuide');
  },
  previuos: () => {
    const { step } = get();
    set({ step: Math.max(step - 1, 0) });
    if (step === totalStepsNavGuide) handToPage('resumeNavGuide');
  },
}));

/** For the frame of every screen: the tour is the home's, and ends where another one opens. */
export function useTourAtHome(): void {
  const { name } = useRoute();
  const isElsewhere = useIsFocused() && name !== 'Microfront';
  const isTouring = useNavGuide(({ step }) => step > 0);
  useEffect(() => {
    if (isElsewhere && isTouring) useNavGuide.getState().close();
  }, [isElsewhere, isTouring]);
}

/** The bridge's way in: only these four may be called by name. */
export function navGuideHook({ useFn }: { useFn: string }): void {
  const { start, close, next, previuos } = useNavGuide.getState();
  const operation = new Map(Object.entries({ start, close, next, previuos })).get(useFn);
  if (!operation) throw new Error(`El recorrido no conoce ${useFn}`);
  operation();
}
