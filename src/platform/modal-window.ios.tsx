import {
  Component,
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useId,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Animated, Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ModalWindowProps } from './modal-window';
import { readMeanwhile } from './reading-place';
import { useTurn } from './window-turn';

/*
 * An iPhone presents one of the system's windows at a time: a second one that opens beside it never
 * shows, and one that closes under another stays, unseen, and takes every touch. So a window of ours
 * is none of them. It is drawn over the application, below whatever the system itself shows: beside
 * the application, as in a `FullWindowOverlay`, it would hide the pickers that are opened from it.
 */

const MOTION_MS = 250;
/** VoiceOver finds nothing in what can't be seen at all. */
const HARDLY_SEEN = 0.05;

interface Layer {
  id: string;
  animationType: NonNullable<ModalWindowProps['animationType']>;
  content: ReactNode;
  onError: (error: unknown) => void;
  isLeaving?: boolean;
}

type Change = (layers: readonly Layer[]) => readonly Layer[];

const ChangeLayers = createContext((_change: Change): void => {
  throw new Error('A window has no WindowPlace around it');
});

/** Holds the application, and draws its windows over it in the order in which they opened. */
export function WindowPlace({ children }: { children: ReactNode }) {
  const [layers, changeLayers] = useState<readonly Layer[]>([]);
  const top = layers.findLast(({ isLeaving }) => !isLeaving);
  return (
    <ChangeLayers value={changeLayers}>
      <View collapsable={false} style={styles.application} aria-hidden={top !== undefined}>
        {children}
      </View>
      {layers.map((layer) => (
        <DrawnWindow
          key={layer.id}
          {...layer}
          isCovered={layer !== top}
          onGone={() => changeLayers((all) => all.filter(({ id }) => id !== layer.id))}
        />
      ))}
    </ChangeLayers>
  );
}

function DrawnWindow({
  animationType,
  content,
  isCovered,
  isLeaving = false,
  onError,
  onGone,
}: Layer & { isCovered: boolean; onGone: () => void }) {
  const { height } = useWindowDimensions();
  const place = useRef<View>(null);
  const isStill = animationType === 'none';
  const shown = useRef(new Animated.Value(isStill ? 1 : HARDLY_SEEN)).current;

  // A layout effect, so that a title in the window can still ask to be read first.
  useLayoutEffect(() => readMeanwhile(place.current), []);

  useEffect(() => {
    const motion = Animated.timing(shown, {
      toValue: isLeaving ? 0 : 1,
      duration: isStill ? 0 : MOTION_MS,
      useNativeDriver: true,
    });
    motion.start(({ finished }) => finished && isLeaving && onGone());
    return () => motion.stop();
  }, [isLeaving]);

  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Animated.View
      ref={place}
      style={[
        StyleSheet.absoluteFill,
        animationType === 'slide' ? { transform: [{ translateY }] } : { opacity: shown },
      ]}
      aria-hidden={isCovered}
      pointerEvents={isLeaving ? 'none' : 'auto'}
    >
      <Guard onError={onError}>{content}</Guard>
    </Animated.View>
  );
}

/** What can't be drawn breaks the screen that opened the window, not the whole application. */
class Guard extends Component<{ onError: (error: unknown) => void; children: ReactNode }> {
  state = { isBroken: false };

  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  componentDidCatch(error: unknown) {
    this.props.onError(error);
  }

  render() {
    return !this.state.isBroken && this.props.children;
  }
}

/**
 * The window's content is drawn elsewhere, a moment after the component that holds the window. So it gets
 * only the contexts of the whole application. Typed text must be kept by a component in the window:
 * letters that came back late from outside would be lost.
 */
export function ModalWindow({
  visible = true,
  isUrgent = false,
  animationType = 'none',
  children,
}: ModalWindowProps) {
  const changeLayers = useContext(ChangeLayers);
  const { isOpen, opening } = useTurn(visible, isUrgent);
  const id = `${useId()}${opening}`;
  const [failure, setFailure] = useState<{ error: unknown }>();

  useLayoutEffect(() => {
    if (!isOpen) return;
    Keyboard.dismiss();
    return () =>
      changeLayers((layers) =>
        layers.map((layer) => (layer.id === id ? { ...layer, isLeaving: true } : layer)),
      );
  }, [isOpen, id]);

  useLayoutEffect(() => {
    if (!isOpen) return;
    const onError = (error: unknown) => setFailure({ error });
    const layer = { id, animationType, content: children, onError };
    changeLayers((layers) =>
      layers.some((other) => other.id === id)
        ? layers.map((other) => (other.id === id ? layer : other))
        : [...layers, layer],
    );
  }, [isOpen, id, animationType, children]);

  if (failure) throw failure.error;
  return null;
}

const styles = StyleSheet.create({ application: { flex: 1 } });
