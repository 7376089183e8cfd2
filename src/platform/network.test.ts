import { findInternetAt, watchConnection } from './network';
import type { Connection } from './types';

/* The library's own script runs; only its native side, that of an iPhone, is replaced. */

jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo'),
);
jest.mock('@react-native-community/netinfo/lib/commonjs/internal/nativeModule', () => ({
  __esModule: true,
  default: {
    configure: () => {},
    addListener: () => {},
    removeListeners: () => {},
    getCurrentState: async () => ({ type: 'wifi', isConnected: true, details: null }),
  },
}));

test.each([
  ['answers', async () => new Response(null, { status: 404 }), true],
  ['is silent', () => Promise.reject(new TypeError('Network request failed')), false],
])('the internet is there when our own host %s', async (_, answer, isThere) => {
  const asked = new Set();
  global.fetch = (url) => {
    asked.add(url);
    return answer();
  };
  findInternetAt('https://ours.example/key');
  const last = await new Promise<Connection>((resolve) => {
    const stop = watchConnection((connection) => {
      if (connection.isInternetReachable === null) return;
      stop();
      resolve(connection);
    });
  });
  expect(last.isInternetReachable).toBe(isThere);
  expect(asked).toEqual(new Set(['https://ours.example/key']));
});
