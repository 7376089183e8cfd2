import {
  type DimensionValue,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { IconButton, type IconButtonProps } from '@/kit/icon-button/icon-button';
import { Text } from '@/kit/text/text';
import { useTextScale } from '@/kit/text/text-scale';
import { roles } from '@/kit/theme/theme';
import { Dialog } from '@/kit/window/dialog';
import { HtmlText } from '../html-text';
import { totalStepsNavGuide, useNavGuide } from './nav-guide';

interface CardStepProps {
  active: boolean;
  title: string;
  body: string;
  position?: {
    top?: DimensionValue;
    bottom?: DimensionValue;
    left?: DimensionValue;
    right?: DimensionValue;
    widthPercentage?: number;
  };
}

/** What the tour says about the highlighted part, and the way on. */
export function CardStep({ active, title, body, position = {} }: CardStepProps) {
  const { width, height } = useWindowDimensions();
  const step = useNavGuide((state) => state.step);
  // The header and the tab bar grow with the texts and stay in view.
  const maxHeight = height - 120 - 80 * useTextScale();
  if (!active) return null;
  const { next, previuos, close } = useNavGuide.getState();
  const { widthPercentage = 75, ...place } = position;
  return (
    <Dialog
      aria-label={title}
      // The part that it speaks of can still be pressed.
      aria-modal={false}
      accessibilityViewIsModal={false}
      onClose={close}
      style={[
        styles.card,
        place.bottom === undefined && styles.below,
        place,
        { width: (width * widthPercentage) / 100, maxHeight },
      ]}
      onStartShouldSetResponder={() => true}
    >
      <Text variant="h3" bold role="heading" style={styles.title}>
        {title}
      </Text>
      <ScrollView style={styles.body}>
        <HtmlText html={body} style={styles.text} />
      </ScrollView>
      <View style={styles.buttons}>
        <StepButton
          aria-label="Paso anterior"
          name="Chevronleft"
          isGone={step <= 1}
          onPress={previuos}
        />
        <StepButton aria-label="Terminar el recorrido" name="Close" onPress={close} />
        <StepButton
          aria-label="Paso siguiente"
          name="Chevronright"
          isGone={step === totalStepsNavGuide}
          onPress={next}
        />
      </View>
    </Dialog>
  );
}

/** One that is gone keeps its place in the row. */
function StepButton({ isGone = false, ...button }: IconButtonProps & { isGone?: boolean }) {
  const blue = roles.action;
  if (isGone) return <View style={styles.gone} />;
  return (
    <IconButton
      {...button}
      type="regular"
      size="ExtraSmall"
      style={[styles.button, { borderColor: blue }]}
      customStyles={{ icon: { fill: blue }, pressed: {}, disabled: {} }}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 10,
    padding: 24,
    borderRadius: 8,
    backgroundColor: roles.paper,
  },
  below: { top: '100%', marginTop: 26 },
  title: { marginBottom: 6 },
  body: { flexShrink: 1, flexGrow: 0 },
  text: { lineHeight: 22, color: '#000000' },
  buttons: { marginTop: 12, flexDirection: 'row', justifyContent: 'space-between' },
  gone: { width: 44 },
  button: {
    width: 44,
    height: 44,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
