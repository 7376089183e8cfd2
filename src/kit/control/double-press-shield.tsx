import { createContext, useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const DOUBLE_PRESS_MS = 500;

/**
 * Changes whenever what lies here comes up again, as a screen does when the one above it or an alert closes:
 * its buttons have been there all along.
 */
export const ComingUp = createContext<unknown>(undefined);

/**
 * Lies over what has just appeared: the second of two quick presses on the button that opened it would
 * close it again, or choose whatever has come under the finger. It comes back whenever `over` changes.
 */
export function DoublePressShield({ over: own }: { over?: unknown }) {
  const around = useContext(ComingUp);
  const over = own ?? around;
  const [shield, setShield] = useState({ over, isUp: true });
  if (shield.over !== over) setShield({ over, isUp: true });

  useEffect(() => {
    const timer = setTimeout(() => setShield({ over, isUp: false }), DOUBLE_PRESS_MS);
    return () => clearTimeout(timer);
  }, [over]);

  if (!shield.isUp) return null;
  return <View collapsable={false} testID="shield" style={StyleSheet.absoluteFill} />;
}
