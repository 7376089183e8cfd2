import { builtInConstants as constants } from '@/core/constants/catalogue';
import { EnvironmentConfig } from '@/core/environment';
import { convertFirstUpperAndLowerCase } from '@/core/names';
import { type AddressPart, queryValue } from '@/services/address';
import { checkedService, unexpectedStatus } from '@/services/call-service';
import type { ServiceResult } from '@/services/request-types';
import { ObserverContracts } from './observer-contracts';

/* Receipts of payments: `data[0].equivalentDocument` is the PDF in Base64. */

const DEFAULT_STATION = 344;
const DUPLICATE_CARD = 'FR-DPC';

const portal = (path: string) => EnvironmentConfig.PREPRODUCCION_URL_LIFERAY + path;

const readReceipt = (path: string, tail: string) =>
  checkedService({ url: portal(path), tail, headers: 'none' }, unexpectedStatus);

const equivalentDocument = (company: AddressPart, station: AddressPart, transaction: AddressPart) =>
  readReceipt(
    constants.URL_SERVICE_LIFERAY_EQUIVALENT_DOCUMENT,
    `codeCompany=${queryValue(company)}&station=${queryValue(station)}&numTransaction=${queryValue(transaction)}`,
  );

/** The receipt of a voucher, with the name to save it under. */
export async function getPdfFile(voucher: {
  codeCompany: AddressPart;
  station: AddressPart;
  numTransaction: AddressPart;
  numVoucherAvailable: AddressPart;
}): Promise<{ fileName: string; equivalentDocument: ServiceResult['dataBody'] }> {
  const { codeCompany, station, numTransaction, numVoucherAvailable } = voucher;
  const { dataBody } = await equivalentDocument(codeCompany, station, numTransaction);
  const product = convertFirstUpperAndLowerCase(ObserverContracts.contractSelected.nameProduct);
  return {
    fileName: `${product}-Soporte-de-Pago-No.${numVoucherAvailable}.pdf`,
    equivalentDocument: dataBody,
  };
}

/** The receipt of any payment. Vouchers and duplicate cards have theirs in another place. */
export async function GetFilePdf(payment: {
  estacion?: AddressPart;
  codigoCompania?: AddressPart;
  /** The number of the transaction or of its document. */
  numDocEqui: AddressPart;
  vales?: boolean;
  conceptoDetalle?: string;
}): Promise<ServiceResult> {
  const { estacion, codigoCompania, numDocEqui, vales, conceptoDetalle } = payment;
  if (!vales && conceptoDetalle !== DUPLICATE_CARD) {
    return readReceipt(constants.URL_DOCUMENTO_EQUIVALENTE_PAGOS, queryValue(numDocEqui));
  }
  return equivalentDocument(
    codigoCompania || ObserverContracts.contractSelected.idProduct,
    estacion || DEFAULT_STATION,
    numDocEqui,
  );
}
