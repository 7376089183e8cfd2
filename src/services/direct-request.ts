import { withTimeLimit } from './time-limit';

const LIMIT_MS = 5000;

/** A document or an outside service, asked in the open. Silence must not hold anybody up. */
export function getDirect(address: string): Promise<unknown> {
  return withTimeLimit(LIMIT_MS, async ({ signal }) => {
    const response = await fetch(address, { signal });
    if (response.status !== 200) throw new Error(`Invalid status code: ${response.status}`);
    return response.json();
  });
}
