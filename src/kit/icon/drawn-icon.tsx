/*
 * Turns a Drawing into SVG paths inside a box of the caller's size: a pressable Control when there
 * is an onPress, otherwise a plain View. The svg fills that box, so width, height and style act on
 * the box alone, while paint decides for each shape whether it is filled or stroked.
 */
import {
  type DimensionValue,
  type GestureResponderEvent,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { Control } from '../control/control';
import { colors } from '../theme/theme';
import { TouchArea } from '../touch-area/touch-area';
import type { Drawing } from './drawing';
import { Path, Svg } from './svg';

export type DrawingProps = {
  width: DimensionValue;
  height: DimensionValue;
  fill?: string;
  style?: StyleProp<ViewStyle>;
  /** What the picture says or does; without it, it is a decoration. */
  'aria-label'?: string;
  onPress?: (event: GestureResponderEvent) => void;
};

export function DrawnIcon({
  drawing,
  width,
  height,
  fill,
  style,
  'aria-label': label,
  onPress,
}: DrawingProps & { drawing: Drawing }) {
  const { margin = 0, shapes } = drawing;
  // The margin widens the view on all four sides, so that a stroke straddling the edge is not cut:
  // a 512 by 512 picture with margin 20 gets "-20 -20 552 552".
  const viewBox = [-margin, -margin, drawing.width + 2 * margin, drawing.height + 2 * margin];
  const picture = (
    <Svg viewBox={viewBox.join(' ')} width="100%" height="100%">
      {shapes.map(({ path, transform, line, tint, color = colors.neutralColors[600] }) => (
        <Path key={path} d={path} transform={transform} {...paint(fill ?? color, line, tint)} />
      ))}
    </Svg>
  );
  const box = [{ width, height }, style];
  if (onPress) {
    return (
      <Control aria-label={label} onPress={onPress} style={box}>
        <TouchArea />
        {picture}
      </Control>
    );
  }
  return (
    <View role={label ? 'img' : undefined} aria-label={label} aria-hidden={!label} style={box}>
      {picture}
    </View>
  );
}

/**
 * A missing or zero line means a plain fill; with a line, the inside stays empty unless tint gives
 * it an opacity.
 */
function paint(color: string, line?: number, tint?: number) {
  if (!line) return { fill: color };
  const inside = tint ? { fill: color, fillOpacity: tint } : { fill: 'none' };
  const round = { strokeLinejoin: 'round', strokeLinecap: 'round' } as const;
  return { ...inside, ...round, stroke: color, strokeWidth: line };
}
