/*
 * Finds the electronic invoice of a contract on the file server and has it saved on the phone. The
 * search takes two requests: the first reads a form for its submit link, the second posts the
 * biller's tax number and the invoice number to that link. The answer must hold a file link before
 * it goes on to be saved.
 */
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readAt, readText } from '@/core/read';
import { checkedService, readService } from '@/services/call-service';
import { fileServerCredentials, postToLink, readLink } from '@/services/file-server';
import type { ContractRecord } from '@/session/records';
import { saveInvoiceFile } from '@/shell/files/save-invoice-file';
import { ModalFactories } from '@/shell/modal-factories';
import { Refusal } from '@/shell/screen/access';

const LOOKUP_TIMEOUT_MS = 30_000;
const NOTHING_FOUND = 'No se encontraron documentos';

/** The company that bills a contract, by its tax number. */
function billingCompany({ nameProduct }: ContractRecord): string {
  const { NIT_BRIMORA, NIT_OVELIA } = GlobalData.StringConstants;
  // Any other product gives an empty tax number, not an error.
  return { BRIMORA: NIT_BRIMORA, OVELIA: NIT_OVELIA }[nameProduct] ?? '';
}

async function findInvoice(NITFacturador: string, numeroDocumento: string) {
  const extraHeaders = fileServerCredentials('_CONSULTAR_FACTURA');
  const form = await readService({
    headers: 'bare',
    url:
      EnvironmentConfig.URL_MFT_API +
      GlobalData.StringConstants.SUB_URL_FILESERVER_PAYLOAD_ID_CONSULTAR_DOCUMENTO,
    extraHeaders,
    direct: true,
    timeout: null,
  });
  return checkedService({
    ...postToLink(readLink(form, 'submitFormLink')),
    extraHeaders,
    body: { NITFacturador, numeroDocumento },
    timeout: LOOKUP_TIMEOUT_MS,
  });
}

/** Tells whether the invoice has been saved; the file store tells the member. */
export async function downloadFacturaPagos(
  contract: ContractRecord,
  numFactura: string,
): Promise<boolean> {
  const found = await findInvoice(billingCompany(contract), numFactura);
  const message = readText(readAt(found.dataBody, 'data', 'message'));
  // The text must match exactly. This comes before the check for a link, because an answer that
  // holds only this message would otherwise end in the general error.
  if (message === NOTHING_FOUND) throw new Refusal(ModalFactories.dontBillDownload());
  if (!readAt(found.dataBody, 'data', 'files', 0, 'link')) throw new Error('no result');
  const { numContrato, idProduct } = contract;
  // Just a failed save turns into false; a failed search has already rejected, so a caller has to
  // expect both.
  return saveInvoiceFile(found, `soporte_factura_${numContrato}_${idProduct}.pdf`).then(
    () => true,
    () => false,
  );
}
