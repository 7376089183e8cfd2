import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { type DayRange, isInRange } from '@/shell/forms/day-range';
import { FilterButton } from '@/shell/lists/filter-button';
import { FilterChip } from '@/shell/lists/filter-chip';
import { ModalsData } from '@/shell/modals-data';
import { navigationRef } from '@/shell/navigation';
import { DataScreen } from '@/shell/screen/data-screen';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { useScreenSheets } from '@/shell/screen/use-screen-sheets';
import { valesConsumidosAccess } from '../access';
import { ModalFilterCalendar, NO_RANGE } from './modal-filter-calendar';
import { VoucherPager } from './voucher-pager';
import { loadVouchers, readVouchers, type VoucherRecord } from './voucher-records';

/** The vouchers of the last year that were used. */
export function ValesConsumidos() {
  const vouchers = useScreenData({
    checks: valesConsumidosAccess,
    read: () => readVouchers('consumidos'),
    load: (found, isSeen) => loadVouchers('consumidos', found, isSeen),
    leave: navigationRef.goBack,
    everyFocus: true,
  });
  const { SUBTITLE_VALES_CONSUMIDOS, MSG_NO_VALES_CONSUMIDOS } = GlobalData.StringConstants;
  const isFocused = useIsFocused();

  useEffect(() => {
    reportFirebaseEvent(FIREBASE_EVENTS.VIEW_VALES_CONSUMIDOS, {
      description: 'Usuario visualizó pantalla de vales consumidos',
    });
  }, [isFocused]);

  return (
    <DataScreen
      from={vouchers}
      empty={MSG_NO_VALES_CONSUMIDOS}
      subHeader={<ScreenTitle title="Vales consumidos" text={SUBTITLE_VALES_CONSUMIDOS} />}
      isButtom
      onPress={() => navigationRef.navigate('InicioVales')}
    >
      {(found) => <FilteredVouchers all={found} />}
    </DataScreen>
  );
}

interface FilteredVouchersProps {
  all: readonly VoucherRecord[];
}

function FilteredVouchers({ all }: FilteredVouchersProps) {
  const [range, setRange] = useState(NO_RANGE);
  const { openSheet, openNotice } = useScreenSheets();
  const boughtIn = (days: DayRange) =>
    all.filter(({ purchaseDate }) => isInRange(purchaseDate, days));

  function filter(days: DayRange) {
    if (boughtIn(days).length > 0) setRange(days);
    else openNotice(ModalsData('Info', 'noVouchersConsumedFiltre'));
  }

  function openFilter() {
    setRange(NO_RANGE);
    openSheet(<ModalFilterCalendar onApply={filter} />);
  }

  const { initialDate, finalyDate } = range;
  return (
    <VoucherPager
      vouchers={initialDate ? boughtIn(range) : all}
      choice={initialDate + finalyDate}
      type="consumidos"
      header={
        <View style={styles.filter}>
          <FilterButton onPress={openFilter} />
          {Boolean(initialDate) && (
            <FilterChip
              text={`Del ${initialDate} Hasta ${finalyDate}`.replaceAll('/', '-')}
              onPress={() => setRange(NO_RANGE)}
            />
          )}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ filter: { gap: 12 } });
