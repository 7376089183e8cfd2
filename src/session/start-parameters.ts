import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readAt, readNeededList, readText } from '@/core/read';
import { readService, unexpectedStatus } from '@/services/call-service';
import { followPatience } from '@/services/time-limit';

const MOST_FAILURES = 4;

/** Counts for the whole life of the process: a server in trouble is not asked again and again. */
let failures = 0;

async function readParameters(): Promise<void> {
  const answer = await readService(
    {
      url:
        EnvironmentConfig.PREPRODUCCION_URL_LIFERAY +
        GlobalData.StringConstants.URL_PARAMETROS_INIT,
      headers: 'addressed',
      secretAnswer: true,
    },
    unexpectedStatus,
  );
  for (const { ParamName, ParamValue } of readNeededList(readAt(answer, 'Parametros_initAPP'))) {
    GlobalData.setItem(readText(ParamName), ParamValue);
  }
}

/** Loads the parameters that other services need, the cipher's key among them. */
export async function initParameters(): Promise<void> {
  for (;;) {
    const isPatient = followPatience();
    try {
      return await readParameters();
    } catch (error) {
      failures += 1;
      if (failures >= MOST_FAILURES || !isPatient()) throw error;
    }
  }
}
