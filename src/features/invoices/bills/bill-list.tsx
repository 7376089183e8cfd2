import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { RadioGroup } from '@/kit/radio/radio-group';
import { Text } from '@/kit/text/text';
import type { Bill, Bills } from '@/session/bills';
import type { ContractRecord } from '@/session/records';
import { goTo } from '@/shell/navigation';
import { startParams } from '@/shell/payments/payment-context';
import { BillCard } from './bill-card';
import { useEnrolled } from './debit-check';
import { downloadFacturaPagos } from './electronic-invoice';

const REPORTS = {
  SELECT_BILL: 'Usuario seleccionó una factura',
  CONTINUE_PAYMENT: 'Usuario hizo clic en Continuar para pagar factura',
  DOWNLOAD_BILL: 'Factura descargada exitosamente',
} as const;

function report(event: keyof typeof REPORTS, { numFactura }: Bill): void {
  const params = { description: REPORTS[event], bill_number: numFactura };
  reportFirebaseEvent(FIREBASE_EVENTS[event], params);
}

interface BillListProps extends Bills {
  contract: ContractRecord;
}

/** Doesn't call these bills unpaid: their amount may be missing. */
const unreadText = (count: number) =>
  `No pudimos mostrar ${count === 1 ? 'una' : count} de tus facturas. Vuelve a consultar más tarde.`;

/** One of them is paid at a time. */
export function BillList({ contract, bills, unread }: BillListProps) {
  const [bill, choose] = useState(bills[0]);
  // Not asked before the list is there: until then an earlier visit's answer would come.
  const isEnrolled = useEnrolled();
  useEffect(() => report('SELECT_BILL', bill), [bill]);

  async function download() {
    const isSaved = await downloadFacturaPagos(contract, bill.numFactura);
    if (isSaved) report('DOWNLOAD_BILL', bill);
  }

  function proceed() {
    report('CONTINUE_PAYMENT', bill);
    const data = { facturaSeleccionada: bill, mostrarCheckPagoAutomatico: !isEnrolled };
    goTo('DetallePago', startParams('bill', data));
  }

  const hasInvoice = GlobalData.StringConstants.IS_ENABLED_FACTURA_ElECTRONICA_PAGOS === 'true';
  return (
    <View style={styles.content}>
      <Text variant="h3" bold role="heading">
        Detalle de pago
      </Text>
      <Text>
        <Text bold>Verifica el contrato</Text> que tienes seleccionado para el pago de tu factura.
      </Text>
      <RadioGroup value={bills.indexOf(bill)}>
        {bills.map((one, position) => (
          <BillCard
            // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
            key={position}
            bill={one}
            position={position}
            numContrato={contract.numContrato}
            onChoose={bills.length > 1 ? () => choose(one) : undefined}
            // All months have the same invoice.
            onDownload={hasInvoice && position === 0 ? download : undefined}
          />
        ))}
      </RadioGroup>
      {unread > 0 && <Text>{unreadText(unread)}</Text>}
      <Button text="CONTINUAR" onPress={proceed} />
    </View>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 20 } });
