import type { ColorValue, StyleProp, TextStyle } from 'react-native';
import { Text, type TextProps, type VariantText } from '@/kit/text/text';

/** The pieces flow as one paragraph, each with a look of its own. */
function paragraph(pieces: TextProps[], style?: StyleProp<TextStyle>) {
  return (
    <Text style={style}>
      {pieces.map((piece, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a piece has no identity but its place
        <Text key={at} {...piece} />
      ))}
    </Text>
  );
}

interface FormatBoldTextProps {
  text: string;
  colorDefault?: ColorValue;
  colorCustom?: ColorValue;
  variant?: VariantText;
  isBold?: boolean;
  style?: StyleProp<TextStyle>;
}

/** Double asterisks enclose what is bold. */
export function FormatBoldText({
  text,
  colorDefault,
  colorCustom = '#000',
  variant,
  isBold,
  style,
}: FormatBoldTextProps) {
  const pieces = text.split(/(\*\*.*?\*\*)/).map((piece) => {
    const marked = piece.startsWith('**') && piece.endsWith('**');
    const color = marked ? colorCustom : colorDefault;
    return {
      variant,
      bold: marked || isBold,
      style: [color !== undefined && { color }, style],
      children: marked ? piece.slice(2, -2) : piece,
    };
  });
  // Beside an icon it takes the room that is left.
  return paragraph(pieces, { flexShrink: 1 });
}

/** At signs enclose what is bold, with or without a blank inside. */
export function formatBold(text: string, marginBottom = 24) {
  const pieces = text
    .split(/@\s?(.*?)\s?@/)
    .map((children, at) => ({ children, bold: at % 2 === 1 }));
  return paragraph(pieces, { marginBottom });
}

/** Single asterisks enclose the one bold part; what follows a third asterisk is not drawn. */
export function styleBoldText(text: string) {
  if (typeof text !== 'string') return text;
  const [before, marked, after] = text.split('*');
  return (
    <Text>
      {before}
      <Text bold>{marked}</Text>
      {after}
    </Text>
  );
}

interface HighlightTextProps {
  text: string;
  /** A pattern, found in capitals and small letters alike. */
  highlight: string;
  highlightStyle?: StyleProp<TextStyle>;
  decorationLine?: boolean;
  isBold?: boolean;
  onPress?: TextProps['onPress'];
}

export function HighlightText({
  text,
  highlight,
  highlightStyle,
  decorationLine,
  isBold,
  onPress,
}: HighlightTextProps) {
  const look = { style: highlightStyle, decorationLine, bold: isBold, onPress };
  const pattern = new RegExp(highlight, 'i');
  const pieces = text.split(new RegExp(`(${highlight})`, 'i'));
  return paragraph(
    pieces.map((children) => (pattern.test(children) ? { ...look, children } : { children })),
  );
}
