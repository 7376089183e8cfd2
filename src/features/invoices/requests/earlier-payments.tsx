/*
 * Shows what was already paid for a request and lets the member go on from there. The loader reads
 * the payments, filters them with the caller's `counts` and calls `skip` if none is left. A read
 * that fails rejects before that test, so it does not pass for an empty list.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/kit/button/button';
import { Text } from '@/kit/text/text';
import { goToHome, navigationRef } from '@/shell/navigation';
import { PaymentTitle, type PaymentTitleProps } from '@/shell/payments/payment-title';
import type { AccessCheck } from '@/shell/screen/access';
import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { readPayments } from './read-payments';
import type { RequestPayment } from './request-payments';
import { TablaAbonos } from './tabla-abonos';

/**
 * Leaves out `at`, which is fixed to 'earlier' below; the caller gives the rest of the title.
 */
interface EarlierPaymentsProps extends Omit<PaymentTitleProps, 'at'> {
  numSolicitud: string;
  check: AccessCheck;
  /** Which payments the table holds; all of them without it. */
  counts?: (payment: RequestPayment) => boolean;
  /** Goes on at once when there are none. */
  skip: () => void;
  onContinue: () => void;
}

/** What has been paid for a request, before the member pays more. */
export function EarlierPayments(props: EarlierPaymentsProps) {
  const { of, title, numSolicitud, check, counts = () => true, skip, onContinue } = props;
  const made = useScreenData({
    checks: [check],
    load: async () => {
      const payments = (await readPayments(numSolicitud)).filter(counts);
      // Tested after the filter: with two payments that `counts` both turns down, the screen is
      // skipped as well. The empty list is still returned, since `skip` does not end the loader.
      if (payments.length === 0) skip();
      return { payments };
    },
    leave: goToHome,
  });
  return (
    <DataScreen
      from={made}
      subHeader={<PaymentTitle of={of} at="earlier" title={title} />}
      isButtom
      onPress={navigationRef.goBack}
    >
      {({ payments }) => (
        <View style={styles.content}>
          <Text variant="h3" bold role="heading">
            Pagos Realizados
          </Text>
          <Text>{`Solicitud No. ${numSolicitud}`}</Text>
          <TablaAbonos abonos={payments} />
          <Button text="Continuar" onPress={onContinue} />
        </View>
      )}
    </DataScreen>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 20 } });
