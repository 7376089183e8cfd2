import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { useTheme } from '@/kit/context/quorvane-context';
import { Icon } from '@/kit/icon/icon';
import { HtmlText } from '@/shell/html-text';

/** What the insurer asks of those whom it covers. */
export function RequirementsNote() {
  const { otherColors, semanticColors } = useTheme().colors;
  return (
    <View style={[styles.note, { backgroundColor: otherColors.backgroundInfo }]}>
      <Icon
        type="regular"
        name="Circleinfo"
        width={20}
        height={20}
        fill={semanticColors.notification}
      />
      <View style={styles.text}>
        <HtmlText html={GlobalData.StringConstants.MSG_GUIE_ACTIVATE_INSURANCE} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', gap: 12, padding: 16, borderRadius: 10 },
  text: { flex: 1 },
});
