import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { Divider } from '@/kit/divider/divider';
import { Icon } from '@/kit/icon/icon';
import { Live } from '@/kit/live/live';
import { Text } from '@/kit/text/text';
import { openAddress } from '@/platform/links';
import { marks } from '../notices/marks';
import { SheetTitle } from '../sheet-title';
import { keys, type ScreenState } from './screen-states';

const dial = (line: string) => openAddress(`tel:${line}`).catch(() => {});

/** Stands in for a screen that the selected contract may not use. */
export function NotAccess({ caseCondition }: { caseCondition: ScreenState }) {
  const { title, subtitle, body } = keys[caseCondition]();
  const { NUMERO_LLAMADA_EMERGENCIA, LINEA_NACIONAL } = GlobalData.StringConstants;
  const phone = <Icon type="regular" name="PhoneArrowUpRight" width={20} height={20} />;
  return (
    <Live says={`${title}. ${body}`} style={styles.state}>
      <SheetTitle icon={marks.information} title={title} />
      <Divider isPale style={styles.divider} />
      {subtitle && (
        <Text variant="subtitle" bold style={styles.subtitle}>
          {subtitle}
        </Text>
      )}
      <Text>{body}</Text>
      <View style={styles.buttons}>
        <Button
          text="Línea en Bogotá"
          caseType="noChange"
          startIcon={phone}
          onPress={() => dial(NUMERO_LLAMADA_EMERGENCIA)}
        />
        <Button text="Línea nacional" startIcon={phone} onPress={() => dial(LINEA_NACIONAL)} />
      </View>
    </Live>
  );
}

const styles = StyleSheet.create({
  state: { marginTop: 40, marginHorizontal: 20, paddingBottom: 40 },
  divider: { marginVertical: 20 },
  subtitle: { marginBottom: 8 },
  buttons: { marginTop: 50, gap: 20 },
});
