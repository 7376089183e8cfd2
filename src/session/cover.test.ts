import { getToken } from '@/services/tokens';
import { coverOf } from '../../sandbox/cover';
import { findPerson, type Person } from '../../sandbox/members';
import { requestsTo, signIn, steer, useSandbox } from '../../test/sandbox';
import { withField } from '../../test/with-field';
import {
  type CoverContract,
  filterValidContracts,
  getDataFromStorageContractCover,
  getDataFromStorageContractInactive,
  getDataFromStorageContractReactivate,
} from './cover';
import { isEmancipated } from './emancipation';
import { ObserverContracts } from './observer-contracts';

useSandbox();

const FAILURE = { rule: { match: 'cover/v1.0.0', do: 'status', status: 500 } };

describe('the validity of a cover', () => {
  const NOW = new Date('2026-01-31T10:00:00');
  const HOUR = 3_600_000;
  const DAY = 24 * HOUR;

  beforeEach(() => jest.useFakeTimers({ now: NOW }));
  afterEach(() => jest.useRealTimers());

  const check = (end?: string) => {
    const cover = { contract: end === undefined ? {} : { applies: { end } } } as CoverContract;
    return filterValidContracts([cover]).map(({ validationStatus: { status, daysToExpire } }) => [
      status,
      daysToExpire,
    ]);
  };

  test.each<[afterNow: number, status: string, days: number]>([
    [0, 'PRÓXIMO A VENCER', 0],
    [20 * DAY, 'PRÓXIMO A VENCER', 20],
    [20 * DAY + HOUR, 'PRÓXIMO A VENCER', 21],
    // There is no 31 February: the month ends on 3 March.
    [31 * DAY, 'PRÓXIMO A VENCER', 31],
    [31 * DAY + HOUR, 'VIGENTE', 32],
    [45 * DAY, 'VIGENTE', 45],
  ])('that ends %d ms from now: %s, %d days', (afterNow, status, days) => {
    expect(check(new Date(NOW.getTime() + afterNow).toISOString())).toEqual([[status, days]]);
  });

  // A day without a time ends at midnight in London, which was at seven yesterday evening.
  test.each([['2026-01-31T09:59:59'], ['2026-01-31'], ['pronto'], [undefined]])(
    'that ends %s is over',
    (end) => expect(check(end)).toEqual([]),
  );
});

it('asks once for what several checks need, whatever the token, and keeps the contracts that count', async () => {
  await signIn('10100001');
  await getToken();
  await steer({ set: { expireTokens: true } });
  const covers = await getDataFromStorageContractCover();
  expect(await getDataFromStorageContractInactive()).toBe(false);
  const all = await getDataFromStorageContractReactivate();
  expect((await requestsTo('cover/v1.0.0')).map(({ status }) => status)).toEqual([401, 200]);
  const numbers = (list?: CoverContract[]) =>
    new Set(list?.map(({ contract }) => contract.identifier[1].value));
  expect(numbers(covers)).toEqual(new Set(['200100', '200300', '200400']));
  // Cancelled and without a period: only somebody who wants it back is shown it.
  expect(numbers(all)).toContain('200500');
});

it.each([
  ['ends today', '10100011', false],
  ['ended yesterday', '10100012', true],
])('a cancelled contract that %s is inactive: %s', async (_, member, isInactive) => {
  await signIn(member);
  expect(await getDataFromStorageContractInactive()).toBe(isInactive);
});

it('tells contracts of one number apart by their family', async () => {
  await signIn('10100001');
  const stranger = { ...ObserverContracts.contractSelected, famUsr: '9' };
  expect(await getDataFromStorageContractInactive(stranger)).toBe(true);
  const SARA = '10100004';
  expect(await isEmancipated(SARA)).toBe(true);
  await ObserverContracts.notifyWithIdContract('200100', '2');
  expect(await isEmancipated(SARA)).toBeUndefined();
});

it('keeps no answer that lacks the covers', async () => {
  await signIn('10100001');
  await steer({ rule: { match: 'cover/v1.0.0', do: 'body', json: {}, times: 1 } });
  await expect(getDataFromStorageContractInactive()).rejects.toThrow();
  expect(await getDataFromStorageContractInactive()).toBe(false);
});

describe('one odd field', () => {
  const own = 'coverFamilyResponse.0';
  const other = 'coverFamilyResponse.1';

  async function answerWith(path: string, value: unknown) {
    await signIn('10100001');
    const answer = { coverFamilyResponse: coverOf(findPerson('CC', '10100001') as Person) };
    const json = withField(answer, path, value);
    await steer({ rule: { match: 'cover/v1.0.0', do: 'body', json } });
  }

  it.each<[path: string, value: unknown]>([
    [`${own}.contract.identifier.1.value`, 200100],
    [`${own}.contract.identifier.2.value`, 1],
    [`${own}.contract.identifier.2.value`, null],
    [`${own}.insurancePlan`, null],
    [other, null],
    [`${other}.contract`, null],
    [`${other}.contract.identifier`, null],
    [`${other}.contract.applies`, null],
    [`${other}.insurancePlan`, null],
  ])('leaves a contract active: %s is %j', async (path, value) => {
    await answerWith(path, value);
    expect(await getDataFromStorageContractInactive()).toBe(false);
    expect((await getDataFromStorageContractCover())?.length).toBeGreaterThan(1);
    expect(await isEmancipated('10100001')).toBe(false);
  });

  it("knows the holder's document by its place", async () => {
    const [type, number] = [{ value: 'CC' }, { value: '10100001' }];
    await answerWith(`${own}.contract.subject.person.identifier`, [type, number]);
    expect(await isEmancipated()).toBe(false);
  });

  it('hides no end of a contract behind another one that is null', async () => {
    await signIn('10100012');
    const covers = coverOf(findPerson('CC', '10100012') as Person);
    const json = { coverFamilyResponse: [null, ...covers] };
    await steer({ rule: { match: 'cover/v1.0.0', do: 'body', json } });
    expect(await getDataFromStorageContractInactive()).toBe(true);
  });

  it.each([
    '',
    '.contract',
    '.contract.identifier',
    '.contract.identifier.1.value',
    '.contract.status',
    '.contract.applies',
    '.contract.applies.end',
  ])("calls nobody's contract inactive: its own%s is null", async (path) => {
    await answerWith(own + path, null);
    await expect(getDataFromStorageContractInactive()).rejects.toThrow('No se pudo leer');
  });
});

it('never takes a failed query for an inactive contract', async () => {
  await signIn('10100001');
  await steer(FAILURE);
  await expect(getDataFromStorageContractInactive()).rejects.toThrow();
  expect(await getDataFromStorageContractCover()).toBeUndefined();
  expect(await getDataFromStorageContractReactivate()).toBeUndefined();
});
