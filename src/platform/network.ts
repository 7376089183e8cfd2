import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { Connection } from './types';

const toConnection = ({ details, ...state }: NetInfoState): Connection => ({
  type: state.type,
  isConnected: state.isConnected,
  isInternetReachable: state.isInternetReachable,
  ipAddress: (details as { ipAddress?: string } | null)?.ipAddress ?? null,
});

export const getConnection = async (): Promise<Connection> => toConnection(await NetInfo.fetch());

/**
 * An iPhone knows only its own line. A request to this address tells whether the internet can be reached:
 * any answer will do. To be called before the other functions here.
 */
export const findInternetAt = (reachabilityUrl: string): void =>
  NetInfo.configure({ reachabilityUrl, reachabilityTest: async () => true });

/** Also tells the present state at once. Returns what ends the listening. */
export const watchConnection = (listener: (connection: Connection) => void): (() => void) =>
  NetInfo.addEventListener((state) => listener(toConnection(state)));
