import { phone } from '../../test/device';
import { startKeyPinning } from './key-pinning';

const KEY = `${'b'.repeat(43)}=`;

test('a host whose second key is missing is pinned all the same, and the others with it', async () => {
  await startKeyPinning({
    'one.example': { publicKeyHashes: [KEY] },
    'two.example': { publicKeyHashes: [KEY, KEY], includeSubdomains: true },
  });
  expect(phone.pinned).toEqual(['one.example', 'two.example']);
});

test('keys that can not be read are an error, and no keys are none', async () => {
  await startKeyPinning({});
  await expect(startKeyPinning({ 'one.example': {} })).rejects.toThrow();
  expect(phone.pinned).toEqual([]);
});
