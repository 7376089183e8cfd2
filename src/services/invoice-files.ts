/*
 * Fetches the electronic invoice of a payment in three steps that the caller links together.
 * Opening a form stores its submit link, posting the payment's reference to that link brings the
 * files found, and the first of them is downloaded to the cache. Links taken from answers or
 * callers are checked before the invoice account's credentials go to them. The steps fail
 * differently: the first two throw, the last returns false.
 */
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readAt } from '@/core/read';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { callService } from './call-service';
import { downloadToCache } from './download';
import { checkedLink, fileServerCredentials, postToLink } from './file-server';
import type { ServiceResult } from './request-types';

const QUERY_TIMEOUT_MS = 30_000;
const FILE_TIMEOUT_MS = 60_000;

/**
 * A function, so the account is read at each use and not when the module loads.
 */
const invoiceCredentials = () => fileServerCredentials('_CONSULTAR_FACTURA');

/** Where the electronic invoice of a payment is asked for. */
export interface InvoiceReference {
  codeCompany: string | null;
  station: string | number;
  numTransaction: string | number;
}

/** Opens a form for one invoice query. Any status but 200 comes back as it is. */
export async function getPayloadIdConsultarFactura(): Promise<ServiceResult> {
  const { StringConstants: constants } = GlobalData;
  try {
    const result = await callService({
      headers: 'bare',
      url:
        EnvironmentConfig.URL_MFT_API + constants.SUB_URL_FILESERVER_PAYLOAD_ID_CONSULTAR_FACTURA,
      extraHeaders: invoiceCredentials(),
      direct: true,
      timeout: null,
    });
    // Returns before storing, so a link from an earlier query stays in the store.
    if (result.status !== 200) return result;
    // The link is checked before the write and the write is awaited, so a caller that gets a 200
    // finds the new link stored.
    await setValueFromAsyncStorage(
      constants.KEY_SUBMIT_FORMLINK_FILESERVER_CONSULTAR_FACTURA,
      checkedLink(readAt(result.dataBody, 'data', 'submitFormLink')),
    );
    return result;
  } catch {
    throw new Error('Unexpected error');
  }
}

export async function downloadFileConsultarFactura(
  link: string,
  { codeCompany, station, numTransaction }: InvoiceReference,
): Promise<ServiceResult> {
  // A null company stays in the body: null, 5 and '77' give
  // {"codProducto":null,"estacion":5,"numTransaccion":"77"} inside `requestConsultaFactura`.
  const requestConsultaFactura = {
    codProducto: codeCompany,
    estacion: station,
    numTransaccion: numTransaction,
  };
  try {
    const { HEADER_CONTENT_TYPE_APPLICATION_JSON: json } = GlobalData.StringConstants;
    // The await keeps a failed call inside this try. "bare" adds no headers, so the JSON types are
    // given here.
    return await callService({
      ...postToLink(link),
      extraHeaders: { ...invoiceCredentials(), 'Content-Type': json, Accept: json },
      body: JSON.stringify({ requestConsultaFactura }),
      timeout: QUERY_TIMEOUT_MS,
    });
  } catch (error) {
    throw new Error(`Error inesperado: ${(error as Error).message}`);
  }
}

/** Downloads the first file that an invoice query found: `data` is its path in the cache. */
export async function getBynaryFileFacturaElectronica(
  found: ServiceResult,
): Promise<{ data: string } | false> {
  try {
    // Without a first file there is no valid link, so the check throws and the result is false.
    const data = await downloadToCache({
      url: checkedLink(readAt(found.dataBody, 'data', 'files', 0, 'link')),
      headers: invoiceCredentials(),
      expectsPdf: true,
      timeout: FILE_TIMEOUT_MS,
    });
    return { data };
  } catch {
    return false;
  }
}
