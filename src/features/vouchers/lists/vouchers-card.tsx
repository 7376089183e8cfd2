/*
 * Shows one voucher as a card, with a few facts in view and the rest behind a details button. The
 * list type, not the record, decides between the consumed and the available layout. Both share the
 * number, contract and purchase date; a consumed voucher adds its date and value, an available one
 * its channel. The open state lives in this card, so unfolding one card leaves its neighbours as
 * they are.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatMoney } from '@/core/money';
import { Card, CardContent } from '@/kit/card/card';
import { Divider } from '@/kit/divider/divider';
import { Fact } from '@/kit/fact/fact';
import { DetailsButton } from '@/shell/lists/details-button';
import { ConsumptionDetail } from './consumption-detail';
import { VoucherDocuments } from './voucher-documents';
import type { VoucherRecord } from './voucher-records';
import type { VouchersTypes } from './voucher-services';

interface VouchersCardProps {
  voucher: VoucherRecord;
  type: VouchersTypes;
}

/** A voucher; what is asked for less often unfolds. */
export function VouchersCard({ voucher, type }: VouchersCardProps) {
  // Closed at first, and the unfolded parts are not even mounted until it turns true. Folding the
  // card unmounts them again, so whatever state they hold is lost and they start anew at the next
  // opening.
  const [isExpanded, expand] = useState(false);
  const { numVoucherAvailable: code } = voucher;
  // Picks the title and the middle facts, and gates ConsumptionDetail. The documents depend on
  // hasDocuments instead, so they can unfold for either type.
  const isConsumed = type === 'consumidos';
  return (
    <Card>
      <CardContent style={styles.content}>
        <View style={styles.head}>
          <Fact
            label={isConsumed ? 'Vale consumido' : 'Vale disponible'}
            value={`No. ${code}`}
            variant="h4"
            bold
            align="center"
            style={styles.title}
          />
          <DetailsButton
            aria-label={`Más sobre el vale No. ${code}`}
            isOpen={isExpanded}
            onChange={expand}
          />
        </View>
        <Divider />
        <Fact label="Contrato No." value={voucher.numContract} variant="h4" />
        <Fact label="Fecha de compra" value={voucher.purchaseDate} variant="h4" />
        {isConsumed ? (
          <>
            <Fact label="Fecha consumo" value={voucher.consumptionDate} variant="h4" />
            <Fact label="Valor" value={formatMoney(voucher.value)} variant="h2" bold />
          </>
        ) : (
          <Fact label="Canal" value={voucher.plattform} variant="h4" />
        )}
        {isExpanded && isConsumed && (
          <>
            <Divider />
            <ConsumptionDetail code={code} />
          </>
        )}
        {isExpanded && voucher.hasDocuments && (
          <>
            <Divider />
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
});
