import { reportFirebaseEvent } from '@/core/analytics';
import type { AnalyticsEvent } from '@/core/analytics-events';
import { getMultipleValuesInAsyncStorage } from '@/core/stored-values';

/** Tells what the member does in the directory, and who he is. */
export async function reportOfficeEvent(event: AnalyticsEvent, params: Record<string, unknown>) {
  const stored = await getMultipleValuesInAsyncStorage(['tipoDocumento', 'identificacion']);
  reportFirebaseEvent(event, {
    ...params,
    document_type: stored.tipoDocumento,
    document_number: stored.identificacion,
  });
}
