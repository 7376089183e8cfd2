import dayjs from 'dayjs';
import type { AnalyticsEvent } from './analytics-events';
import { settings } from './settings';

type EventParameters = Record<string, unknown>;

/** The caller's own `fecha` wins. A build without a collector reports nothing. */
async function send({ key, format }: AnalyticsEvent, params?: EventParameters): Promise<void> {
  if (!settings.analyticsUrl || !key) return;
  await fetch(settings.analyticsUrl, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ name: key, params: { fecha: dayjs().format(format), ...params } }),
  });
}

/** Done as soon as the event is on its way: no screen waits for the collector or hears it fail. */
export async function reportFirebaseEvent(
  event: AnalyticsEvent,
  params?: EventParameters,
): Promise<void> {
  send(event, params).catch(() => {});
}
