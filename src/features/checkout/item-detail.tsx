import { useTheme } from '@/kit/context/quorvane-context';
import { Fact } from '@/kit/fact/fact';
import { Text } from '@/kit/text/text';

export interface Detail {
  title: string;
  value?: string | number;
  /** The one figure that must not be overlooked. */
  isTotal?: boolean;
  /** The value keeps its own small and capital letters. */
  isExact?: boolean;
}

/** One line of a summary. */
export function ItemDetail({ title, value, isTotal = false, isExact = false }: Detail) {
  const { supplementary } = useTheme().colors.primaryColors;
  const total = (
    <Text variant="h3" bold style={{ color: supplementary }}>
      {value}
    </Text>
  );
  return (
    <Fact
      boldLabel
      label={title}
      value={isTotal ? total : value}
      caseType={isExact ? undefined : 'Title Case'}
    />
  );
}
