import { View } from 'react-native';
import { useTheme } from '@/kit/context/quorvane-context';
import { Text } from '@/kit/text/text';

export interface Detail {
  title: string;
  value?: string | number;
  /** The one figure that must not be overlooked. */
  isTotal?: boolean;
  /** Written in small and capital letters of its own. */
  isExact?: boolean;
}

/** One line of a summary. */
export function ItemDetail({ title, value = '', isTotal = false, isExact = false }: Detail) {
  const { supplementary } = useTheme().colors.primaryColors;
  return (
    <View accessible>
      <Text bold>{title}</Text>
      <Text
        bold={isTotal}
        variant={isTotal ? 'h3' : 'body'}
        caseType={isExact ? undefined : 'Title Case'}
        style={isTotal && { color: supplementary }}
      >
        {String(value)}
      </Text>
    </View>
  );
}
