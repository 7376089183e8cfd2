import dayjs from 'dayjs';
import { tellCollector } from '@/platform/collector';
import type { AnalyticsEvent } from './analytics-events';
import { settings } from './settings';

type EventParameters = Record<string, unknown>;

/**
 * The caller's own `fecha` wins. A build without a collector reports nothing. Done as soon as the event is on
 * its way: no screen waits for the collector.
 */
export async function reportFirebaseEvent(
  { key, format }: AnalyticsEvent,
  params?: EventParameters,
): Promise<void> {
  if (!settings.analyticsUrl || !key) return;
  const event = { name: key, params: { fecha: dayjs().format(format), ...params } };
  tellCollector(settings.analyticsUrl, event);
}
