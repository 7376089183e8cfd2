import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTheme } from '../context/quorvane-context';
import { Icon } from '../icon/icon';
import { enlargeText, useTextScale } from '../text/text-scale';
import { widestWord } from '../text/whole-words';
import { namesTable } from '../theme/names-table';
import type { Theme } from '../theme/theme';

const stepperVariant = namesTable('contained', 'outlined');
type stepperVariant = keyof typeof stepperVariant;

const containedStyles = ({ colors }: Theme) => ({
  border: 2,
  line: colors.primaryColors.main,
  reached: colors.primaryColors.main,
  unreached: colors.backgroundColors.default,
  onReached: '#fff',
});

const ountlinedStyles = ({ colors }: Theme) => ({
  border: 1,
  line: '#fff',
  reached: '#ffffff',
  unreached: colors.tonalitys.main[500],
  onReached: colors.tonalitys.main[500],
});

export type StepperProps = {
  steps: { label: string }[];
  /** Counted from 1; the steps before it are done. */
  activeStep: number;
  variant?: stepperVariant;
  /** Accepted from pages that send it; the variant alone decides. */
  backgroundColorCircle?: string;
};

export function Stepper({ steps, activeStep, variant = 'contained' }: StepperProps) {
  const theme = useTheme();
  const scale = useTextScale();
  const [width, setWidth] = useState(Number.POSITIVE_INFINITY);
  const look = (variant === 'outlined' ? ountlinedStyles : containedStyles)(theme);
  const labelStyle = [styles.label, { color: look.line }];
  // Where a word would have to be broken, only the step that the member is at has its label.
  const labels = steps.map(({ label }) => label).join(' ');
  const hasRoom = width / steps.length >= widestWord(labels) * styles.label.fontSize * scale;
  const current = steps[Math.min(activeStep, steps.length) - 1];
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <View style={styles.row}>
        {steps.map(({ label }, index) => {
          const step = index + 1;
          const reached = step <= activeStep;
          const done = step < activeStep;
          const state = done ? 'completado' : step === activeStep ? 'actual' : 'pendiente';
          return (
            <View
              key={step}
              accessible
              role="img"
              aria-label={[`Paso ${step} de ${steps.length}`, label, state]
                .filter(Boolean)
                .join(', ')}
              style={styles.step}
            >
              {step < steps.length && (
                <View style={[styles.line, { backgroundColor: look.line }]} />
              )}
              <View
                style={[
                  styles.circle,
                  {
                    borderWidth: look.border,
                    borderColor: look.line,
                    backgroundColor: reached ? look.reached : look.unreached,
                  },
                ]}
              >
                {done ? (
                  <Icon type="regular" name="Check" width={16} height={16} fill={look.onReached} />
                ) : (
                  <Text
                    maxFontSizeMultiplier={2}
                    style={enlargeText(
                      [styles.number, { color: reached ? look.onReached : look.line }],
                      scale,
                    )}
                  >
                    {step}
                  </Text>
                )}
              </View>
              {hasRoom && (
                <Text style={enlargeText([labelStyle, reached && styles.bold], scale)}>
                  {label}
                </Text>
              )}
            </View>
          );
        })}
      </View>
      {!hasRoom && current && (
        <Text aria-hidden style={enlargeText([labelStyle, styles.bold], scale)}>
          {current.label}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center' },
  circle: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: { fontSize: 12, fontWeight: 'bold' },
  line: { position: 'absolute', top: 15, left: '50%', width: '100%', height: 2 },
  label: { width: '100%', marginTop: 6, fontSize: 12, textAlign: 'center' },
  bold: { fontWeight: 'bold' },
});
