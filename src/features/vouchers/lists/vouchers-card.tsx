import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatMoney } from '@/core/money';
import { Card, CardContent } from '@/kit/card/card';
import { IconButton } from '@/kit/icon-button/icon-button';
import { Text } from '@/kit/text/text';
import { ConsumptionDetail } from './consumption-detail';
import { VoucherDocuments } from './voucher-documents';
import { VoucherField } from './voucher-field';
import type { VoucherRecord } from './voucher-records';
import type { VouchersTypes } from './voucher-services';

interface VouchersCardProps {
  voucher: VoucherRecord;
  type: VouchersTypes;
}

/** A voucher; what is asked for less often unfolds. */
export function VouchersCard({ voucher, type }: VouchersCardProps) {
  const [isExpanded, expand] = useState(false);
  const { numVoucherAvailable: code } = voucher;
  const isConsumed = type === 'consumidos';
  return (
    <Card>
      <CardContent style={styles.content}>
        <View style={styles.head}>
          <View accessible style={styles.title}>
            <Text align="center">{isConsumed ? 'Vale consumido' : 'Vale disponible'}</Text>
            <Text variant="h4" bold align="center">{`No. ${code}`}</Text>
          </View>
          <IconButton
            aria-label={`Más sobre el vale No. ${code}`}
            aria-expanded={isExpanded}
            type="regular"
            name={isExpanded ? 'ChevronUp' : 'ChevronDown'}
            size="ExtraSmall"
            onPress={() => expand(!isExpanded)}
          />
        </View>
        <View style={styles.line} />
        <VoucherField label="Contrato No.">{voucher.numContract}</VoucherField>
        <VoucherField label="Fecha de compra">{voucher.purchaseDate}</VoucherField>
        {isConsumed ? (
          <>
            <VoucherField label="Fecha consumo">{voucher.consumptionDate}</VoucherField>
            <VoucherField label="Valor" isBig>
              {formatMoney(voucher.value)}
            </VoucherField>
          </>
        ) : (
          <VoucherField label="Canal">{voucher.plattform}</VoucherField>
        )}
        {isExpanded && isConsumed && (
          <>
            <View style={styles.line} />
            <ConsumptionDetail code={code} />
          </>
        )}
        {isExpanded && voucher.hasDocuments && (
          <>
            <View style={styles.line} />
            <VoucherDocuments voucher={voucher} type={type} />
          </>
        )}
      </CardContent>
    </Card>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 20 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  line: { height: 1, backgroundColor: '#C4C4C4' },
});
