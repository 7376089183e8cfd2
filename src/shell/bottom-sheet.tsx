import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Modal,
  PanResponder,
  Platform,
  Pressable,
  ScrollView,
  StatusBar,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useBottomSheetStore } from '@/core/bottom-sheet-store';
import { Alert } from './alert';

const CLOSING_SHARE = 0.1;
const CLOSING_SPEED = 0.5;

/** The one sheet of the application: it draws whatever the store holds. */
export function BottomSheet() {
  const isVisible = useBottomSheetStore((state) => state.isVisible);
  const [wasVisible, setWasVisible] = useState(isVisible);
  if (isVisible && !wasVisible) setWasVisible(true);
  // Until it is needed it costs the start nothing; then it stays, to be seen leaving.
  return wasVisible && <Sheet isVisible={isVisible} />;
}

function Sheet({ isVisible }: { isVisible: boolean }) {
  const content = useBottomSheetStore((state) => state.content);
  const closable = useBottomSheetStore((state) => state.closeInOverlay);
  const { height } = useWindowDimensions();
  const offset = useRef(new Animated.Value(0)).current;
  const view = useRef<ScrollView>(null);

  useEffect(() => {
    if (!isVisible) return;
    offset.stopAnimation();
    offset.setValue(0);
  }, [isVisible, offset]);

  // What takes another sheet's place begins at its top.
  useEffect(() => view.current?.scrollTo({ y: 0, animated: false }), [content]);

  function slideOut() {
    Animated.timing(offset, { toValue: height, duration: 250, useNativeDriver: true }).start(
      useBottomSheetStore.getState().closeBottomSheet,
    );
  }

  const drag = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(dy, 0)),
    onPanResponderRelease: (_, { dy, vy }) => {
      if (dy > height * CLOSING_SHARE || vy > CLOSING_SPEED) slideOut();
      else Animated.spring(offset, { toValue: 0, friction: 8, useNativeDriver: true }).start();
    },
  });

  const dismiss = closable ? slideOut : undefined;
  return (
    <Modal visible={isVisible} transparent animationType="fade" onRequestClose={dismiss}>
      <StatusBar backgroundColor="#0B3753" barStyle="light-content" />
      <Alert />
      <KeyboardAvoidingView
        behavior={Platform.OS === 'ios' ? 'padding' : undefined}
        style={styles.window}
      >
        <Pressable style={styles.dimmed} onPress={dismiss} accessible={false} />
        <Animated.View
          style={[styles.sheet, { maxHeight: height * 0.9, transform: [{ translateY: offset }] }]}
        >
          {closable && (
            <View {...drag.panHandlers} style={styles.handleArea}>
              <Pressable
                role="button"
                aria-label="Cerrar"
                onPress={slideOut}
                style={styles.handle}
                hitSlop={20}
              />
            </View>
          )}
          <ScrollView
            ref={view}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={[styles.content, { paddingTop: closable ? 16 : 25 }]}
          >
            {content}
          </ScrollView>
        </Animated.View>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end' },
  dimmed: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: {
    width: '100%',
    backgroundColor: '#FFFFFF',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    paddingHorizontal: 20,
  },
  handleArea: { paddingVertical: 12, alignItems: 'center' },
  handle: { width: 70, height: 6, borderRadius: 4, backgroundColor: '#D9D9D9' },
  content: { paddingBottom: 24 },
});
