/*
 * Checks how permission, position and place name are obtained, with the phone's state set on
 * `phone` and the geocoding service played by the sandbox. A test sets the permission or the fault
 * first, then calls the functions and compares texts or details. The platform counts as an
 * iPhone's unless a test replaces it.
 */
import type { LocationOptions } from 'expo-location';
import { GlobalData } from '@/core/global-data';
import { device } from '@/platform/device';
import { phone } from '../../test/device';
import { requestsTo, signIn, steer, useSandbox } from '../../test/sandbox';
import { getLocation, getLocationDetail, hasPermission, queryLocationDetails } from './location';

useSandbox();
// Gives back the replaced platform, too. Otherwise the iPhone cases below would run as Android and
// hear other texts.
afterEach(() => jest.restoreAllMocks());

const answer = (asking?: Parameters<typeof hasPermission>[0]) =>
  hasPermission(asking).then(
    () => 'granted',
    ({ message }) => message,
  );

test('an Android phone may be refused once before it counts as final, and a grant forgets it', async () => {
  jest.replaceProperty(device, 'platform', 'android');
  const heard: string[] = [];
  // The first refusal is counted and reads "denied"; the second finds a count of 1 and is final.
  // The grant removes the count, so the fourth begins at 0 again. "blocked" is final whatever the
  // count.
  for (const location of ['denied', 'denied', 'granted', 'denied', 'blocked'] as const) {
    phone.location = location;
    heard.push(await answer());
  }
  expect(heard).toEqual(['denied', 'never_ask_again', 'granted', 'denied', 'never_ask_again']);
});

test('who has only closed the question is asked again by a button, and not by a page', async () => {
  jest.replaceProperty(device, 'platform', 'android');
  // The phone would grant if it were asked, so the first text shows that no question was put.
  Object.assign(phone, { location: 'blocked', locationAnswer: 'granted' });
  expect(await answer()).toBe('never_ask_again');
  expect(await answer({ asksAgain: true })).toBe('granted');
});

test('who declines a better accuracy is found all the same', async () => {
  const location = jest.requireMock('expo-location');
  const find = location.getCurrentPositionAsync;
  jest.spyOn(location, 'getCurrentPositionAsync').mockImplementation(async (options) => {
    // Fails unless the dialog is expressly ruled out: a position can only come from a call that
    // passes false.
    const { mayShowUserSettingsDialog = true } = options as LocationOptions;
    if (!mayShowUserSettingsDialog) return find();
    throw Object.assign(new Error(), { code: 'ERR_LOCATION_SETTINGS_UNSATISFIED' });
  });
  expect(await getLocation()).toMatchObject({ coords: phone.position });
});

test.each(['denied', 'blocked'] as const)('an iPhone where it is %s says so', async (location) => {
  phone.location = location;
  expect(await answer()).toBe('User denied access to location services.');
  await expect(getLocation()).rejects.toHaveProperty('message', await answer());
});

const component = (long_name: string, ...types: string[]) => ({ long_name, types });
const CHIA = component('Chía', 'locality', 'political');

// The first case flattens to Chía, Cundinamarca, Chía: the last fitting one is Chía, and nothing
// is a country. In the second, Cota comes after Chía and wins.
test.each([
  [
    [[CHIA, component('Cundinamarca', 'administrative_area_level_1')], [CHIA]],
    { country: null, department: 'Chía' },
  ],
  [
    [[CHIA, component('Colombia', 'country')], [component('Cota', 'administrative_area_level_2')]],
    { country: 'Colombia', department: 'Cota' },
  ],
  [[], { country: null, department: null }],
])('the last place of an answer counts (%#)', async (results, details) => {
  await signIn('10100001');
  const json = { results: results.map((address_components) => ({ address_components })) };
  await steer({ rule: { match: 'geocode', do: 'body', json } });
  expect(await getLocationDetail(4.8, -74)).toEqual(details);
});

test('a place that can not be found fails for a screen, and is unknown to a page for now', async () => {
  await signIn('10100001');
  // One failure is for the screen's call, one for the page's first. The page's second call has the
  // same query key and finds the country only because the failure was not cached.
  await steer({ rule: { match: 'geocode', do: 'status', status: 500, times: 2 } });
  await expect(getLocationDetail(4.8, -74)).rejects.toThrow('Invalid status code');
  const unknown = { country: null, department: null };
  expect(await queryLocationDetails({ data: { latitude: 4.8, longitude: -74 } })).toEqual(unknown);
  const found = await queryLocationDetails({ data: { latitude: 4.8, longitude: -74 } });
  expect(found.country).toBe('Colombia');
});

test('without its key the map service is asked for nothing', async () => {
  // Without a key no address is built: one function returns the unknown place at once, the other
  // throws and catches.
  GlobalData.addStringConstants({ GOOGLE_MAPS_API_KEY: undefined });
  const unknown = { country: null, department: null };
  expect(await getLocationDetail(4.8, -74)).toEqual(unknown);
  expect(await queryLocationDetails({ data: { latitude: 4.8, longitude: -74 } })).toEqual(unknown);
  expect(await requestsTo('geocode')).toEqual([]);
});
