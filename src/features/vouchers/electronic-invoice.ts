import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { convertFirstUpperAndLowerCase } from '@/core/names';
import { readAt, readText } from '@/core/read';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { callService } from '@/services/call-service';
import { fileServerCredentials, postToLink, readLink } from '@/services/file-server';
import type { ServiceResult } from '@/services/request-types';
import { ObserverContracts } from '@/session/observer-contracts';
import { saveInvoiceFile } from '@/shell/files/save-invoice-file';

const QUERY_TIMEOUT_MS = 30_000;

/** Where the electronic invoice of a payment is asked for. */
interface InvoiceReference {
  codeCompany: string | null;
  station: string | number;
  numTransaction: string | number;
}

/** Opens a form for one invoice query. Any status but 200 comes back as it is. */
async function getPayloadIdConsultarFactura(): Promise<ServiceResult> {
  const { StringConstants: constants } = GlobalData;
  try {
    const result = await callService({
      headers: 'bare',
      url:
        EnvironmentConfig.URL_MFT_API + constants.SUB_URL_FILESERVER_PAYLOAD_ID_CONSULTAR_FACTURA,
      extraHeaders: fileServerCredentials('_CONSULTAR_FACTURA'),
      direct: true,
      timeout: null,
    });
    if (result.status !== 200) return result;
    await setValueFromAsyncStorage(
      constants.KEY_SUBMIT_FORMLINK_FILESERVER_CONSULTAR_FACTURA,
      readLink(result.dataBody, 'submitFormLink'),
    );
    return result;
  } catch {
    throw new Error('Unexpected error');
  }
}

async function downloadFileConsultarFactura(
  link: string,
  { codeCompany, station, numTransaction }: InvoiceReference,
): Promise<ServiceResult> {
  const requestConsultaFactura = {
    codProducto: codeCompany,
    estacion: station,
    numTransaccion: numTransaction,
  };
  try {
    const { HEADER_CONTENT_TYPE_APPLICATION_JSON: json } = GlobalData.StringConstants;
    return await callService({
      ...postToLink(link),
      extraHeaders: {
        ...fileServerCredentials('_CONSULTAR_FACTURA'),
        'Content-Type': json,
        Accept: json,
      },
      body: JSON.stringify({ requestConsultaFactura }),
      timeout: QUERY_TIMEOUT_MS,
    });
  } catch (error) {
    throw new Error(`Error inesperado: ${(error as Error).message}`);
  }
}

export const NO_INVOICE: readonly string[] = ['No se encuentran datos.', 'El registro no existe.'];

export interface VoucherInvoice extends InvoiceReference {
  numVoucherAvailable: string | number;
}

function invoiceName({ numVoucherAvailable }: VoucherInvoice): string {
  const product = convertFirstUpperAndLowerCase(ObserverContracts.contractSelected.nameProduct);
  return `${product}-Factura-electrónica-No.${numVoucherAvailable}.pdf`;
}

/**
 * "success" once the file is saved; false when the file server opens no form. Any failure is
 * answered, not thrown: its message is one of `NO_INVOICE` when there is none to be had.
 */
export async function downloadFacturaElectronica(
  invoice: VoucherInvoice,
): Promise<'success' | false | Error> {
  try {
    const form = await getPayloadIdConsultarFactura();
    const link = readText(readAt(form.dataBody, 'data', 'submitFormLink'));
    if (!link) return false;
    const found = await downloadFileConsultarFactura(link, invoice);
    const message = readText(readAt(found.dataBody, 'data', 'message'));
    if (NO_INVOICE.includes(message)) throw new Error(message);
    if (!readAt(found.dataBody, 'data', 'files', 0, 'link')) throw new Error('no result');
    await saveInvoiceFile(found, invoiceName(invoice));
    return 'success';
  } catch (error) {
    return error as Error;
  }
}
