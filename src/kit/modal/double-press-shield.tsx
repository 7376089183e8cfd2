import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const DOUBLE_PRESS_MS = 500;

/**
 * Lies over a modal that has just opened: the second of two quick presses on the button that opened
 * it would close it again, or choose whatever has appeared under the finger.
 */
export function DoublePressShield() {
  const [isUp, setUp] = useState(true);

  useEffect(() => {
    const timer = setTimeout(() => setUp(false), DOUBLE_PRESS_MS);
    return () => clearTimeout(timer);
  }, []);

  return isUp && <View collapsable={false} testID="shield" style={StyleSheet.absoluteFill} />;
}
