import { EnvironmentConfig } from '@/core/environment';
import { callService } from '@/services/call-service';
import type { ServiceResult } from '@/services/request-types';

/**
 * What passwords must match, as `data[0].regex`. Callers judge the status themselves; nothing comes
 * when the request could not be made.
 */
export const obtenerPoliticasPassword = (): Promise<ServiceResult | undefined> =>
  callService({
    url: `${EnvironmentConfig.PREPRODUCCION_URL_LIFERAY}data-portal-rest/security/get-password-policies`,
    headers: 'portal',
    direct: true,
    timeout: null,
  }).catch(() => undefined);
