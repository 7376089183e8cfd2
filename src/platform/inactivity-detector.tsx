import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { watchKeyboard } from './keyboard';

interface InactivityDetectorProps {
  /** In milliseconds. A new value starts the wait anew. */
  idleTime: number;
  /** False once the time has passed without a touch or a key, true at the first one after that. */
  onAction: (active: boolean) => void;
  /** Every touch and key. */
  onTouch: () => void;
  children: ReactNode;
}

let feel = () => {};

/** For what moves without a touch: a screen reader scrolls by itself to what it reads next. */
export const tellOfLife = () => feel();

/** Feels every touch of what it holds, and takes none away from it. */
export function InactivityDetector(props: InactivityDetectorProps) {
  const { idleTime, onAction, onTouch, children } = props;
  const isIdle = useRef(false);
  const onActivity = useRef(() => {});
  const tell = useEffectEvent((active: boolean) => {
    isIdle.current = !active;
    onAction(active);
  });

  const tellTouch = useEffectEvent(onTouch);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    let last = Date.now();
    // A moving finger is felt many times a second: it only moves the end, the timer then looks again.
    const wait = () => {
      clearTimeout(timer);
      const rest = last + idleTime - Date.now();
      if (rest > 0) timer = setTimeout(wait, rest);
      else tell(false);
    };
    onActivity.current = () => {
      last = Date.now();
      tellTouch();
      if (!isIdle.current) return;
      wait();
      tell(true);
    };
    wait();
    return () => clearTimeout(timer);
  }, [idleTime]);

  useEffect(() => {
    feel = () => onActivity.current();
    return watchKeyboard(feel);
  }, []);

  const feelTouch = () => {
    onActivity.current();
    return false;
  };
  return (
    <View
      style={styles.whole}
      onStartShouldSetResponderCapture={feelTouch}
      onMoveShouldSetResponderCapture={feelTouch}
      // What TalkBack presses is never touched. The types don't know this event.
      {...{ onClickCapture: () => onActivity.current() }}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
