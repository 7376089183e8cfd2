import { ntvtE241t5i2 } from '@/core/cipher';
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { queryClient } from '@/core/query-client';
import { queryKeys } from '@/core/query-keys';
import { readAt, readList, readTexts } from '@/core/read';
import { readService, unexpectedStatus } from '@/services/call-service';

interface PortraitRequest {
  /** As "CC". */
  documentType: string;
  documentNumber: string;
}

const enciphered = async ({ documentType, documentNumber }: PortraitRequest) => ({
  documentNumber: await ntvtE241t5i2(documentNumber),
  documentType: await ntvtE241t5i2(documentType),
});

async function portraitBody(people: readonly PortraitRequest[]): Promise<string> {
  const isEnciphered = GlobalData.StringConstants.CONSULTA_ENCRIPTADA_FOTO === 'true';
  return JSON.stringify(isEnciphered ? await Promise.all(people.map(enciphered)) : people);
}

async function askForPortraits(people: readonly PortraitRequest[]) {
  const answer = await readService(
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
  const data = readAt(answer, 'data');
  if (data === undefined) throw new Error('The answer holds no portraits');
  const portraits = readList(data).map((entry) => readTexts(entry, 'documentNumber', 'urlPhoto'));
  return { data: portraits.filter(({ urlPhoto }) => urlPhoto !== '') };
}

/**
 * The portraits that there are, in Base64 without the beginning of a data address. The document
 * numbers come in clear. The company sends them in full size, so the same people aren't asked about
 * again within minutes.
 */
export const consultarFotosUsuario = (people: readonly PortraitRequest[]) =>
  queryClient.query({
    queryKey: [...queryKeys.getPortraits, ...people],
    queryFn: () => askForPortraits(people),
  });

export const forgetPortraits = () =>
  queryClient.removeQueries({ queryKey: queryKeys.getPortraits });
