import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pager } from '@/shell/lists/pager';
import type { VoucherRecord } from './voucher-records';
import type { VouchersTypes } from './voucher-services';
import { VouchersCard } from './vouchers-card';

const PER_PAGE = 10;

interface VoucherPagerProps {
  vouchers: readonly VoucherRecord[];
  choice?: string;
  type: VouchersTypes;
  header?: ReactElement;
  footer?: ReactNode;
}

export function VoucherPager({ vouchers, choice, type, header, footer }: VoucherPagerProps) {
  return (
    <Pager
      data={vouchers}
      choice={choice}
      numItems={PER_PAGE}
      renderPagination={vouchers.length > PER_PAGE}
      renderItem={({ item }) => <VouchersCard voucher={item} type={type} />}
      ListHeaderComponent={header}
      beforePager={footer && <View style={styles.footer}>{footer}</View>}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, padding: 20 },
  footer: { marginBottom: 16 },
});
