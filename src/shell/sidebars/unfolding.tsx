import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Control } from '@/kit/control/control';
import { Icon } from '@/kit/icon/icon';

const STEP_MS = 150;
const STAGGER_MS = 50;

function useProgress(target: number, start: number, delay = 0) {
  const progress = useRef(new Animated.Value(start)).current;
  useEffect(() => {
    const move = Animated.timing(progress, {
      toValue: target,
      duration: STEP_MS,
      delay,
      useNativeDriver: true,
    });
    move.start();
    return () => move.stop();
  }, [target, delay, progress]);
  return progress;
}

interface UnfoldButtonProps {
  title: string;
  isUnfolded: boolean;
  onPress: () => void;
}

export function UnfoldButton({ title, isUnfolded, onPress }: UnfoldButtonProps) {
  const target = isUnfolded ? 1 : 0;
  const turn = useProgress(target, target);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <Control
      aria-label={`Opciones de ${title}`}
      aria-expanded={isUnfolded}
      onPress={onPress}
      style={styles.button}
    >
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Icon type="regular" name="ChevronDown" width={12} height={12} />
      </Animated.View>
    </Control>
  );
}

/** The entries of a submenu come up one after the other. */
export function Appearing({ position, children }: { position: number; children: ReactNode }) {
  const opacity = useProgress(1, 0, position * STAGGER_MS);
  const translateY = opacity.interpolate({ inputRange: [0, 1], outputRange: [10, 0] });
  return <Animated.View style={{ opacity, transform: [{ translateY }] }}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  button: { width: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
