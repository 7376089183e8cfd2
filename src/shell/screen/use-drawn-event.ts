import { useEffect } from 'react';
import { reportFirebaseEvent } from '@/core/analytics';
import type { AnalyticsEvent } from '@/core/analytics-events';

/** For the reports that count how often a screen is drawn, its loader included. */
export function useDrawnEvent(event: AnalyticsEvent, params?: Record<string, unknown>): void {
  useEffect(() => {
    reportFirebaseEvent(event, params);
  });
}
