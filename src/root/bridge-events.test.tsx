import { act } from '@testing-library/react-native';
import { AppState, Linking } from 'react-native';
import { EnvironmentConfig } from '@/core/environment';
import { getValueFromAsyncStorage, setMultiValuesFromAsyncStorage } from '@/core/stored-values';
import { useAuthStore } from '@/session/auth-store';
import { ObserverContracts } from '@/session/observer-contracts';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { useLayoutStatus } from '@/shell/layout-status';
import { navigationRef } from '@/shell/navigation';
import { useNavGuide } from '@/shell/tour/nav-guide';
import { getMicrofrontUrl } from '@/web-apps/addresses';
import { MicrofrontEvents, setReloadTimeOut } from '@/web-apps/bridge';
import { useMicroFront, useMicroFrontPublicStore } from '@/web-apps/hosts-store';
import { PASSWORD } from '../../sandbox/people';
import { phone } from '../../test/device';
import { signIn, useSandbox } from '../../test/sandbox';
import { openRoutes, openScreens } from '../../test/screen';
import { heardAt } from '../../test/web-view';
import { registerBridgeEvents } from './bridge-events';
import { forgetListeners } from './host-foreground';

useSandbox();
registerBridgeEvents();

const page = { run: jest.fn(), reload: jest.fn(), goBack: jest.fn() };
const NO_REPLY = 'no reply';

/** Everything that the page has heard: replies and notices. */
const heard = () => heardAt(getMicrofrontUrl('private'), page.run);

async function ask(type: string, fnParams?: unknown): Promise<unknown> {
  page.run.mockClear();
  await MicrofrontEvents.handleEvents('asked', type, fnParams, { callerKey: 'MAIN' });
  const reply = heard().find(({ id }) => id === 'asked');
  return reply ? reply.payload : NO_REPLY;
}

const failure = (message: string) => ({
  $isError: true,
  $error: { message, name: 'Error' },
  name: 'GeneralError',
});

type Row = [event: string, fnParams: unknown, payload: unknown];

/** One after the other, as a page would ask. */
async function check(rows: Row[]): Promise<void> {
  for (const [event, fnParams, payload] of rows) {
    expect({ [event]: await ask(event, fnParams) }).toEqual({ [event]: payload });
  }
}

beforeEach(() => MicrofrontEvents.addMicrositeRef('MAIN', page));

const elena = { documentType: 'CC', documentNumber: '10100001' };
const user = 'CC10100001';
const answer = (...data: object[]) => ({
  response: expect.objectContaining({ responseCode: 200 }),
  data: data.length > 0 ? data.map((record) => expect.objectContaining(record)) : expect.anything(),
});
/** All that the page may get of an answer: the request that comes with it holds tickets. */
const response = (...data: object[]) => ({
  status: 200,
  statusText: expect.any(String),
  headers: expect.any(Object),
  data: answer(...data),
});

test('a page asks the back end through the application', async () => {
  const place = { data: { latitude: 4.711, longitude: -74.0721 } };
  const code = { ...elena, methodContactMail: true, methodContactMovil: false, messageKey: 'x' };
  const withCode = { data: { ...elena, verificationCode: '123456', password: 'Otra.2027' } };
  const where = { country: 'Colombia', department: expect.any(String) };
  const types = { data: expect.arrayContaining([expect.objectContaining({ code: 'CC' })]) };
  await check([
    [
      'postLogin',
      { data: { ...elena, password: PASSWORD } },
      answer({ userId: expect.anything() }),
    ],
    ['postContactMethods', { data: elena }, response({ mail: expect.any(String) })],
    ['queryContactMethods', { data: elena }, answer({ mail: expect.any(String) })],
    ['prefetchContactMethods', { data: elena }, undefined],
    ['getDocumentTypes', {}, expect.objectContaining({ data: expect.objectContaining(types) })],
    ['queryDocumentTypes', undefined, expect.objectContaining(types)],
    ['prefetchDocumentTypes', undefined, undefined],
    ['getLocationDetails', place, where],
    ['queryLocationDetails', place, where],
    ['postIsValidPerson', { data: elena }, response({ securedDevices: expect.any(Array) })],
    ['queryIsValidPerson', { data: elena }, response({ securedDevices: expect.any(Array) })],
    ['postSendOtp', { data: code }, response()],
    ['querySendOtp', { data: code }, answer()],
    ['postRegisterDevice', withCode, response()],
    ['postRegisterUser', withCode, response()],
    ['postUpdatePassword', { data: { ...withCode.data, password: 'Otra.2028' } }, response()],
    ['postUpdateTerms', { data: elena }, response()],
  ]);
});

