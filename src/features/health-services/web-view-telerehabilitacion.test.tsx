/*
 * Runs the telerehabilitation screen against the sandbox server, from sign-in to the messages its
 * page sends. The first test follows the good path: a fresh ticket, the page built around it, and
 * a link that leads out of the application. The others break one condition at a time and expect
 * the matching notice.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { Linking } from 'react-native';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractRecord } from '@/session/records';
import { useQuickTime } from '../../../test/quick-time';
import { requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import { openRoutes, openScreens } from '../../../test/screen';
import { shownPage } from '../../../test/web-view';
import { WebViewTelerehabilitacion } from './web-view-telerehabilitacion';

useSandbox();
useQuickTime();
const openURL = jest.spyOn(Linking, 'openURL');
// Clears the calls left by the previous test, then lets openURL succeed again, since mockReset
// also drops the resolved value.
beforeEach(() => {
  openURL.mockReset().mockResolvedValue(true);
});

/**
 * Gives midnight at the start of a day counted from today. day(0) has therefore already passed
 * when a test runs, which makes the first test prove that a contract still counts on its last day,
 * while day(-1) has ended.
 */
const day = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DDT00:00:00');

/**
 * Sign-in comes first because the selected contract it leaves is the base that the differences are
 * spread over.
 */
async function open(different: Partial<ContractRecord> = {}) {
  await signIn('10100001');
  await ObserverContracts.notify({ ...ObserverContracts.contractSelected, ...different });
  openScreens({ WebViewTelerehabilitacion }, { others: ['Microfront'] });
}

test('the component gets a ticket of its own, and may send the member to his therapist', async () => {
  await open({ fechaFinVigencia: day(0) });
  const { source, onMessage } = await shownPage();
  expect(source.html).toMatch(
    /<telerehabilitation-microfront st-token="ST-[^"]+" playground="false"/,
  );
  // Takes the last ticket request, the one made for the component.
  const [{ payload }] = (await requestsTo('/cas/v1/tickets/')).slice(-1);
  expect(JSON.stringify(payload)).toContain('telerehabilitacion');

  // Messages claim to come from the page's own base address unless a test names another sender.
  const say = (data: string, url = source.baseUrl) =>
    act(() => onMessage?.({ nativeEvent: { data, url } } as never));
  const link = (url?: string) => JSON.stringify({ id: 'Linking.openUrl', url });
  const therapist = 'https://meet.example/1';
  // Each is ignored for its own reason: text that isn't JSON, JSON that is no record, a link whose
  // url is missing because JSON.stringify drops undefined, and two schemes that aren't accepted.
  for (const other of ['hola', 'null', link(), link('http://meet.example/1'), link('sms:1')]) {
    say(other);
  }
  // The same link that works below, but sent from another address.
  say(link(therapist), 'https://elsewhere.example/');
  expect(openURL).not.toHaveBeenCalled();
  say(link(therapist));
  await waitFor(() => expect(openRoutes()).toEqual(['Microfront']));
  expect(openURL).toHaveBeenCalledWith(therapist);
});

// The last row fails two checks at once and shows that the missing benefits are told before the
// arrears.
test.each<[string, Partial<ContractRecord>, string | RegExp]>([
  ['that ended yesterday', { fechaFinVigencia: day(-1) }, 'Contrato Inactivo'],
  ['in arrears', { suspendedForNonPayment: true }, 'Saldo en mora'],
  [
    'in arrears and without benefits',
    { suspendedForNonPayment: true, nameRol: 'TITULAR SIN BENEFICIOS' },
    'Sin Permisos',
  ],
])('a contract %s', async (_, different, expected) => {
  await open(different);
  expect(await screen.findByText(expected)).toBeOnTheScreen();
});

test.each([{}, { authorizationApp: null }, { authorizationApp: 'false' }])(
  'the access answer %j is no yes',
  async (answer) => {
    // Steered before the screen opens, because the access check runs on opening. The text 'false'
    // is among the answers since a non-empty string is truthy in JavaScript.
    await steer({ rule: { match: 'validate-access', do: 'body', json: { data: [answer] } } });
    await open();
    expect(await screen.findByText(/Este plan no tiene/)).toBeOnTheScreen();
  },
);

test('without its ticket there is no page', async () => {
  await open();
  // Set after open has finished signing in, so the rule doesn't touch the sign-in itself.
  await steer({ rule: { match: '/cas/v1/tickets/', do: 'body', json: '' } });
  expect(await screen.findByText('Algo salió mal')).toBeOnTheScreen();
});
