import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card, CardContent } from '@/kit/card/card';
import { useTheme } from '@/kit/context/quorvane-context';
import { Icon } from '@/kit/icon/icon';
import type { RegularIcons } from '@/kit/icon/icon-names';
import { Text } from '@/kit/text/text';

export interface DataRow {
  icon?: RegularIcons;
  title?: string;
  value?: string;
}

interface DataCardProps {
  title: string;
  rows: readonly DataRow[];
  /** The buttons at its foot. */
  children?: ReactNode;
}

/** Some of the member's data, and what he can do with them. */
export function DataCard({ title, rows, children }: DataCardProps) {
  const { primaryColors, neutralColors } = useTheme().colors;
  return (
    <Card>
      <CardContent style={styles.card}>
        <Text variant="h4" bold role="heading" style={{ color: primaryColors.main }}>
          {title}
        </Text>
        {rows.map((row) => (
          <View key={row.title ?? row.value} accessible style={styles.row}>
            {row.icon && (
              <Icon
                type="regular"
                name={row.icon}
                width={20}
                height={20}
                fill={primaryColors.main}
              />
            )}
            <View style={styles.texts}>
              {row.title && <Text style={{ color: neutralColors[500] }}>{row.title}</Text>}
              <Text variant="h4">{row.value || 'Sin registrar'}</Text>
            </View>
          </View>
        ))}
        <View style={styles.buttons}>{children}</View>
      </CardContent>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 12 },
});
