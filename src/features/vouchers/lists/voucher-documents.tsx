import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { navigationRef, resetStackAndNavigate } from '@/shell/navigation';
import { press } from '@/shell/screen/press';
import { downloadCoverage, downloadInvoice, downloadSupport } from '../downloads';
import type { VoucherRecord } from './voucher-records';
import type { VouchersTypes } from './voucher-services';

const INVOICES = {
  disponibles: {
    event: FIREBASE_EVENTS.DOWNLOAD_FACTURA_ELECTRONICA,
    description: 'Usuario descargó factura electrónica',
    leave: undefined,
  },
  consumidos: {
    event: FIREBASE_EVENTS.DOWNLOAD_FACTURA_ELECTRONICA_VALES_CONSUMIDOS,
    description: 'Usuario intentó descargar factura electrónica',
    leave: () => resetStackAndNavigate('InicioVales'),
  },
};

interface VoucherDocumentsProps {
  voucher: VoucherRecord;
  type: VouchersTypes;
}

/** The papers that belong to a voucher. */
export function VoucherDocuments({ voucher, type }: VoucherDocumentsProps) {
  const { category, numContract, numVoucherAvailable, reqParams } = voucher;
  const texts = GlobalData.StringConstants;
  const about = { contract_number: numContract };
  const invoice = INVOICES[type];

  function getSupport() {
    const description = 'Usuario descargó soporte de pago';
    reportFirebaseEvent(FIREBASE_EVENTS.DOWNLOAD_SOPORTE_PAGO, { description, ...about });
    return downloadSupport(reqParams);
  }

  function getInvoice() {
    reportFirebaseEvent(invoice.event, { description: invoice.description, ...about });
    return downloadInvoice(reqParams);
  }

  function getCoverage() {
    const description = 'Usuario descargó cobertura de vale especial';
    reportFirebaseEvent(FIREBASE_EVENTS.DOWNLOAD_COBERTURA_VALE, { description, ...about });
    return downloadCoverage(voucher);
  }

  return (
    <>
      <Button
        text={texts.OPTION_VALES_SOPORTES_PAGO}
        variant="outlined"
        caseType="noChange"
        onPress={press(getSupport, navigationRef.goBack)}
      />
      {Boolean(numVoucherAvailable) && String(texts.IS_ENABLED_FACTURAElECTRONICA) === 'true' && (
        <Button
          text={texts.OPTION_VALES_FACTURA_ELECTRONICA}
          variant="outlined"
          onPress={press(getInvoice, invoice.leave)}
        />
      )}
      {Boolean(category) && (
        <Button
          text={texts.OPTION_VALES_COBERTURA_VALE_ESPECIAL}
          variant="outlined"
          onPress={press(getCoverage, navigationRef.goBack)}
        />
      )}
    </>
  );
}