test('a page keeps values of its own and reaches no credential', async () => {
  await signIn(elena.documentNumber);
  await check([
    ['setValueFromAsyncStorage', ['k', { a: 1 }, null], true],
    ['getValueFromAsyncStorage', 'k', { a: 1 }],
    ['setMultiValuesFromAsyncStorage', { k: '123', yaInstalada: true }, [true, true]],
    ['getValueFromAsyncStorage', 'k', 123],
    ['removeValueFromAsyncStorage', 'k', undefined],
    ['getValueFromAsyncStorage', 'k', null],
    [
      'removeValueFromAsyncStorage',
      '',
      failure('La clave para eliminar un valor del AsyncStorage debe ser un string'),
    ],
    ['setValueFromAsyncStorage', ['k'], expect.objectContaining({ $isError: true })],
    ['getValueFromAsyncStorage', 'ticket_tgt', null],
    ['removeValueFromAsyncStorage', 'ticket_tgt', undefined],
    [
      'setMultiValuesFromAsyncStorage',
      { ticket_tgt: 'TGT-x', k: 'own' },
      expect.objectContaining({ $isError: true }),
    ],
    ['getValueFromAsyncStorage', 'k', 'own'],
    [
      'setValueFromAsyncStorage',
      [['ticket_tgt'], 'TGT-x'],
      expect.objectContaining({ $isError: true }),
    ],
  ]);
  expect(await getValueFromAsyncStorage('ticket_tgt')).toMatch(/^TGT-(?!x)/);

  const notice = `showNewMethodPay-${await getValueFromAsyncStorage('user_id')}` as const;
  await setMultiValuesFromAsyncStorage({ [notice]: true });
  await check([['deleteFromAsyncStorage', undefined, undefined]]);
  expect(await getValueFromAsyncStorage(notice)).toBeNull();
});

test('a page uses the phone', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  const remove = jest.fn();
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove });
  Object.assign(AppState, { currentState: 'active' });
  await check([
    ['getSupportedBiometryType', undefined, 'TouchID'],
    ['inKeychain', user, false],
    ['getPass', user, false],
    ['savePass', { ...elena, password: PASSWORD }, expect.anything()],
    ['inKeychain', user, true],
    ['getPass', user, PASSWORD],
    ['getUuidApp', user, expect.stringMatching(/^[\da-f-]{36}\/.+/)],
    ['isLocationEnabled', undefined, true],
    ['promptForEnableLocationIfNeeded', undefined, NO_REPLY],
    ['hasPermission', undefined, true],
    ['getLocation', undefined, expect.objectContaining({ coords: phone.position })],
    ['getDeviceName', undefined, 'iPhone 15'],
    ['getSystemVersion', undefined, '18.1'],
    ['Platform.OS', undefined, 'ios'],
    ['Linking.openURL', 'tel: 601 012', true],
    ['Linking.openURL', 'javascript:alert(1)', expect.objectContaining({ $isError: true })],
    ['Linking.openSettings', undefined, undefined],
    ['AppState.currentState', undefined, 'active'],
    ['AppState.addEventListener', { type: 'change', listener: 'moved' }, undefined],
  ]);
  expect(openURL.mock.calls).toEqual([['tel:601012']]);
  expect(openSettings).toHaveBeenCalledTimes(1);
  listen.mock.lastCall?.[1]('background');
  expect(heard()).toContainEqual({ id: 'moved', payload: 'background' });
  // A page's listeners end with it.
  forgetListeners('MAIN');
  expect(remove).toHaveBeenCalledTimes(1);
  phone.location = 'blocked';
  const refused = { message: 'User denied access to location services.' };
  expect(await ask('hasPermission')).toMatchObject({ $error: refused });
});

const Screen = () => null;

