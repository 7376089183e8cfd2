import type { Connection } from './types';

const read = (): Connection => ({
  type: navigator.onLine ? 'other' : 'none',
  isConnected: navigator.onLine,
  isInternetReachable: navigator.onLine,
  ipAddress: null,
});

/** A browser finds out by itself. */
export const findInternetAt = (_url: string): void => {};

export const getConnection = async (): Promise<Connection> => read();

export function watchConnection(listener: (connection: Connection) => void): () => void {
  const tell = () => listener(read());
  tell();
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}
