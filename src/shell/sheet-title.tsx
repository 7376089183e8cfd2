import type { StyleProp, TextStyle } from 'react-native';
import { useTheme } from '@/kit/context/quorvane-context';
import { Text } from '@/kit/text/text';

interface SheetTitleProps {
  title?: string;
  style?: StyleProp<TextStyle>;
}

/** Says what a bottom sheet is about. */
export function SheetTitle({ title, style }: SheetTitleProps) {
  const { main } = useTheme().colors.primaryColors;
  return (
    <Text variant="h3" bold align="center" role="heading" style={[{ color: main }, style]}>
      {title}
    </Text>
  );
}
