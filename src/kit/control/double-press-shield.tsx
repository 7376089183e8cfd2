import { createContext, useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TouchArea } from '../touch-area/touch-area';

const DOUBLE_PRESS_MS = 500;

/** Changes whenever what lies here comes up anew, though it has been there all along. */
export const ComingUp = createContext<unknown>(undefined);

/**
 * Lies over what has just come up: the second of two quick presses on the button that opened it would
 * close it again, or choose whatever has come under the finger.
 */
export function DoublePressShield() {
  const over = useContext(ComingUp);
  const [shield, setShield] = useState({ over, isUp: true });
  if (shield.over !== over) setShield({ over, isUp: true });

  useEffect(() => {
    const timer = setTimeout(() => setShield({ over, isUp: false }), DOUBLE_PRESS_MS);
    return () => clearTimeout(timer);
  }, [over]);

  if (!shield.isUp) return null;
  return (
    <View collapsable={false} testID="shield" style={StyleSheet.absoluteFill}>
      {/* A small control takes presses beside it, too. */}
      <TouchArea />
    </View>
  );
}
