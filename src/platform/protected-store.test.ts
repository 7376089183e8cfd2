import { phone } from '../../test/device';
import { getProtected, removeProtected, setProtected } from './protected-store';

it('keeps what was written last, in memory and on the phone', async () => {
  await Promise.all([
    setProtected('ticket', 'TGT-1'),
    removeProtected('ticket'),
    setProtected('ticket', 'TGT-2'),
  ]);
  await expect(getProtected('ticket')).resolves.toBe('TGT-2');
  expect([...phone.credentials.values()]).toEqual(['TGT-2']);
});

it('asks the phone again after a write that failed', async () => {
  await setProtected('ticket', 'TGT-1');
  const write = jest.spyOn(phone.credentials, 'set').mockImplementationOnce(() => {
    throw new Error('full');
  });
  await expect(setProtected('ticket', 'TGT-2')).rejects.toThrow('full');
  write.mockRestore();
  await expect(getProtected('ticket')).resolves.toBe('TGT-1');
});

it('reads an entry once for all who ask meanwhile, and a value written by then counts', async () => {
  const ask = () => Promise.all([getProtected('ask'), getProtected('ask'), getProtected('ask')]);
  const read = jest.spyOn(phone.credentials, 'get');
  const asked = ask();
  const written = setProtected('ask', 'TGT-2');
  await expect(asked).resolves.toEqual(['TGT-2', 'TGT-2', 'TGT-2']);
  expect(read).toHaveBeenCalledTimes(1);
  await written;
});

it('takes an entry that the phone can no longer decipher for none, and removes it', async () => {
  phone.credentials.set('secret/0/unreadable', 'TGT-1');
  const read = jest.spyOn(phone.credentials, 'get').mockImplementation(() => {
    throw new Error('Decryption failed');
  });
  await expect(getProtected('unreadable')).resolves.toBeNull();
  read.mockRestore();
  // Changes are made one after another.
  await setProtected('ticket', 'TGT-2');
  expect([...phone.credentials.values()]).toEqual(['TGT-2']);
});
