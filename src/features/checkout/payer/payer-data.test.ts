import { removeValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import { signIn, useSandbox } from '../../../../test/sandbox';
import { vouchers } from '../payments.fixture';
import { findPayer } from './payer-data';

useSandbox();

test.each([
  ['TI', '10100016', true],
  ['CC', '10100001', false],
])(
  'without an age on record the document %s tells who needs an adult',
  async (type, number, isMinor) => {
    await signIn(number, type);
    await removeValueFromAsyncStorage('personaAge');
    expect(await findPayer(vouchers())).toMatchObject({ needsAdult: isMinor });
  },
);

test('who has come of age needs no adult, though he still has the document of a minor', async () => {
  await signIn('10100016', 'TI');
  await setValueFromAsyncStorage('personaAge', '18');
  expect(await findPayer(vouchers())).toMatchObject({ needsAdult: false });
});
