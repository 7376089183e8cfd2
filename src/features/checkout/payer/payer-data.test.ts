/*
 * Checks how `findPayer` decides that vouchers need an adult: by the stored age, or by the
 * document's type when there is none.
 */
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
    // Comes after signing in, so that an age stored by then can't decide.
    await removeValueFromAsyncStorage('personaAge');
    expect(await findPayer(vouchers())).toMatchObject({ needsAdult: isMinor });
  },
);

// Age and document contradict each other here, and 18 already counts as full age.
test.each([
  ['17', 'CC', '10100001', true],
  ['18', 'TI', '10100016', false],
])('an age of %s counts, whatever the document %s says', async (age, type, number, isMinor) => {
  await signIn(number, type);
  await setValueFromAsyncStorage('personaAge', age);
  expect(await findPayer(vouchers())).toMatchObject({ needsAdult: isMinor });
});
