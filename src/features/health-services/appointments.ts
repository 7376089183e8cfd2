import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readAt, readText, readTexts } from '@/core/read';
import { type AddressPart, pathValue } from '@/services/address';
import {
  invalidStatus,
  RefusedCall,
  readService,
  type ServiceCallback,
  tellingOnce,
} from '@/services/call-service';

/* The outside party that members book their appointments with. */

/** The outside party's name for a member. `hash` is his document's type and number: "1/10100001". */
export const getTokenBukeala = (hash: string, callback?: ServiceCallback) =>
  tellingOnce(
    callback,
    async () => {
      const values = hash.split('/');
      if (values.length !== 2) throw new Error('El documento no tiene un tipo y un número');
      const url =
        EnvironmentConfig.PREPRODUCCION_URL_BUKEALA +
        GlobalData.StringConstants.URL_SERVICE_BUKEALA_CUSTOMER_HASH;
      const tail = values.map((value) => pathValue(value)).join('/');
      return readTexts(await readService({ url, tail }, invalidStatus), 'customerCode');
    },
    (error) => (error instanceof RefusedCall ? null : error),
  );

/** The address of the member's own booking page. */
export async function getCustomerUrlBukeala(member: {
  tipoIdentificacion: AddressPart;
  numeroIdentificacion: AddressPart;
  codigoConvenio: AddressPart;
}): Promise<string> {
  const answer = await readService(
    {
      url: `${EnvironmentConfig.PREPRODUCCION_URL_LIFERAY}appointment-rest/appointment/get-customer-url-bukeala`,
      method: 'POST',
      headers: 'none',
      body: { ...member, partnerCode: 'DODEV' },
    },
    'unexpected status code',
  );
  return readText(readAt(answer, 'data', 0, 'respBody', 'customerUrl'));
}
