import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { fileStamp } from '@/core/file-names';
import { setUserData } from '@/platform/monitoring';
import { memberDocument } from '@/session/signed-in-person';
import { useFileStore } from '@/shell/files/file-store';
import { ModalFactories } from '@/shell/modal-factories';
import { failingWith, Refusal } from '@/shell/screen/access';
import { type CertificateContractRow, certicadosTributariosPDF } from './tax-certificates';

const reportSuccess = (isDone: boolean) =>
  setUserData('successDownloadCertificadosTributarios', isDone);

/** Saves a contract's certificate on the phone and shows it. */
export async function downloadCertificate(row: CertificateContractRow): Promise<void> {
  const file = await failingWith(ModalFactories.errorDownloadFile, () =>
    certicadosTributariosPDF(row),
  ).catch((error) => {
    reportSuccess(false);
    throw error;
  });
  if (!file) throw new Refusal(ModalFactories.certificadoTributario());
  const { documentType, documentNumber } = await memberDocument();
  reportFirebaseEvent(FIREBASE_EVENTS.DOWNLOAD_RETENTION_CERTIFICATE, {
    descripcion: 'Certificado descargado exitosamente',
    document_type: documentType,
    document_number: documentNumber,
    año: row.year,
    contrato: row.numContrato,
  });
  const fileName = `CertificadoTributario${row.year}_${fileStamp()}.pdf`;
  const saved = await useFileStore
    .getState()
    .saveAndPreviewFiles([{ file, type: 'Base64', fileName }]);
  reportSuccess(saved?.[0].status === 'Downloaded');
}
