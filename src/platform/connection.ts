import { getConnection } from './network';

/** Whether the system is sure that a request sent now would not arrive. Unknown counts as online. */
export async function isOffline(): Promise<boolean> {
  const connection = await getConnection().catch(() => undefined);
  return connection?.isConnected === false || connection?.isInternetReachable === false;
}
