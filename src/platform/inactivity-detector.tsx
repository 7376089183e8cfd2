import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { watchKeyboard } from './keyboard';
import { startWatch } from './stopwatch';

interface InactivityDetectorProps {
  /** In milliseconds. A new value starts the wait anew. */
  idleTime: number;
  /** False once the time has passed without a touch or a key, true at the first one after that. */
  onAction: (active: boolean) => void;
  /** Every touch and key. */
  onTouch: () => void;
  children: ReactNode;
}

const detector = { feel: () => {}, look: () => {} };

/** For what moves without a touch: a screen reader scrolls by itself to what it reads next. */
export const tellOfLife = () => detector.feel();

/** For the member's return to the application: the timers of a sleeping phone have stood still. */
export const lookAtClock = () => detector.look();

/** Feels every touch of what it holds, and takes none away from it. */
export function InactivityDetector(props: InactivityDetectorProps) {
  const { idleTime, onAction, onTouch, children } = props;
  const isIdle = useRef(false);
  const tell = useEffectEvent((active: boolean) => {
    isIdle.current = !active;
    onAction(active);
  });
  const tellTouch = useEffectEvent(onTouch);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    let rested = startWatch();
    let isOver = false;
    const look = () => {
      clearTimeout(timer);
      const rest = idleTime - rested();
      if (rest > 0) timer = setTimeout(look, rest);
      else if (!isOver) {
        isOver = true;
        tell(false);
      }
    };
    const feel = () => {
      // The time was over before this touch, and no timer has said so.
      if (!isOver && rested() >= idleTime) return look();
      // A moving finger is felt many times a second: it only moves the end, the timer then looks again.
      rested = startWatch();
      tellTouch();
      if (!isIdle.current) return;
      isOver = false;
      look();
      tell(true);
    };
    Object.assign(detector, { feel, look });
    look();
    return () => clearTimeout(timer);
  }, [idleTime]);

  useEffect(() => watchKeyboard(tellOfLife), []);

  const feelTouch = () => {
    tellOfLife();
    return false;
  };
  return (
    <View
      style={styles.whole}
      onStartShouldSetResponderCapture={feelTouch}
      onMoveShouldSetResponderCapture={feelTouch}
      // What TalkBack presses is never touched. The types don't know this event.
      {...{ onClickCapture: tellOfLife }}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
