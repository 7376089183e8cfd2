import {
  type DimensionValue,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { IconButton, type IconButtonProps } from '@/kit/icon-button/icon-button';
import { Text } from '@/kit/text/text';
import { roles } from '@/kit/theme/theme';
import { Dialog } from '@/kit/window/dialog';
import { useFrameRoom, useFrameSizes } from '../frame-sizes';
import { HtmlText } from '../html-text';
import { totalStepsNavGuide, useNavGuide } from './nav-guide';

/** Between the card and the header or tab bar, and at its other end. */
const MARGIN = 20;
/** From the top of a button in the header's middle. */
const BELOW_BUTTON = 22 + MARGIN;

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
  const { width } = useWindowDimensions();
  const step = useNavGuide((state) => state.step);
  const maxHeight = useFrameRoom() - MARGIN - 10;
  const header = useFrameSizes((sizes) => sizes.header);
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
        place.bottom === undefined && { top: header / 2 + BELOW_BUTTON },
        place,
        { width: (width * widthPercentage) / 100, maxHeight },
      ]}
      onStartShouldSetResponder={() => true}
    >
      <ScrollView style={styles.body}>
        <Text variant="h3" bold role="heading" style={styles.title}>
          {title}
        </Text>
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
