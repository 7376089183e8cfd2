import { readAt, readNeededList, readText } from '@/core/read';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractBeneficiary } from '@/session/records';
import type { FileToSave } from '@/shell/files/file-store';
import { generarCertificadoSeguro } from './insurance-services';

export const LANGUAGES = ['spanish', 'english'] as const;
export type Language = (typeof LANGUAGES)[number];

async function certificateOf(person: ContractBeneficiary, language: Language): Promise<FileToSave> {
  const { idPlan, idProduct } = ObserverContracts.contractSelected;
  const { dataBody } = await generarCertificadoSeguro({
    typeDocument: person.tipoidentificacionbeneficiario,
    numDocument: person.numidentificacionbeneficiario,
    codPlan: idPlan,
    codProduct: idProduct,
    language,
  });
  // Without a certificate the file is empty: the file store tells the member.
  const [certificate] = readNeededList(readAt(dataBody, 'data'));
  return {
    file: readText(readAt(certificate, 'respBody', 'contenido')),
    type: 'Base64',
    fileName: `Certificado-Bm-${person.numidentificacionbeneficiario}-${language}.pdf`,
  };
}

/** One person's languages one after the other, all people at once; in the order of the list. */
export async function makeCertificates(
  people: readonly ContractBeneficiary[],
  languages: readonly Language[],
): Promise<FileToSave[]> {
  const files = await Promise.all(
    people.map(async (person) => {
      const own: FileToSave[] = [];
      for (const language of languages) own.push(await certificateOf(person, language));
      return own;
    }),
  );
  return files.flat();
}
