/*
 * Checks how drawing a card recovers from refusals by renewing credentials, and under which names
 * downloaded cards are written.
 */
import { getMultipleValuesInAsyncStorage } from '@/core/stored-values';
import { phone } from '../../../test/device';
import { requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import { generarDescargaCarneDigital, generarImagenCarne } from './member-card';

useSandbox();

const elena = { tipoDoc: 'CC', numDoc: '10100001', numContrato: '200100' };
const credentials = () => getMultipleValuesInAsyncStorage(['access_token', 'ticket_st']);

it.each([
  ['the first refusal costs the ticket alone', 1, true],
  ['the second one the token too, which may have expired', 2, false],
])('%s', async (_, times, keepsToken) => {
  await signIn('10100001');
  await generarImagenCarne(elena);
  // Taken after one successful drawing, so there is a ticket to compare with.
  const before = await credentials();
  await steer({ rule: { match: 'app-report', do: 'status', status: 401, times } });
  const { data } = await generarImagenCarne(elena);
  expect(data[0].records.map(({ identification }) => identification)).toContain('10100001');
  const after = await credentials();
  expect(after.ticket_st).not.toBe(before.ticket_st);
  expect(after.access_token === before.access_token).toBe(keepsToken);
  // One request from the first drawing, the refused ones, and the one that succeeds: 3 after one
  // refusal, 4 after two.
  expect(await requestsTo('app-report')).toHaveLength(times + 2);
});

it('saves every card under its own name, inside the folder', async () => {
  // The slash in the second number is dropped, so it can't lead out of the folder; the position at
  // the end keeps equal numbers apart.
  await generarDescargaCarneDigital([
    { identification: '10100001', image: 'b25l' },
    { identification: '../12E3456', image: 'dHdv' },
  ]);
  expect([...phone.files]).toEqual([
    ['/documents/Documento_10100001_1.jpg', 'b25l'],
    ['/documents/Documento_..12E3456_2.jpg', 'dHdv'],
  ]);
});
