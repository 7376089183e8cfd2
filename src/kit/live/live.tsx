import { useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { announce } from '@/platform/announce';

type LiveProps = ViewProps & {
  /** What it shows, in words. */
  says: string;
  /** For an error, or work done at last: interrupts other speech. */
  isUrgent?: boolean;
  /** Silent at first: only changes are heard. */
  changesOnly?: boolean;
};

/** Its content is heard as soon as it appears or changes, wherever a screen reader is. */
export function Live({ says, isUrgent = false, changesOnly = false, ...rest }: LiveProps) {
  const heard = useRef(changesOnly ? says : undefined);
  useEffect(() => {
    if (heard.current !== says) announce(says);
    heard.current = says;
  }, [says]);
  return (
    <View
      role={isUrgent ? 'alert' : undefined}
      aria-live={isUrgent ? 'assertive' : 'polite'}
      {...rest}
    />
  );
}
