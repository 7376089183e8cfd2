/*
 * Shows the payments it is given as rows of value, date and origin, or a short text when there are
 * none. It doesn't load, sort or limit them: the rows keep the order of `content`, and choosing
 * the recent ones is up to the caller.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { formatDateToSpanish } from '@/core/dates';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { FactText } from '@/kit/fact/fact';
import { Icon } from '@/kit/icon/icon';
import { Text } from '@/kit/text/text';
import { roles } from '@/kit/theme/theme';
import { formatBold } from '@/shell/rich-text';
import { useCloseSheet } from '@/shell/sheet-closing';
import { SheetTitle } from '@/shell/sheet-title';
import { getFullContent } from './plan-text';

interface PaidInstalment {
  /** Shown as it comes. */
  valorRecaudos: string | number;
  /**
   * A date such as "2025-03-05", shown as "5 de marzo de 2025".
   */
  fechaRecaudo: string;
  origenRecaudo: string;
}

interface LastestHistoryPayProps {
  title: string;
  /** At signs enclose what is bold, here and in the description. */
  details: string;
  /**
   * Left out when there are no payments, unlike the details, which show in both cases.
   */
  description: string;
  /**
   * Its length decides between the rows and the text, so a contract without payments needs an
   * empty list, not a missing one.
   */
  content: readonly PaidInstalment[];
  /**
   * Replaces the usual text for an empty list. An empty string falls back to the usual one too,
   * because `||` is used and not `??`.
   */
  contentNull?: string;
}

/** What a contract has paid lately, in the bottom sheet. */
export function LastestHistoryPay(props: LastestHistoryPayProps) {
  const { title, details, description, content, contentNull } = props;
  // The rows get at most half of the window, 400 of 800, and scroll beyond that, which leaves room
  // for the title and the closing button.
  const { height } = useWindowDimensions();
  const close = useCloseSheet();
  return (
    <View>
      <SheetTitle title={title} style={styles.title} />
      {getFullContent(details)}
      {content.length === 0 ? (
        <View style={styles.nothing}>
          <Icon type="regular" name="Circleinfo" width={32} height={32} />
          <Text align="center">
            {contentNull || GlobalData.StringConstants.MSG_NO_PAYMENTS_REGISTERED}
          </Text>
        </View>
      ) : (
        <>
          {formatBold(description)}
          <ScrollView style={{ maxHeight: height / 2 }} contentContainerStyle={styles.list}>
            {content.map(({ valorRecaudos, fechaRecaudo, origenRecaudo }, row) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two payments may be alike
              <View key={row} accessible style={styles.payment}>
                <FactText label="Valor:" value={valorRecaudos} />
                <FactText label="Fecha:" value={formatDateToSpanish(fechaRecaudo)} />
                <FactText label="Origen:" value={origenRecaudo} />
              </View>
            ))}
          </ScrollView>
        </>
      )}
      <Button text="Cerrar" variant="outlined" onPress={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 12 },
  nothing: { alignItems: 'center', gap: 12, marginBottom: 24 },
  list: { gap: 8, paddingBottom: 20 },
  payment: { gap: 4, padding: 12, borderRadius: 8, backgroundColor: roles.panel },
});
