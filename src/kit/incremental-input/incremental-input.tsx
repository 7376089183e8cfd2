/*
 * Shows a number between a minus and a plus button and keeps it in its own state. A press stores
 * the next value and then passes it to onChange, so a parent can follow the count but not set it
 * after mounting. The bounds work only by disabling a button, and the variant changes the look and
 * the icons, not the counting.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../context/quorvane-context';
import { IconButton } from '../icon-button/icon-button';
import { Live } from '../live/live';
import { Text } from '../text/text';
import { namesTable } from '../theme/names-table';
import { roles } from '../theme/theme';

const IncrementalInputVariant = namesTable('IncrementalInput', 'IncrementalInputV2');
type IncrementalInputVariant = keyof typeof IncrementalInputVariant;

export type IncrementalInputProps = {
  /** Only the first one counts. */
  initialValue?: number;
  /**
   * With the defaults the count starts at 0, below this minimum of 1: minus is disabled, and the
   * first plus gives 1.
   */
  minValue?: number;
  maxValue?: number;
  onChange?: (value: number) => void;
  variant?: IncrementalInputVariant;
  label?: string;
  /** What is counted, for screen readers, where the label stands elsewhere. */
  'aria-label'?: string;
};

export function IncrementalInput({
  initialValue = 0,
  minValue = 1,
  maxValue = Number.POSITIVE_INFINITY,
  onChange,
  variant = 'IncrementalInputV2',
  label,
  'aria-label': counted = label,
}: IncrementalInputProps) {
  const { colors } = useTheme();
  const [value, setValue] = useState(initialValue);
  const isV2 = variant === 'IncrementalInputV2';
  const look = isV2 ? secondLook : firstLook;
  const fill = isV2 ? roles.action : colors.primaryColors.main;

  // The border is 1 wide in both looks. The first look makes it transparent instead of leaving it
  // out, so the button keeps its size when the disabled state colours the border.
  const round = { backgroundColor: 'transparent', elevation: 0, borderWidth: 1 };
  const button = {
    type: 'regular',
    size: isV2 ? 'ExtraSmall' : 'Medium',
    bgColor: 'white',
    customStyles: {
      icon: { ...round, borderColor: isV2 ? fill : 'transparent', fill },
      pressed: { backgroundColor: 'transparent' },
      disabled: { ...round, borderColor: '#757575', fill: '#757575' },
    },
  } as const;
  // The next value is fixed when the buttons render: with 3 on show they carry 2 and 4. There is
  // no check of the bounds here, which leaves that to the disabled props.
  const step = (next: number) => () => {
    setValue(next);
    onChange?.(next);
  };

  // With neither label nor aria-label the buttons are named by the verb alone, as trim removes the
  // space after it.
  return (
    <View style={look.row}>
      <IconButton
        {...button}
        name={isV2 ? 'Minus' : 'Circleminus'}
        aria-label={`Disminuir ${counted ?? ''}`.trim()}
        disabled={value <= minValue}
        onPress={step(value - 1)}
      />
      <View style={look.column}>
        <Live changesOnly says={String(value)}>
          <Text
            bold
            variant={isV2 ? 'h3' : 'h2'}
            style={[
              look.value,
              { color: isV2 ? colors.commonColors.black : colors.primaryColors.supplementary },
            ]}
          >
            {value}
          </Text>
        </Live>
        {isV2 && <View style={secondLook.line} />}
        {label && (
          <Text style={isV2 && [secondLook.label, { color: colors.primaryColors.main }]}>
            {label}
          </Text>
        )}
      </View>
      <IconButton
        {...button}
        name={isV2 ? 'Plus' : 'Circleplus'}
        aria-label={`Aumentar ${counted ?? ''}`.trim()}
        disabled={value >= maxValue}
        onPress={step(value + 1)}
      />
    </View>
  );
}

/**
 * The empty value style is there because the component reads the same three keys from either look.
 */
const firstLook = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  column: { alignItems: 'center', marginHorizontal: 40 },
  value: {},
});

/**
 * Full width and space-between push the buttons to the edges, and the column may shrink between
 * them.
 */
const secondLook = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  column: { flexShrink: 1, alignItems: 'center', marginHorizontal: 10 },
  value: { flexShrink: 1, fontSize: 18, textAlign: 'center' },
  line: {
    alignSelf: 'stretch',
    minWidth: 60,
    height: 1,
    marginVertical: 5,
    backgroundColor: '#000000',
  },
  label: { marginTop: 10, textAlign: 'center' },
});
