import { create } from 'zustand';
import { MicrofrontEvents } from '@/web-apps/bridge';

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

const tellPage = (message: string) => MicrofrontEvents.postMessageToWebApp('MAIN', message);

export const useNavGuide = create<NavGuide>()((set, get) => ({
  step: 0,
  start: () => set({ step: 1 }),
  close: () => set({ step: 0 }),
  next: () => {
    const { step } = get();
    set({ step: step < totalStepsNavGuide ? step + 1 : 0 });
    if (step === 3) tellPage('startNavGuide');
  },
  previuos: () => {
    const { step } = get();
    set({ step: Math.max(step - 1, 0) });
    if (step === totalStepsNavGuide) tellPage('resumeNavGuide');
  },
}));

/** The bridge's way in: only these four may be called by name. */
export function navGuideHook({ useFn }: { useFn: string }): void {
  const { start, close, next, previuos } = useNavGuide.getState();
  const operation = new Map(Object.entries({ start, close, next, previuos })).get(useFn);
  if (!operation) throw new Error(`El recorrido no conoce ${useFn}`);
  operation();
}
