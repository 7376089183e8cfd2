import { device } from './device';

/** A phone opens few lines to a host. A collector that keeps silent may share its host with the services. */
const LIMIT_MS = 5000;

/** Joins what one run of the application reports, and a crash's places to the script that has them. */
const origin = {
  run: Math.random().toString(36).slice(2),
  version: device.version,
  build: device.buildNumber,
  system: `${device.platform} ${device.systemVersion}`,
};

/** Never fails: nobody waits for a collector, or hears that it is down. */
export async function tellCollector(url: string, report: object): Promise<void> {
  try {
    await fetch(url, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ ...report, ...origin }),
      signal: AbortSignal.timeout(LIMIT_MS),
    });
  } catch {
    // the next report may arrive
  }
}
