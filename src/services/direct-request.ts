import { withTimeLimit } from './time-limit';

const LIMIT_MS = 5000;

/** Reads a document or an outside service without our encryption. Gives up when it keeps silent. */
export function getDirect(address: string): Promise<unknown> {
  return withTimeLimit(LIMIT_MS, async ({ signal }) => {
    const response = await fetch(address, { signal });
    if (response.status !== 200) throw new Error(`Invalid status code: ${response.status}`);
    return response.json();
  });
}
