/*
 * Restarts one timer at each touch, move and change of the keyboard, and calls onIdle when idleMs
 * pass without any of them. The capture handlers see a gesture before the children do and answer
 * false, which leaves it to them.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

/** Tells once when nothing has been touched for a while. It never takes a touch away. */
export function InactivityDetector(props: {
  idleMs: number;
  onIdle: () => void;
  children: ReactNode;
}) {
  const { idleMs, children } = props;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The timer calls the latest onIdle, though a new callback does not restart it.
  const onIdle = useEffectEvent(props.onIdle);

  const rearm = useEffectEvent(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => onIdle(), idleMs);
  });
  const touched = useRef(() => false);

  // A new idleMs clears the old timer and starts a full new wait.
  useEffect(() => {
    touched.current = () => {
      rearm();
      return false;
    };
    rearm();
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => rearm()),
      Keyboard.addListener('keyboardDidHide', () => rearm()),
    ];
    return () => {
      clearTimeout(timer.current);
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [idleMs]);

  return (
    <View
      style={styles.whole}
      onStartShouldSetResponderCapture={() => touched.current()}
      onMoveShouldSetResponderCapture={() => touched.current()}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
