import { type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import {
  Animated,
  Keyboard,
  PanResponder,
  Platform,
  ScrollView,
  StatusBar,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Control } from '@/kit/control/control';
import { roles } from '@/kit/theme/theme';
import { TouchArea } from '@/kit/touch-area/touch-area';
import { Backdrop } from '@/kit/window/backdrop';
import { Window } from '@/kit/window/window';
import { WindowTitle } from '@/kit/window/window-title';
import { useKeyboardHeight } from '@/platform/keyboard';
import { AlertPlace } from './alert';
import { useAlertStore } from './alert-store';
import { INTERRUPTIONS, useBottomSheetStore } from './bottom-sheet-store';
import { Boundary } from './boundary';
import { SheetClosing } from './sheet-closing';

const CLOSING_SHARE = 0.1;
const CLOSING_SPEED = 0.5;
/** A finger that presses moves a little, too. */
const PRESS_MOVES = 8;

/** The one sheet of the application and what interrupts it: they show what the store holds. */
export function BottomSheet() {
  const isVisible = useBottomSheetStore((state) => state.isVisible);
  const isInterrupted = useBottomSheetStore((state) => Object.keys(state.interruptions).length > 0);
  const isShown = isVisible || isInterrupted;
  const [wasShown, setWasShown] = useState(isShown);
  if (isShown && !wasShown) setWasShown(true);
  // Built when first needed, for a fast start. They stay, so that a sheet is seen leaving.
  if (!wasShown) return null;
  return (
    <>
      <SheetWindow isInterrupted={isInterrupted} />
      <Interruptions />
    </>
  );
}

/** Closes a sheet unless another one has taken its place. */
function closeThis(content: ReactNode): void {
  const sheet = useBottomSheetStore.getState();
  if (sheet.content === content) sheet.closeBottomSheet();
}

/** Dragging and dismissing. Each sheet begins at rest. */
function useSlide(content: ReactNode) {
  const { height } = useWindowDimensions();
  const offset = useRef(new Animated.Value(0)).current;
  const isDragged = useRef(false);

  useEffect(() => {
    // The last sheet may still be leaving.
    if (!content) return;
    isDragged.current = false;
    offset.stopAnimation();
    offset.setValue(0);
  }, [content, offset]);

  function slideOut() {
    const close = () => closeThis(content);
    Animated.timing(offset, { toValue: height, duration: 250, useNativeDriver: true }).start(close);
  }

  function endDrag(closes: boolean) {
    if (closes) slideOut();
    else Animated.spring(offset, { toValue: 0, friction: 8, useNativeDriver: true }).start();
    // A browser ends each drag with a click, which comes before any timer.
    setTimeout(() => {
      isDragged.current = false;
    });
  }

  const drag = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    // A mouse is quick to leave the bar, whose button gets its click all the same.
    onStartShouldSetPanResponderCapture: () => Platform.OS === 'web',
    // A phone's button has the touch until then.
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.hypot(dx, dy) > PRESS_MOVES,
    onPanResponderMove: (_, { dx, dy }) => {
      isDragged.current ||= Math.hypot(dx, dy) > PRESS_MOVES;
      offset.setValue(Math.max(dy, 0));
    },
    onPanResponderRelease: (_, { dy, vy }) =>
      endDrag(dy > height * CLOSING_SHARE || vy > CLOSING_SPEED),
    onPanResponderTerminate: () => endDrag(false),
  });

  function pressBar() {
    if (!isDragged.current) slideOut();
  }

  return { offset, slideOut, pressBar, drag: drag.panHandlers };
}

function SheetWindow({ isInterrupted }: { isInterrupted: boolean }) {
  const { isVisible, content, closeInOverlay } = useBottomSheetStore();
  const slide = useSlide(content);
  const { show: isAlerted, closeAlert } = useAlertStore();
  const dismiss = closeInOverlay ? slide.slideOut : undefined;
  return (
    <Window
      aria-label="Aviso"
      visible={isVisible}
      animationType="fade"
      onRequestClose={isAlerted ? closeAlert : dismiss}
    >
      <StatusBar barStyle="light-content" />
      <AlertPlace layer="sheet" notice={isInterrupted ? undefined : content}>
        {isVisible && (
          <Sheet slide={closeInOverlay ? slide : undefined} onClose={() => closeThis(content)}>
            {content}
          </Sheet>
        )}
      </AlertPlace>
    </Window>
  );
}

/** They lie over whatever is open, and nothing else opens while they do. */
function Interruptions() {
  const { interruptions, endInterruption } = useBottomSheetStore();
  const kinds = INTERRUPTIONS.filter((kind) => kind in interruptions);
  const top = kinds.at(-1);

  // What is being typed below stays, but its keyboard would cover what interrupts.
  useEffect(() => {
    if (top) Keyboard.dismiss();
  }, [top]);

  return (
    <Window aria-label="Aviso" isUrgent visible={top !== undefined} animationType="fade">
      <StatusBar barStyle="light-content" />
      <AlertPlace layer="interruptions" notice={top && interruptions[top]}>
        {kinds.map((kind) => (
          <Sheet key={kind} isCovered={kind !== top} onClose={() => endInterruption(kind)}>
            {interruptions[kind]}
          </Sheet>
        ))}
      </AlertPlace>
    </Window>
  );
}

interface SheetProps {
  children: ReactNode;
  /** Something weightier lies over it. */
  isCovered?: boolean;
  /** For a sheet that the member may dismiss himself. */
  slide?: ReturnType<typeof useSlide>;
  onClose: () => void;
}

function Sheet({ children, isCovered = false, slide, onClose }: SheetProps) {
  const { height } = useWindowDimensions();
  const { bottom = 0, left = 0, right = 0 } = useContext(SafeAreaInsetsContext) ?? {};
  const keyboard = useKeyboardHeight();
  const view = useRef<ScrollView>(null);
  const titleId = useContext(WindowTitle);
  const beside = { paddingLeft: 20 + left, paddingRight: 20 + right };
  const transform = slide && [{ translateY: slide.offset }];

  // What takes another sheet's place begins at its top.
  useEffect(() => view.current?.scrollTo({ y: 0, animated: false }), [children]);

  return (
    <View
      style={[styles.window, { paddingBottom: keyboard }]}
      aria-hidden={isCovered}
      // Hides it from a browser's keyboard, too.
      {...{ inert: isCovered }}
    >
      <Backdrop style={styles.dimmed} onPress={slide?.slideOut} />
      <Animated.View style={[styles.sheet, beside, { maxHeight: height * 0.9, transform }]}>
        {slide && (
          <View {...slide.drag} style={styles.handleArea}>
            <Control aria-label="Cerrar" onPress={slide.pressBar} style={styles.handle}>
              <TouchArea />
            </Control>
          </View>
        )}
        <ScrollView
          ref={view}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{
            paddingTop: slide ? 16 : 25,
            paddingBottom: keyboard ? 24 : 24 + bottom,
          }}
        >
          <SheetClosing value={onClose}>
            <WindowTitle value={isCovered ? undefined : titleId}>
              <Boundary text="No pudimos mostrar este aviso." wayOut="Cerrar" onLeave={onClose}>
                {children}
              </Boundary>
            </WindowTitle>
          </SheetClosing>
        </ScrollView>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' },
  dimmed: { backgroundColor: roles.veil },
  sheet: {
    flexShrink: 1,
    width: '100%',
    backgroundColor: roles.paper,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  handleArea: { paddingVertical: 12, alignItems: 'center' },
  handle: { width: 70, height: 6, borderRadius: 4, backgroundColor: '#D9D9D9' },
});
