import { getConnection } from './network';

/** Nothing sent now would arrive. What the system doesn't know is no reason to hold anything back. */
export async function isOffline(): Promise<boolean> {
  const connection = await getConnection().catch(() => undefined);
  return connection?.isConnected === false || connection?.isInternetReachable === false;
}
