import { create } from 'zustand';
import { getMultipleValuesInAsyncStorage } from './stored-values';

/** How many sessions have ended since the application started. */
const useEndings = create(() => 0);

/** For the logout: nothing that was begun in this session goes on. */
export const leaveSession = () => useEndings.setState((endings) => endings + 1, true);

/** The result tells later whether this session still goes on: its work isn't for the next member. */
export function followSession(): () => boolean {
  const before = useEndings.getState();
  return () => before === useEndings.getState();
}

/** Tells later whether the phone still belongs to the member who has it now, in whatever session. */
export function followMember(): () => Promise<boolean> {
  const ask = () =>
    getMultipleValuesInAsyncStorage(['tipoIdentificacion', 'identificacion']).then(
      JSON.stringify,
      () => '',
    );
  const before = ask();
  return async () => (await before) === (await ask());
}

/** Does the work after this time, unless the session has ended by then. */
export function laterInSession(work: () => void, ms: number): void {
  const goesOn = followSession();
  setTimeout(() => {
    if (goesOn()) work();
  }, ms);
}

/** Ends with the work, or already with the session: the next member doesn't wait for the work. */
export async function untilSessionEnds(work: Promise<void>): Promise<void> {
  let stop = () => {};
  const end = new Promise<void>((resolve) => {
    stop = useEndings.subscribe(() => resolve());
  });
  await Promise.race([work, end]).finally(stop);
}
