import { Linking } from 'react-native';
import { openAddress } from './links';

it('dials without blanks and opens nothing that runs a script or reads a file', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await openAddress('tel:601 487 1920');
  expect(open).toHaveBeenCalledWith('tel:6014871920');
  for (const address of ['javascript:alert(1)', ' javascript:alert(1)', 'file:///etc/hosts', '']) {
    await expect(openAddress(address)).rejects.toThrow();
  }
  expect(open).toHaveBeenCalledTimes(1);
});
