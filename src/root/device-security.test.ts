/*
 * Feeds three answers of the document store to startTransportSecurity and checks what reaches the
 * key pinning and that the splash screen is hidden once.
 */
import { startKeyPinning } from '@/platform/key-pinning';
import { hideSplash } from '@/platform/splash';
import { steer, useSandbox } from '../../test/sandbox';
import { startTransportSecurity } from './device-security';

useSandbox();

jest.mock('@/platform/splash', () => ({ hideSplash: jest.fn() }));
jest.mock('@/platform/key-pinning', () => ({ startKeyPinning: jest.fn() }));

const document = (stringValue: string) => ({ fields: { data: { stringValue } } });

test.each([
  ['as it should be', document('{"host.example.com": {}}'), [{ 'host.example.com': {} }]],
  ['without the keys', { fields: {} }, [{}]],
  ['that is no JSON', document('{'), undefined],
])('the splash screen goes after a document %s', async (_, json, pinned) => {
  jest.clearAllMocks();
  await steer({ rule: { match: 'app_mp_content_pro/ssl', do: 'body', json } });
  await startTransportSecurity();
  // Broken JSON throws before the pinning is called, so lastCall is undefined; without
  // clearAllMocks it would still hold the call of the row before.
  expect(jest.mocked(startKeyPinning).mock.lastCall).toEqual(pinned);
  expect(hideSplash).toHaveBeenCalledTimes(1);
});
