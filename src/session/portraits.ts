import { ntvtE241t5i2 } from '@/core/cipher';
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readService, unexpectedStatus } from '@/services/call-service';

interface PortraitRequest {
  /** As "CC". */
  documentType: string;
  documentNumber: string;
}

interface PortraitAnswer {
  /** Base64 without the beginning of a data address; the document number comes in clear. */
  data: { documentNumber: string; urlPhoto: string }[];
}

const enciphered = async ({ documentType, documentNumber }: PortraitRequest) => ({
  documentNumber: await ntvtE241t5i2(documentNumber),
  documentType: await ntvtE241t5i2(documentType),
});

async function portraitBody(people: readonly PortraitRequest[]): Promise<string> {
  const isEnciphered = GlobalData.StringConstants.CONSULTA_ENCRIPTADA_FOTO === 'true';
  return JSON.stringify(isEnciphered ? await Promise.all(people.map(enciphered)) : people);
}

export const consultarFotosUsuario = (
  people: readonly PortraitRequest[],
): Promise<PortraitAnswer> =>
  readService(
    {
      url: `${EnvironmentConfig.PREPRODUCCION_URL_LIFERAY_PUT}security/get-portraits`,
      method: 'POST',
      headers: 'none',
      body: () => portraitBody(people),
      direct: true,
      timeout: null,
    },
    unexpectedStatus,
  );
