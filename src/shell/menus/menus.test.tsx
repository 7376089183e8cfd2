/*
 * Checks how menu documents become the cards of a feature home and the entries of the two
 * sidebars, and what a press on an entry does to the stack. The first group calls the readers and
 * the validator directly and counts the requests they cause. The second mounts the layout through
 * openScreens, opens a side with LayoutActions and follows presses into the menus, navigation,
 * session and tour stores. Sandbox rules set with steer decide how the menu request is answered,
 * so they have to be in place before the reading that they should affect.
 */
import {
  act,
  fireEvent,
  screen,
  waitFor,
  waitForElementToBeRemoved,
} from '@testing-library/react-native';
import { GlobalData } from '@/core/global-data';
import { queryClient } from '@/core/query-client';
import { queryKeys } from '@/core/query-keys';
import { setMultiValuesFromAsyncStorage } from '@/core/stored-values';
import { useAuthStore } from '@/session/auth-store';
import { useMicroFront } from '@/web-apps/hosts-store';
import { holdBack, requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import { openRoutes, openScreens, pressAndGoOn, shows } from '../../../test/screen';
import { onCloseSession } from '../close-session';
import { LayoutActions } from '../layout-actions';
import { useLayoutStatus } from '../layout-status';
import { navigationRef } from '../navigation';
import { useNavGuide } from '../tour/nav-guide';
import { handleSidebarAction, handleSidebarNavigation } from './menu-actions';
import { getFirestoreData, getFirestoreDataInRight } from './menu-document';
import { type MenuItem, validateMenuItems } from './menu-items';
import { readMenus, useMenus } from './menus-store';

useSandbox();

/**
 * The app's own card. Its title 'Propio' shows up in a result when the document brings no title
 * for that action.
 */
const item = (action: string): MenuItem => ({ id: action, titulo: 'Propio', action });

/**
 * One menu value in Firestore's typed JSON, where a key such as stringValue wraps the value
 * itself. Without a title the spread adds nothing, so the field is absent instead of empty.
 */
const entry = (view: string, title?: string, visible = true) => ({
  mapValue: {
    fields: {
      ...(title && { title: { stringValue: title } }),
      visible: { booleanValue: visible },
      action: { mapValue: { fields: { view: { stringValue: view } } } },
    },
  },
});

describe("a feature home's cards", () => {
  test('follow the document: its order, the titles that it has, what it shows, across its groups', () => {
    // One case per entry: MiCarne is hidden, the second group has no values, Elsewhere is none of
    // the app's cards, MisDatos has no title of its own, and MetodosPago comes twice and has to
    // stay twice.
    const groups = [
      { values: [entry('MetodosPago', 'PAGOS'), entry('MiCarne', 'Carné', false)] },
      {},
      {
        values: [entry('Elsewhere', 'Otra'), entry('MisDatos'), entry('MetodosPago', 'Otra vez')],
      },
    ];
    // The app's cards are passed in another order than the document's, so the expected order can't
    // come from them.
    const cards = validateMenuItems(groups, ['MisDatos', 'MiCarne', 'MetodosPago'].map(item));
    expect(cards.map(({ action, titulo }) => [action, titulo])).toEqual([
      ['MetodosPago', 'PAGOS'],
      ['MisDatos', 'Propio'],
      ['MetodosPago', 'Otra vez'],
    ]);
  });

  test('are read while the lists that say where they lie are read anew', async () => {
    const answer = await holdBack('MensajesAPP');
    // Not awaited yet, because the answer with the lists is still held back and both requests are
    // to be looked at in the meantime.
    const groups = getFirestoreData();
    await waitFor(async () =>
      expect(await requestsTo('home/menu')).toMatchObject([{ status: 200 }]),
    );
    // A busy machine may send it later.
    await waitFor(async () =>
      expect(await requestsTo('MensajesAPP')).toMatchObject([{ status: 0 }]),
    );
    await answer();
    expect(await groups).not.toHaveLength(0);
    // The early reading has to be the one that is used: releasing the lists may not cause a second
    // request for the menu.
    expect(await requestsTo('home/menu')).toHaveLength(1);
    // Hosted pages find it there as they find every other answer.
    const [[, cached]] = queryClient.getQueriesData({ queryKey: queryKeys.getFirestore });
    // What lies in the cache is the whole answer with its status, not the groups that the reader
    // returns.
    expect(cached).toMatchObject({ status: 200, data: { fields: expect.any(Object) } });
  });

  test('come from where the lists say that they lie now, whoever asks', async () => {
    const { MC_URL_FIRESTORE: last = '' } = GlobalData.StringConstants;
    const moved = last.replace('/sandbox/', '/moved/');
    await steer({ set: { parameters: { MC_URL_FIRESTORE: moved } } });
    // Both readings have to end with groups although the address under 'projects/sandbox/' is
    // silenced.
    await steer({ rule: { match: 'projects/sandbox/', do: 'silence' } });
    const [left, right] = await Promise.all([getFirestoreData(), getFirestoreDataInRight()]);
    expect([left, right]).toEqual([expect.any(Array), expect.any(Array)]);
    // Counted over both callers together, so a further request by either of them would fail here.
    expect(await requestsTo('home/menu')).toHaveLength(2);
    // The lists read in this test have changed the address in GlobalData, which outlives the test,
    // so the former one is put back.
    GlobalData.addStringConstants({ MC_URL_FIRESTORE: last });
  });

  test('fail without a menu, so that the home can say so', () => {
    // A missing list of groups throws, unlike a group without values, which is merely passed over.
    // The arrow function lets expect catch the error.
    expect(() => validateMenuItems(undefined, [item('MisDatos')])).toThrow();
  });
});

/**
 * Draws nothing, so the texts and buttons found below belong to the layout around the screen.
 */
const Home = () => null;

describe('the sidebars', () => {
  // Wrapped in act so that the opened side is drawn before the next line looks for it.
  const open = (side: 'left' | 'right') => act(() => LayoutActions.notifySideBar(side, true));

  beforeEach(async () => {
    await signIn('10100001');
    // Months count from 0, so 2 is March: this local time is what the menu shows as 05/03/2024 a
    // las 09:07.
    await setMultiValuesFromAsyncStorage({ lastTime: new Date(2024, 2, 5, 9, 7).getTime() });
    useAuthStore.getState().setUserLoggin(true);
  });

  test.each([
    ['makes no sense', { fields: null }, 'No pudimos cargar esta información.'],
    ['is empty', { fields: { menuRigth: { arrayValue: {} } } }, 'No hay resultados'],
  ])('a menu that %s can be left, and is read anew at the next opening', async (_, json, text) => {
    // Back to the state before any reading, so that no menu loaded earlier can be shown in place
    // of the bad answer.
    useMenus.setState({ status: 'pending', left: [], right: [] });
    // Asked before the answer, after it and after the second opening. The length of 1 also rules
    // out a second button beside the menu's own.
    const waysOut = () => screen.getAllByRole('button', { name: 'Cerrar sesión' });
    // The rule holds for one request, so the reading at the second opening gets the sandbox's
    // regular menu.
    await steer({ rule: { match: 'home/menu', do: 'body', json, times: 1 } });
    openScreens({ Home });
    open('right');
    expect(waysOut()).toHaveLength(1);
    await shows(text);
    expect(waysOut()).toHaveLength(1);
    expect(screen.getByText('05/03/2024 a las 09:07')).toBeOnTheScreen();

    fireEvent.press(screen.getByRole('button', { name: 'Cerrar el menú de tu perfil' }));
    open('right');
    expect(await screen.findByRole('button', { name: 'Cambiar contraseña' })).toBeOnTheScreen();
    expect(waysOut()).toHaveLength(1);
  });

  test('a menu stays while it is read again, and when that fails', async () => {
    openScreens({ Home });
    open('left');
    // The element itself is kept: the checks below fail if it is taken down, even if an equal one
    // were drawn in its place.
    const entry = await screen.findByRole('button', { name: 'Opciones de Pagos' });
    await steer({ rule: { match: 'home/menu', do: 'status', status: 500 } });
    let reading = Promise.resolve();
    // The braces keep the promise from being returned, so act ends at once and the menu can be
    // looked at while the reading is under way.
    act(() => {
      reading = readMenus();
    });
    expect(entry).toBeOnTheScreen();
    // A rejected promise would fail the test here, so readMenus has to deal with the failed
    // request itself.
    await act(() => reading);
    expect(entry).toBeOnTheScreen();
  });

  test('an entry opens its screen, with the parameters that the profile menu brings', async () => {
    openScreens({ Home }, { others: ['PagarFactura', 'InicioMisDatos'] });
    open('left');
    await pressAndGoOn('Opciones de Pagos');
    fireEvent.press(screen.getByRole('button', { name: 'Pagar factura' }));
    expect(openRoutes()).toEqual(['Home', 'PagarFactura']);
    // The entry is still drawn right after the press and goes a little later. This call fails if
    // the text is already gone when it starts.
    await waitForElementToBeRemoved(() => screen.queryByText('Pagar factura'));

    // The profile menu writes its parameters as JSON text, not as an object.
    const action = { type: 'navigateToApp', view: 'InicioMisDatos', params: '{"from": "menu"}' };
    act(() => void handleSidebarAction(() => {}, { action }));
    expect(navigationRef.currentRoute()?.params).toEqual({ from: 'menu' });
    // Text that can't be parsed still opens the screen, with an empty record. The parameters of
    // the step before may not remain.
    act(() => void handleSidebarAction(() => {}, { action: { ...action, params: 'no JSON' } }));
    expect(navigationRef.currentRoute()?.params).toEqual({});
  });

  test('an entry of the private page moves the page and comes back to it', async () => {
    openScreens({ Microfront: Home, InicioPago: Home });
    const close = jest.fn();
    handleSidebarNavigation(close, 'navigate', undefined, '//autorizaciones');
    expect(close).toHaveBeenCalled();
    const { uri, navigatedFromSidebar } = useMicroFront.getState();
    // Just the end of the address is compared, so the test doesn't depend on where the private
    // page is hosted.
    expect([uri.endsWith('/autorizaciones'), navigatedFromSidebar]).toEqual([true, true]);
    await waitFor(() => expect(openRoutes()).toEqual(['Microfront']));
  });

  test('"Cerrar sesión" ends the session', async () => {
    const exit = jest.fn(async () => {});
    onCloseSession(exit);
    openScreens({ Home });
    open('right');
    await pressAndGoOn('Cerrar sesión');
    // Waits until the side has closed, so that the press has been dealt with when the calls are
    // counted.
    await waitFor(() => expect(useLayoutStatus.getState().sideBarRightOpen).toBe(false));
    expect(exit).toHaveBeenCalledTimes(1);
  });

  test('the tour starts at home, a moment after the menu has closed', async () => {
    openScreens({ Microfront: Home, InicioPago: Home });
    open('left');
    fireEvent.press(await screen.findByRole('button', { name: 'Conoce la aplicación' }));
    // Read directly after the press: the home is already the one open route, but the tour may not
    // have begun. The first step is awaited separately below.
    expect([openRoutes(), useNavGuide.getState().step]).toEqual([['Microfront'], 0]);
    await waitFor(() => expect(useNavGuide.getState().step).toBe(1));
  });
});
