import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { ScreenState } from '../container/screen-states';
import { LayoutActions } from '../layout-actions';
import { ObserverConnection } from '../observer-connection';
import { showServiceError } from '../service-error';
import { type AccessCheck, Refusal, runChecks } from './access';
import type { Loadable } from './loaded';

interface Opening<Data> {
  /** In this order, before anything is read. */
  checks?: readonly AccessCheck[];
  load?: () => Data | Promise<Data>;
  /** Where closing the error alert leads; without it the member stays. */
  leave?: () => void;
  /** Opens anew whenever the member comes back to the screen. */
  everyFocus?: boolean;
}

export interface ScreenData<Data> extends Loadable<Data> {
  /** A refusal lasts as long as the screen. */
  caseCondition?: ScreenState;
  /** For what the member learns only after a press: the state takes the content's place. */
  refuse: (state: ScreenState) => void;
}

type Outcome<Data> = Pick<ScreenData<Data>, 'status' | 'data'>;

/** The opening of a screen: access, then data. Each of its ends takes the loader away. */
export function useScreenData<Data>(opening: Opening<Data>): ScreenData<Data> {
  const { checks = [], load, leave, everyFocus = false } = opening;
  const [outcome, setOutcome] = useState<Outcome<Data>>({ status: 'pending' });
  const [caseCondition, refuse] = useState<ScreenState>();
  const isFocused = useIsFocused();
  const run = useRef(0);

  async function find(): Promise<Outcome<Data>> {
    await runChecks(checks);
    return { status: 'success', data: load ? await load() : (true as Data) };
  }

  async function open() {
    run.current += 1;
    const own = run.current;
    const isWanted = () => own === run.current;
    if (!ObserverConnection.check()) {
      setOutcome({ status: 'error' });
      const stop = ObserverConnection.onReturn(() => {
        stop();
        if (isWanted()) open();
      });
      return;
    }
    setOutcome({ status: 'pending' });
    try {
      const found = await find();
      if (isWanted()) setOutcome(found);
    } catch (error) {
      if (!isWanted()) return;
      if (!(error instanceof Refusal)) {
        setOutcome({ status: 'error' });
        showServiceError(leave);
      } else {
        setOutcome({ status: 'success' });
        if (typeof error.shows === 'string') refuse(error.shows);
        else LayoutActions.notifyModal(error.shows);
      }
    }
  }

  useEffect(() => {
    if (isFocused || !everyFocus) open();
    return () => {
      run.current += 1;
    };
  }, [everyFocus && isFocused]);

  return { ...outcome, caseCondition, refetch: open, refuse };
}
