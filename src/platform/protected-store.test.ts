import { phone } from '../../test/device';
import { getProtected, removeProtected, setProtected } from './protected-store';

it('leaves on the phone what was written last, whoever finishes first', async () => {
  await Promise.all([
    setProtected('ticket', 'TGT-1'),
    removeProtected('ticket'),
    setProtected('ticket', 'TGT-2'),
  ]);
  await expect(getProtected('ticket')).resolves.toBe('TGT-2');
  expect([...phone.credentials.values()]).toEqual(['TGT-2']);
});

it('starts every test with none', async () => {
  await expect(getProtected('ticket')).resolves.toBeNull();
});
