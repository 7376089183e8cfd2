import { View } from 'react-native';
import { useTheme } from '@/kit/context/quorvane-context';
import { Icon } from '@/kit/icon/icon';
import { Skeleton } from '@/kit/skeleton/skeleton';
import { Text } from '@/kit/text/text';
import { Input } from '@/kit/text-input/text-input';

/** Rows that stand for options on their way. */
export function LoadingList({ length, h = 40 }: { length: number; h?: number }) {
  return (
    <View role="progressbar" aria-label="Cargando">
      {Array.from({ length }, (_, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows are all the same
        <View key={row} style={{ marginTop: 15 }}>
          <Skeleton h={h} />
        </View>
      ))}
    </View>
  );
}

export interface HeaderSubtitle {
  title?: string | null;
  subtitle?: string;
  searchable?: boolean;
  searchableInputProps?: { label?: string };
}

interface ModalHeaderSubtitleProps extends HeaderSubtitle {
  searchValue?: string;
  onSearch: (text: string) => void;
  disabled?: boolean;
  /** Of the texts, where they stand on a dark background. */
  color?: string;
}

/** What is to be chosen, and a field to find it in a long list. */
export function ModalHeaderSubtitle(props: ModalHeaderSubtitleProps) {
  const { main } = useTheme().colors.primaryColors;
  const look = props.color !== undefined && { color: props.color };
  return (
    <View style={{ gap: 8 }}>
      {Boolean(props.title) && <Text style={look}>{props.title}</Text>}
      {Boolean(props.subtitle) && <Text style={look}>{props.subtitle}</Text>}
      {props.searchable && (
        <Input
          variant="outlined"
          placeholder={props.searchableInputProps?.label ?? 'Buscar...'}
          returnKeyType="search"
          disabled={props.disabled}
          endIcon={<Icon type="regular" name="Search" width={14} height={14} fill={main} />}
          value={props.searchValue}
          onChangeText={props.onSearch}
        />
      )}
    </View>
  );
}
