import { useEffect, useState } from 'react';
import { GlobalData } from '@/core/global-data';
import { useFields } from '@/shell/forms/use-fields';
import { navigationRef } from '@/shell/navigation';

interface Corrections {
  /** The key of the screen with the step before: that screen stays open as long as the request lasts. */
  step?: string;
  /** What had been filled in for the member, and what he has made of it. */
  initial: Record<string, string>;
  values: Record<string, string>;
}

const KEY = 'correctedContact';

const stepBefore = () => navigationRef.routes().at(-2)?.key;

/** Drops the member's correction of a value that has changed since. */
function corrected<Name extends string>(
  initial: Record<Name, string>,
  step: Corrections['step'],
): Record<Name, string> {
  const kept = GlobalData.getItem(KEY) as Corrections | undefined;
  if (!kept || kept.step !== step) return initial;
  const names = (Object.keys(initial) as Name[]).filter(
    (name) => kept.initial[name] === initial[name],
  );
  return { ...initial, ...Object.fromEntries(names.map((name) => [name, kept.values[name]])) };
}

/**
 * The fields of a request's last step. What the member corrects there stays when he goes a step back
 * and on, until the request is sent or given up.
 */
export function useCorrectedFields<Name extends string>(
  ...[initial, ...checks]: Parameters<typeof useFields<Name>>
) {
  const [step] = useState(stepBefore);
  const [first] = useState(() => corrected(initial, step));
  const fields = useFields<Name>(first, ...checks);
  useEffect(() => GlobalData.setItem(KEY, { step, initial, values: fields.values }));
  return fields;
}
