// The application's transport alone, with a function that times requests through it.
import { registerRootComponent } from 'expo';
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { checkedService } from '@/services/call-service';
import { EncryptionWebViews } from '@/services/encryption/encryption-web-views';

const request = {
  url: EnvironmentConfig.PREPRODUCCION_URL_LIFERAY + GlobalData.StringConstants.URL_PARAMETROS_INIT,
  headers: 'addressed',
} as const;

/** How long so many requests at once take, in milliseconds. */
async function timeRequests({ count, direct }: { count: number; direct: boolean }) {
  const started = performance.now();
  await Promise.all(Array.from({ length: count }, () => checkedService({ ...request, direct })));
  return performance.now() - started;
}

Object.assign(globalThis, { timeRequests });
registerRootComponent(EncryptionWebViews);
