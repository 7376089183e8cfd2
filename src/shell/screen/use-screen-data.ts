import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { followSession } from '@/core/current-session';
import type { ScreenState } from '../container/screen-states';
import { LayoutActions } from '../layout-actions';
import { ObserverConnection } from '../observer-connection';
import { showServiceError } from '../service-error';
import { useCurrentContract } from '../use-current-contract';
import { type AccessCheck, askAccess, Refusal } from './access';
import type { Loadable } from './loaded';

interface Opening<Found, Data> {
  /**
   * What the data are about beside the contract, if the member can change it on the open screen.
   * Route parameters don't count: with other ones the screen is built anew.
   */
  about?: string;
  /** The first "no" in this order decides. */
  checks?: readonly AccessCheck[];
  /**
   * Begins while the server may still refuse the member, so it only reads: it writes nothing, reports
   * nothing, tells him nothing and leads him nowhere.
   */
  read?: () => Found | Promise<Found>;
  /**
   * Runs once the member has access, and gets what `read` finds. Ask `isSeen` before you show a notice:
   * he may have left.
   */
  load?: (found: Promise<Found>, isSeen: () => boolean) => Data | Promise<Data>;
  /**
   * Where closing the error alert leads. Without it there is no alert: the member stays, and `Loaded`
   * tells him, with a button.
   */
  leave?: () => void;
  /** Opens anew whenever the member comes back to the screen. */
  everyFocus?: boolean;
}

export interface ScreenData<Data> extends Loadable<Data> {
  /** Takes the content's place. A refused press shows a notice instead. */
  caseCondition?: ScreenState;
}

type Outcome<Data> = Pick<ScreenData<Data>, 'status' | 'data'>;

/** State about a subject: for another one it is empty. */
function useStateAbout<Value>(about: string) {
  const [kept, keep] = useState<{ about: string; value: Value }>();
  const value = kept?.about === about ? kept.value : undefined;
  return [value, (next: Value) => keep({ about, value: next })] as const;
}

/** A `leave` that leads nowhere. For data without a `Loaded`: only the alert tells of a failure. */
export const stay = () => {};

/**
 * The opening of a screen: access, then data. What was found for somebody else never shows, and
 * nothing opens over another screen, where the member may be by now.
 */
export function useScreenData<Found, Data = Found>(
  opening: Opening<Found, Data>,
): ScreenData<Data> {
  const { checks = [], leave, everyFocus = false } = opening;
  const { read = () => true as Found, load = (found) => found as Promise<never> } = opening;
  const { numContrato, famUsr } = useCurrentContract();
  const about = [numContrato, famUsr, opening.about].join('|');
  const [outcome, setOutcome] = useStateAbout<Outcome<Data>>(about);
  // A refusal holds until `about` changes.
  const [caseCondition, refuse] = useStateAbout<ScreenState>(about);
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const run = useRef(0);
  const hasNotice = useRef(false);

  async function open() {
    run.current += 1;
    hasNotice.current = false;
    const own = run.current;
    const isWanted = () => own === run.current;
    const goesOn = followSession();
    const isSeen = () => isWanted() && goesOn() && navigation.isFocused();

    async function fail(error: unknown) {
      if (error instanceof Refusal) {
        setOutcome({ status: 'success' });
        hasNotice.current = typeof error.shows !== 'string';
        if (typeof error.shows === 'string') refuse(error.shows);
        else LayoutActions.notifyModal(error.shows, true, { isWanted: isSeen });
      } else if (!(await ObserverConnection.goOnWithLine(() => isWanted() && open()))) {
        // First the alert: while it shows, `Loaded` is empty.
        if (leave && isSeen()) await showServiceError(leave);
        if (isWanted()) setOutcome({ status: 'error' });
      }
    }

    // The first opening is pending anyway: the screen would only be drawn once more.
    if (own > 1) setOutcome({ status: 'pending' });
    try {
      if (!ObserverConnection.check()) throw new Error('No hay conexión');
      const { access, found } = askAccess(checks, read);
      await access;
      const data = await load(found, isSeen);
      if (isWanted()) setOutcome({ status: 'success', data });
    } catch (error) {
      if (isWanted()) await fail(error);
    }
  }

  useEffect(() => {
    if (isFocused || !everyFocus) open();
    return () => {
      run.current += 1;
    };
  }, [about, everyFocus && isFocused]);

  // The member may come back with data that a notice asked for.
  useEffect(() => {
    if (isFocused && hasNotice.current) open();
  }, [isFocused]);

  return { status: 'pending', ...outcome, caseCondition, refetch: open };
}