describe('around the page', () => {
  const sheet = () => useBottomSheetStore.getState();

  beforeEach(async () => {
    await signIn(elena.documentNumber);
    useAuthStore.setState({ userLoggin: true });
    openScreens({ Microfront: Screen }, { others: ['InicioPago', 'MisDatos'] });
  });

  const press = (type: string, fnParams?: unknown) => act(() => ask(type, fnParams));

  test('it opens screens and moves the public page, to our own addresses only', async () => {
    act(() => useLayoutStatus.setState({ sideBarLeftOpen: true }));
    // Some pages send an empty argument along.
    await press('navigate', [{ type: 'navigate', view: 'InicioPago', params: { a: 1 } }, null]);
    expect(navigationRef.currentRoute()).toMatchObject({ name: 'InicioPago', params: { a: 1 } });
    expect(useLayoutStatus.getState().sideBarLeftOpen).toBe(false);
    await press('navigate', { type: 'goBack', uri: getMicrofrontUrl('register') });
    expect(openRoutes()).toEqual(['Microfront']);
    expect(useMicroFrontPublicStore.getState().uri).toBe(getMicrofrontUrl('register'));
    const elsewhere = { type: 'goBack', uri: 'https://example.com/login' };
    expect(await press('navigate', elsewhere)).toMatchObject({ $isError: true });
    expect(await press('navigate', { type: 'dispatch' })).toMatchObject({ $isError: true });

    await press('notifyLoader', true);
    await press('navigateToMicrofront', [{ type: 'reset', view: 'MisDatos', uri: '/x' }, {}]);
    expect(heard()).toContainEqual({ id: 'navigate', payload: '/x' });
    expect(useLayoutStatus.getState().pageLoader).toBeUndefined();
    expect(openRoutes()).toEqual(['MisDatos']);
    expect(await press('navigateToMicrofront', { type: 'x' })).toMatchObject({ $isError: true });

    const routes = [
      { name: 'Microfront' },
      { name: 'nowhere' },
      { name: 'MisDatos', params: { a: 1 } },
    ];
    for (const view of [routes, { index: 2, routes }]) {
      await press('navigate', { type: 'reset', view: 'InicioPago' });
      await press('navigate', { type: 'reset', view });
      expect(openRoutes()).toEqual(['Microfront', 'MisDatos']);
      expect(navigationRef.currentRoute()).toMatchObject({ params: { a: 1 } });
    }
  });

  test('it draws on the frame and leads the tour', async () => {
    await press('setContainerInfo', { containerInfo: { isButtom: true } });
    expect(useMicroFront.getState().containerInfo).toMatchObject({ isButtom: true });
    await press('LayoutActions.notifySideBar', { sibebar: 'right', open: true });
    await press('LayoutActions.notifySideBar', { sibebar: 'top', open: true });
    await press('notifyLoader', true);
    expect(useLayoutStatus.getState()).toMatchObject({
      sideBarLeftOpen: false,
      sideBarRightOpen: true,
      pageLoader: 'MAIN',
    });
    await press('navGuideHook', { useFn: 'start' });
    expect(useNavGuide.getState().step).toBe(1);
    await check([
      ['log', { message: 'x' }, undefined],
      ['getAppEnv', undefined, JSON.parse(JSON.stringify(EnvironmentConfig))],
      ['ntvtE241t5i2', 'x', expect.stringMatching(/^[\w+/]+=*$/)],
    ]);
  });

  test('it opens sheets', async () => {
    const modalInfo = { use: 'ModalsData', type: 'Info', modalId: 'deleteCardMethodPay' };
    jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
    const opened = async (type: string, fnParams: unknown, after = 1300) => {
      act(sheet().closeBottomSheet);
      await press(type, fnParams);
      act(() => jest.advanceTimersByTime(after));
      return sheet().isVisible;
    };
    expect(await opened('notifyModal', { modalInfo })).toBe(true);
    expect(await opened('notifyModal', { modalInfo: { ...modalInfo, type: 'Errors' } })).toBe(
      false,
    );
    expect(await opened('notifyModal', { modalInfo: { ...modalInfo, use: 'x' } })).toBe(false);
    for (const disabled of [false, true]) {
      const page = {
        url: 'https://x.co',
        btns: [{ text: 'Listo', onPressEventKey: 'done', disabled }],
      };
      expect(await opened('openBottomSheetWebView', page)).toBe(true);
      expect(sheet().closeInOverlay).toBe(disabled);
    }
    const offer = { check: true, ...elena, password: PASSWORD };
    expect(await opened('openBottomSheetActiveBiometrics', offer, 4299)).toBe(false);
    act(() => jest.advanceTimersByTime(1));
    expect([sheet().isVisible, sheet().closeInOverlay]).toEqual([true, false]);
    jest.useRealTimers();
    expect(await getValueFromAsyncStorage('activeBiometrics')).toBe(true);
  });

  test('it chooses a contract, shows that it is alive, and ends the session', async () => {
    const other = { idContract: '200300', fam: '1' };
    const select = 'ObserverContracts.notifyWithIdContract';
    expect(await press(select, { ...other, fam: 1 })).toEqual(failure('contract not found'));
    await press(select, other);
    expect(ObserverContracts.contractSelected.numContrato).toBe('200300');

    jest.useFakeTimers();
    const live = setReloadTimeOut('MAIN');
    await press('checkLiveResponse', live);
    jest.runOnlyPendingTimers();
    jest.useRealTimers();
    expect(page.reload).not.toHaveBeenCalled();

    await press('loggin');
    expect(useAuthStore.getState().userLoggin).toBe(true);
    await press('closeSession');
    expect(useAuthStore.getState().userLoggin).toBe(false);
    expect(useMicroFrontPublicStore.getState().uri).toBe(getMicrofrontUrl('inactivity'));
    expect(await getValueFromAsyncStorage('ticket_tgt')).toBeNull();
    expect(await getValueFromAsyncStorage('persona')).not.toBeNull();
  });

  test('a message alone opens no private screens', async () => {
    act(() => useAuthStore.setState({ userLoggin: false, freshLogin: undefined }));
    expect(await press('loggin')).toMatchObject({ $isError: true });
    expect(useAuthStore.getState().userLoggin).toBe(false);
  });
});
