import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/kit/context/quorvane-context';
import { Control } from '@/kit/control/control';
import { Icon } from '@/kit/icon/icon';
import { Text } from '@/kit/text/text';
import { useTextScale } from '@/kit/text/text-scale';
import { roles } from '@/kit/theme/theme';

export type SearchMode = 'medico' | 'serv_esp';

const MODES = [
  { mode: 'medico', text: 'Por médico o institución', icon: 'HospitalUser' },
  { mode: 'serv_esp', text: 'Por servicio y especialidad', icon: 'SuitcaseMedical' },
] as const;

const NARROWEST = 120;

interface SearchModesProps {
  current: SearchMode;
  onSelect: (mode: SearchMode) => void;
}

/** What the member knows of whom he looks for. */
export function SearchModes({ current, onSelect }: SearchModesProps) {
  const { secondaryColors, neutralColors } = useTheme().colors;
  const width = { flexBasis: NARROWEST * useTextScale() };
  return (
    <View>
      <Text variant="h4" bold role="heading">
        Tipo de búsqueda
      </Text>
      <View role="radiogroup" aria-label="Tipo de búsqueda" style={styles.modes}>
        {MODES.map(({ mode, text, icon }) => {
          const isCurrent = mode === current;
          const color = isCurrent ? secondaryColors.main : neutralColors[500];
          return (
            <Control
              key={mode}
              role="radio"
              aria-checked={isCurrent}
              aria-label={text}
              onPress={() => onSelect(mode)}
              style={[styles.mode, width, { borderColor: color }]}
            >
              <View style={styles.icons}>
                <Icon type="regular" name={icon} width={28} height={28} fill={color} />
                {isCurrent && (
                  <Icon type="regular" name="Circlecheck" width={20} height={20} fill={color} />
                )}
              </View>
              <Text bold={isCurrent} style={{ color }}>
                {text}
              </Text>
            </Control>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  modes: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 12 },
  mode: {
    flexGrow: 1,
    flexShrink: 1,
    gap: 10,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    backgroundColor: roles.paper,
  },
  icons: { flexDirection: 'row', justifyContent: 'space-between' },
});
