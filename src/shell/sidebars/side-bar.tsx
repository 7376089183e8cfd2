import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { DoublePressShield } from '@/kit/control/double-press-shield';
import { useTextScale } from '@/kit/text/text-scale';
import { roles } from '@/kit/theme/theme';
import { Backdrop } from '@/kit/window/backdrop';
import { Dialog } from '@/kit/window/dialog';
import { LayoutActions } from '../layout-actions';
import { SafeAreaViewAll } from '../safe-area';

interface SideBarProps {
  side: 'left' | 'right';
  isOpen: boolean;
  label: string;
  children: ReactNode;
}

const SLIDE_MS = 500;

/** A panel that slides in over the screen. A press beside it sends it away. */
export function SideBar({ side, isOpen, label, children }: SideBarProps) {
  const { width } = useWindowDimensions();
  const panelWidth = width * Math.min(0.7 * useTextScale(), 0.9);
  const shown = useRef(new Animated.Value(0)).current;
  const [isHere, setHere] = useState(false);

  useEffect(() => {
    if (!isOpen && !isHere) return;
    setHere(true);
    const slide = Animated.timing(shown, {
      toValue: isOpen ? 1 : 0,
      duration: SLIDE_MS,
      useNativeDriver: true,
    });
    slide.start(({ finished }) => finished && !isOpen && setHere(false));
    return () => slide.stop();
  }, [isOpen, shown]);

  if (!isHere) return null;
  const away = side === 'left' ? -panelWidth : panelWidth;
  const close = () => LayoutActions.notifySideBar(side, false);
  const translateX = shown.interpolate({ inputRange: [0, 1], outputRange: [away, 0] });
  return (
    <Animated.View style={[styles.layer, { opacity: shown }]}>
      <Backdrop onPress={close} />
      <DoublePressShield />
      <Animated.View
        style={[styles.panel, styles[side], { width: panelWidth, transform: [{ translateX }] }]}
      >
        <Dialog aria-label={label} onClose={close} style={styles.content}>
          <SafeAreaViewAll style={styles.content}>{children}</SafeAreaViewAll>
        </Dialog>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: roles.veil, zIndex: 1 },
  panel: { position: 'absolute', top: 0, bottom: 0, backgroundColor: roles.paper },
  left: { left: 0, borderTopRightRadius: 20, borderBottomRightRadius: 20 },
  right: { right: 0, borderTopLeftRadius: 20, borderBottomLeftRadius: 20 },
  content: { flex: 1 },
});
