import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { AppDynamicsMannager, useTheme } from '../context/quorvane-context';
import { Control } from '../control/control';
import type { ControlProps } from '../control/control-props';
import type { RegularIcons } from '../icon/icon-names';
import { IconButton } from '../icon-button/icon-button';
import { Text } from '../text/text';
import { roles } from '../theme/theme';
import { TouchArea } from '../touch-area/touch-area';
import { pageWindow } from './page-window';

type StandardProps = Omit<ControlProps, 'children' | 'style' | 'onPress'> & {
  count: number;
  page?: number;
  siblingCount?: number;
  boundaryCount?: number;
  onPageChange?: (event: GestureResponderEvent, page: number) => void;
};

export function Standard({
  count,
  page = 1,
  siblingCount = 1,
  boundaryCount = 1,
  onPageChange,
  ...rest
}: StandardProps) {
  const { backgroundColors, neutralColors, primaryColors } = useTheme().colors;

  const arrow = (name: RegularIcons, label: string, target: number, disabled: boolean) => (
    <IconButton
      type="regular"
      name={name}
      aria-label={label}
      size="Little"
      bgColor="white"
      disabled={disabled}
      onPress={(event) => onPageChange?.(event, target)}
      style={{ elevation: 0, backgroundColor: backgroundColors.default }}
    />
  );

  return (
    <View style={styles.row}>
      <View style={styles.arrows}>
        {arrow('Anglesleft', 'Primera página', 1, page === 1)}
        {arrow('Chevronleft', 'Página anterior', page - 1, page === 1)}
      </View>
      {pageWindow(count, page, siblingCount, boundaryCount).map((entry) =>
        entry === 'gap' ? (
          <Text key="gap" style={styles.gap}>
            …
          </Text>
        ) : (
          <Control
            key={entry}
            aria-label={`Página ${entry}`}
            aria-selected={entry === page}
            {...rest}
            onPress={(event) => {
              if (!onPageChange) return;
              AppDynamicsMannager.setSessionFrame(`NMB Slider Pagination page: ${entry}`);
              onPageChange(event, entry);
            }}
            style={[styles.page, entry === page && { backgroundColor: roles.action }]}
          >
            <TouchArea />
            <Text
              bold={entry === page}
              style={{ color: entry === page ? neutralColors[200] : primaryColors.main }}
            >
              {entry}
            </Text>
          </Control>
        ),
      )}
      <View style={styles.arrows}>
        {arrow('Chevronright', 'Página siguiente', page + 1, page === count)}
        {arrow('Anglesright', 'Última página', count, page === count)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
  },
  arrows: { flexDirection: 'row', marginHorizontal: 5 },
  page: {
    minWidth: 40,
    minHeight: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#60BEF033',
  },
  gap: { letterSpacing: 1, paddingHorizontal: 5 },
});
