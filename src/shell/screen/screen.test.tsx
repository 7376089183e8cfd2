/*
 * Opens small screens in a test navigator and checks what the member sees while they ask, load,
 * fail or are left, and then what `run` and `press` do with work and its failures. `Plans` and
 * `Bills` take their checks, mocks and ways out from variables of this module, which are set
 * before each test and changed by a test before it opens its screen. Many tests hold a promise
 * open and settle it by hand, so that the order of events is fixed: the assertions between two
 * steps describe the state while something is still awaited.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { leaveSession } from '@/core/current-session';
import { GlobalData } from '@/core/global-data';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { Text } from '@/kit/text/text';
import { Unanswered } from '@/services/call-service';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractRecord } from '@/session/records';
import { phone, setOnline } from '../../../test/device';
import { openRoutes, openScreens, shows } from '../../../test/screen';
import { LayoutActions } from '../layout-actions';
import { isWorking } from '../loader';
import { navigationRef, openRoute, resetStackAndNavigate } from '../navigation';
import { ObserverConnection } from '../observer-connection';
import { type AccessCheck, failingWith, menuCheck, Refusal } from './access';
import { DataScreen } from './data-screen';
import { Failure, press, run } from './press';
import { useScreenData } from './use-screen-data';
import { withParams } from './with-params';

/**
 * Read by the screens when they render, so a test that wants other values assigns them before
 * opening.
 */
let checks: AccessCheck[];
let leave: (() => void) | undefined;
let everyFocus: boolean;
const load = jest.fn();
const read = jest.fn();

/**
 * Each name it lists is a button that loads again, through the `refetch` of the first render: that
 * one has to go on working after later renders.
 */
function Plans() {
  const plans = useScreenData<string[]>({ checks, load, leave, everyFocus });
  // A notice keeps what it was given when the screen was first drawn.
  const [refetch] = useState(() => plans.refetch);
  return (
    <DataScreen from={plans} empty="No tienes planes">
      {(names) =>
        names.map((name) => (
          <Text key={name} onPress={refetch}>
            {name}
          </Text>
        ))
      }
    </DataScreen>
  );
}

/**
 * `leave` leads to Microfront, and MisDatos is where the tests go to take the focus away; both
 * must exist as routes.
 */
const open = () => openScreens({ Plans }, { others: ['Microfront', 'MisDatos'] });

/** Reads while the server may still refuse the member. */
function Bills() {
  // Passes `read` where `Plans` passes `load`: reading may begin while a 'server' check is still
  // open.
  const bills = useScreenData<string[]>({ checks, read, leave });
  return <DataScreen from={bills}>{(names) => <Text>{names.join()}</Text>}</DataScreen>;
}

/** What the member sees once the loader has gone. */
async function settled(text: string) {
  // The text is awaited first. The loader may rightly be there until then, so its absence counts
  // only afterwards.
  expect(await screen.findByText(text)).toBeOnTheScreen();
  expect(screen.queryByRole('progressbar')).toBeNull();
}

/** The same, and that the loader has covered what he saw before. */
async function loads(text: string) {
  // Looks without waiting: the loader has to be there right after the press or the return that
  // started the loading.
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  await settled(text);
}

beforeEach(async () => {
  // Passes, so its 'inMora' stays unused unless a test puts another check in its place.
  checks = [[async () => true, 'inMora']];
  leave = () => resetStackAndNavigate('Microfront');
  everyFocus = true;
  // The reset also drops answers queued with `Once` that an earlier test left unused.
  load.mockReset().mockResolvedValue(['Pleno', 'Integral']);
  ObserverConnection.isConnected = true;
  ObserverContracts.contractSelected = { numContrato: '1', menu: {} } as ContractRecord;
});

test('a screen shows its loader, then what it loaded, and again when asked or come back to', async () => {
  open();
  await loads('Integral');
  // Calls the `refetch` kept from the first render.
  fireEvent.press(screen.getByText('Integral'));
  await loads('Integral');

  // With a different answer, the empty text proves that coming back has loaded again and not just
  // shown the old names.
  load.mockResolvedValue([]);
  act(() => navigationRef.navigate('MisDatos'));
  act(() => navigationRef.goBack());
  await loads('No tienes planes');
});

// Both added checks refuse. 'inActivo' stands before 'sinPermisos', so its text is the one that
// shows.
test('the first refusal in order decides, and nothing is loaded', async () => {
  checks.push([() => false, 'inActivo'], [() => false, 'sinPermisos']);
  open();
  await settled('Contrato Inactivo');
  expect(load).not.toHaveBeenCalled();
});

/**
 * A function, so that the rejection arises where it is used; a promise rejected in advance would
 * count as unhandled.
 */
const fails = () => Promise.reject(new Error('500'));
const MARCH = 'Factura de marzo';
const REFUSED = /^Este plan no tiene habilitada/;

describe('a screen that reads while the server still decides', () => {
  let word: Promise<boolean>;
  let answer: (word: boolean | Promise<boolean>) => Promise<void>;

  // The executor runs at once, so `answer` is ready before the test begins. Resolving with a
  // promise adopts its outcome: `answer(fails())` makes the question itself fail, where
  // `answer(false)` is a plain no.
  beforeEach(() => {
    word = new Promise((resolve) => {
      answer = (yes) => act(async () => resolve(yes));
    });
    // The first check stays open until `answer` is called, the second passes. The check returns
    // `word` as it is when asked, so a test can replace it for a later attempt.
    checks = [
      [() => word, 'notAccess', 'server'],
      [() => true, 'inMora'],
    ];
    // The outer setup resets `load` alone.
    read.mockReset().mockResolvedValue([MARCH]);
  });

  const openBills = () => openScreens({ Bills }, { others: ['Microfront'] });

  /** Also checks that the member still sees the loader alone. */
  async function hasRead() {
    await waitFor(() => expect(read).toHaveBeenCalled());
    // Gives the outcome of the reading time to reach the screen, so that data or an alert shown
    // too early would be caught below.
    await act(async () => {});
    expect(screen.queryByText(MARCH)).toBeNull();
    expect(screen.queryByText('Algo salió mal')).toBeNull();
    expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  }

  const refusal = () => Promise.reject(new Refusal({ title: 'No debes nada' }));

  // Four ways the reading can stand when the server says no. The result must be the same for each,
  // including the promise that doesn't settle.
  test.each([
    ['has found the data', async () => [MARCH]],
    ['has failed', fails],
    ['has a notice to show', refusal],
    ['is not done yet', () => new Promise<never>(() => {})],
  ])('shows nothing but the refusal, also when it %s', async (_, outcome) => {
    read.mockImplementation(outcome);
    openBills();
    await hasRead();
    // A refusal from `read` would be told through `notifyModal`. That it isn't called shows that
    // the notice is dropped in favour of the server's no.
    const told = jest.spyOn(LayoutActions, 'notifyModal');
    await answer(false);
    await shows(REFUSED);
    expect(screen.queryByText(MARCH)).toBeNull();
    expect(told).not.toHaveBeenCalled();
    told.mockRestore();
  });

  // The same outcomes with a yes, which releases what was held back. In the last row the question
  // fails: the data have been read, but the failure shows in their place.
  test.each([
    ['the data', async () => [MARCH], true, MARCH],
    ['the notice', refusal, true, 'No debes nada'],
    ['the failure of the reading', fails, true, 'Algo salió mal'],
    ['the failure of the question', async () => [MARCH], fails, 'Algo salió mal'],
  ])('shows %s once the server has answered', async (_, outcome, word, expected) => {
    read.mockImplementation(outcome);
    openBills();
    await hasRead();
    // `fails` is called here and not in the table, so its promise is rejected just when it is
    // handed over.
    await answer(typeof word === 'function' ? word() : word);
    await shows(expected);
    // The answer releases the first reading and doesn't start another.
    expect(read).toHaveBeenCalledTimes(1);
  });

  // The question fails after the screen has gone, so there is nobody to alert.
  test('tells nothing to who has left it', async () => {
    read.mockImplementation(fails);
    openBills();
    await hasRead();
    act(() => resetStackAndNavigate('Microfront'));
    await answer(fails());
    expect(screen.queryByText('Algo salió mal')).toBeNull();
  });

  test('waits for the line when the question was cut off', async () => {
    openBills();
    await hasRead();
    phone.isOnline = false;
    await answer(fails());
    await shows(GlobalData.StringConstants.MSG_NO_INTERNET_CONNECTION_TITLE);
    expect(screen.queryByText(MARCH)).toBeNull();
    // The check is asked again once the line is back, and must find a yes then instead of the
    // failed promise.
    word = Promise.resolve(true);
    act(() => setOnline(true));
    await settled(MARCH);
  });

  // The second check refuses at once, but the loader stays: the server's check stands before it
  // and might refuse with another text. After its yes, 'inMora' has its turn. The known no already
  // makes the 'service' question and the reading pointless.
  test("asks and reads nothing behind a no of the phone's own rules, which comes in its turn", async () => {
    const isCovered = jest.fn();
    checks = [checks[0], [async () => false, 'inMora'], [isCovered, 'inActivo', 'service']];
    openBills();
    await act(async () => {});
    expect(screen.getByRole('progressbar')).toBeOnTheScreen();
    await answer(true);
    await settled('Saldo en mora');
    expect(isCovered).not.toHaveBeenCalled();
    expect(read).not.toHaveBeenCalled();
  });

  // A 'service' check holds the reading back, a 'server' check only its display. So `read` is
  // called after `cover(true)` while `word` is still open, and the bill shows after
  // `answer(true)`.
  test('asks others together, and reads when they have said yes', async () => {
    // Does nothing until `isCovered` is asked and puts the resolver of its promise here.
    let cover = (_: boolean) => {};
    const isCovered = () => new Promise<boolean>((resolve) => (cover = resolve));
    checks = [checks[0], [isCovered, 'inActivo', 'service']];
    openBills();
    await act(async () => {});
    expect(read).not.toHaveBeenCalled();
    await act(async () => cover(true));
    expect(read).toHaveBeenCalled();
    await answer(true);
    await settled(MARCH);
  });
});

// The contract's end date is the same in all rows, so the role and the given states make the
// difference. For 'Titular' the usual text gives way to 'Saldo en mora' with 'inMora', and with
// 'opens' the screen loads although its menu lacks the option.
test.each([
  ['Titular', {}, 'Este plan no tiene habilitada la funcionalidad seleccionada.'],
  ['Beneficiario', {}, 'Sin Permisos'],
  ['Cancelado Titular', {}, 'Contrato Inactivo'],
  ['Titular', { retringido: 'inMora' as const }, 'Saldo en mora'],
  ['Titular', { retringido: 'opens' as const }, 'Pleno'],
])('a menu without the option, for the role "%s" and %o', async (nameRol, states, expected) => {
  ObserverContracts.contractSelected = {
    nameRol,
    menu: {},
    fechaFinVigencia: '2020-01-01',
  } as unknown as ContractRecord;
  checks = [menuCheck('vales', states)];
  open();
  await settled(expected);
});

// Beneath the notice the screen counts as empty, not as failed: it shows its empty text and no
// button to try again.
test('a refusal may be a notice, from a check or from the loading', async () => {
  load.mockRejectedValue(new Refusal({ title: 'No tienes facturas', textoBtn: 'Cerrar' }));
  open();
  await settled('No tienes planes');
  expect(await screen.findByText('No tienes facturas')).toBeOnTheScreen();
});

// Without `everyFocus` a return doesn't load by itself. The first return does because the loading
// was refused, the second doesn't because it then succeeded: two calls in all.
test('what a notice has refused opens anew when the member comes back', async () => {
  everyFocus = false;
  load.mockRejectedValueOnce(new Refusal({ title: 'Completa tus datos' }));
  open();
  await shows('Completa tus datos');
  act(() => navigationRef.navigate('MisDatos'));
  act(() => navigationRef.goBack());
  await loads('Pleno');
  act(() => navigationRef.navigate('MisDatos'));
  act(() => navigationRef.goBack());
  await settled('Pleno');
  expect(load).toHaveBeenCalledTimes(2);
});

// The check rejects instead of answering no. As there is a `leave`, the alert tells of it, and
// `Loaded` draws nothing while the alert shows.
test('a failure that leads away is told by the alert alone', async () => {
  checks = [[() => Promise.reject(new Error('500')), 'notAccess']];
  open();
  await settled('Algo salió mal');
  expect(screen.queryByRole('button', { name: 'Reintentar' })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  expect(openRoutes()).toEqual(['Microfront']);
});

// Without a `leave` there is nowhere to lead, so the failure shows in the screen itself. Only the
// first loading fails; the button gets the names.
test('after any other failure the member stays, with a button and without an alert', async () => {
  leave = undefined;
  load.mockRejectedValueOnce(new Error('500'));
  open();
  await settled('No pudimos cargar esta información.');
  expect(screen.queryByText('Algo salió mal')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Reintentar' }));
  await loads('Pleno');
});

test('what a screen has to say is not for whoever has left it; the outcome of a press is', async () => {
  everyFocus = false;
  const refuse = (title: string) => () => Promise.reject(new Refusal({ title }));
  load.mockImplementation(refuse('No tienes facturas'));
  open();
  await settled('No tienes planes');
  act(() => navigationRef.navigate('MisDatos'));
  // Lets real time pass, as a notice that was merely delayed would escape an immediate check.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1400)));
  expect(screen.queryByText('No tienes facturas')).toBeNull();

  act(() => navigationRef.goBack());
  // This refusal comes from `run`, not from the screen's loading, so it shows although the screen
  // is left right after.
  await act(() => run(refuse('No puedes pagar')));
  act(() => navigationRef.navigate('MisDatos'));
  await settled('No puedes pagar');
});

test('without a connection the screen waits for it', async () => {
  setOnline(false);
  ObserverConnection.isConnected = false;
  open();
  await shows(GlobalData.StringConstants.MSG_NO_INTERNET_CONNECTION_TITLE);
  expect(screen.queryByText('No pudimos cargar esta información.')).toBeNull();
  expect(load).not.toHaveBeenCalled();
  act(() => setOnline(true));
  await settled('Pleno');
});

// The line goes down inside the loading, which then fails. The connection notice replaces the
// alert, and the return of the line loads again without a press.
test('a line that is cut while the screen loads is told once, and the content comes with it', async () => {
  load.mockImplementationOnce(async () => {
    phone.isOnline = false;
    throw new TypeError('Network request failed');
  });
  open();
  await shows(GlobalData.StringConstants.MSG_NO_INTERNET_CONNECTION_TITLE);
  expect(screen.queryByText('Algo salió mal')).toBeNull();
  act(() => setOnline(true));
  await settled('Pleno');
});

test('a press that fails because the line was cut is told once', async () => {
  open();
  await settled('Pleno');
  const cut = async () => {
    phone.isOnline = false;
    throw new TypeError('Network request failed');
  };
  // What `failingWith` would tell for an ordinary failure of the work; the cut line takes
  // precedence over it.
  const ofPlans = () => ({ title: 'Revisa tu plan', textoBtn: 'Cerrar' });
  await act(() => run(() => failingWith(ofPlans, cut)));
  await settled(GlobalData.StringConstants.MSG_NO_INTERNET_CONNECTION_TITLE);
  act(() => setOnline(true));
  // Waits until the connection is noticed, so that a notice held back behind the first one would
  // have its chance to appear.
  await waitFor(() => expect(ObserverConnection.isConnected).toBe(true));
  expect(screen.queryByText('Revisa tu plan')).toBeNull();
});

test('an order that nobody has answered is not told as a failure', async () => {
  open();
  await settled('Pleno');
  const order = async () => {
    throw new Unanswered();
  };
  // `failingWith` must let `Unanswered` through: this title would claim that the order failed,
  // though it may have arrived.
  const failed = () => ({ title: 'No quedó registrada', textoBtn: 'Cerrar' });
  const leave = jest.fn();
  // Not awaited, because `run` ends after the notice has been read, and the press that closes it
  // comes further down.
  act(() => void run(() => failingWith(failed, order), leave));
  expect(await screen.findByText('No sabemos si tu solicitud llegó')).toBeOnTheScreen();
  expect(leave).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Aceptar' }));
  await waitFor(() => expect(leave).toHaveBeenCalled());
});

test('data of another contract never show, nor those that came too late', async () => {
  open();
  await settled('Pleno');
  let answer = (_: string[]) => {};
  const late = new Promise<string[]>((resolve) => {
    answer = resolve;
  });
  // The loading for contract 2 gets this open promise. Leaving and returning starts a newer one
  // that brings 'Integral', so 'Oro' arrives last but belongs to an outdated request and must not
  // replace it.
  load.mockReturnValueOnce(late);
  ObserverContracts.contracts = [{ numContrato: '2', famUsr: '1' } as ContractRecord];
  await act(() => ObserverContracts.notifyWithIdContract('2', '1'));
  expect(screen.queryByText('Pleno')).toBeNull();

  load.mockResolvedValue(['Integral']);
  act(() => navigationRef.navigate('MisDatos'));
  act(() => navigationRef.goBack());
  await loads('Integral');
  await act(async () => answer(['Oro']));
  await settled('Integral');
});

// One check is asked about three contracts in turn. The pass comes last, where a refusal
// remembered from before would show; `undefined` means that nothing is refused.
test('a menu check forgets the contract before', async () => {
  const check = menuCheck('vales');
  const verdictOf = (contract: object) => {
    ObserverContracts.contractSelected = { numContrato: '1', ...contract } as ContractRecord;
    return check();
  };
  expect(verdictOf({ nameRol: 'Beneficiario', menu: {} })).toBe('sinPermisos');
  expect(verdictOf({ menu: null })).toBe('notAccess');
  expect(verdictOf({ nameRol: 'Titular', menu: { vales: '1' } })).toBeUndefined();
});

test('whatever a press sets off ends without a loader', async () => {
  open();
  await settled('Pleno');
  const seen: boolean[] = [];
  // Notes whether the loader is up at the moment the work begins, then ends as the test wants,
  // well or badly.
  const task = (end: () => Promise<void>) => () => {
    seen.push(isWorking());
    return end();
  };
  await act(() => run(task(async () => {})));
  await act(() => run(task(() => Promise.reject(new Error('500')))));
  expect(screen.getByText('Algo salió mal')).toBeOnTheScreen();
  expect(seen).toEqual([true, true]);
  expect(isWorking()).toBe(false);
});

// The inner `run` is called directly and goes through, while a second `charge` finds its place
// busy and returns. Each full press adds 'begun' and 'within', so two entries mean one press and
// four mean two.
test('work may set off other work; a second press waits for the end of the first', async () => {
  const done: string[] = [];
  let end = () => {};
  const charge = press(async () => {
    done.push('begun');
    await run(async () => done.push('within'));
    await new Promise<void>((resolve) => {
      end = resolve;
    });
  });
  const finger = {} as GestureResponderEvent;
  // The braces keep the promise of `charge` from `act`, which would otherwise wait for an `end`
  // that comes later.
  await act(async () => {
    charge(finger);
  });
  // A page may switch off its own loader, not the lock.
  act(() => LayoutActions.notifyLoader(false, 'MAIN'));
  await act(() => charge(finger));
  expect(done).toEqual(['begun', 'within']);
  await act(async () => end());
  await act(async () => {
    charge(finger);
  });
  expect(done).toHaveLength(4);
  // Ends the last work too, so that neither the lock nor the loader outlives the test.
  await act(async () => end());
});

test('the next member neither waits for work of the last one nor hears of it', async () => {
  open();
  await settled('Pleno');
  await setValueFromAsyncStorage('identificacion', 1);
  let fail = () => {};
  const work = () =>
    new Promise((_, reject) => {
      fail = () => reject(new Error('500'));
    });
  // The work stays open until `fail` is called. Leaving the session takes the loader away although
  // the work hasn't settled, and its failure arrives when `identificacion` has gone from 1 to 2.
  act(() => void run(work));
  expect(isWorking()).toBe(true);
  await act(async () => leaveSession());
  expect(isWorking()).toBe(false);
  await setValueFromAsyncStorage('identificacion', 2);
  await act(async () => fail());
  expect(screen.queryByText('Algo salió mal')).toBeNull();
});

// The session ends inside the work, before it throws. `run` then drops a plain error and a
// `Refusal`, but tells a `Failure` and an `Unanswered`, after which a payment or order may still
// have gone through.
test('who has been logged out hears only what may have been done for him all the same', async () => {
  open();
  await settled('Pleno');
  const fail = (error: Error) => async () => {
    leaveSession();
    throw error;
  };
  await act(() => run(fail(new Error('500'))));
  await act(() => run(fail(new Refusal({ title: 'No puedes' }))));
  expect(screen.queryByText('Algo salió mal')).toBeNull();
  const unconfirmed = 'No pudimos confirmar tu pago';
  await act(() => run(fail(new Failure({ title: unconfirmed }))));
  expect(screen.getByText(unconfirmed)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  act(() => void run(fail(new Unanswered())));
  expect(await screen.findByText('No sabemos si tu solicitud llegó')).toBeOnTheScreen();
  expect(screen.queryByText('No puedes')).toBeNull();
});

test('a screen is built anew for another person, and stays for one who comes back', async () => {
  const Patient = withParams<'ServiciosAutorizaciones'>(
    'userSel',
    () => {},
    ({ userSel }) => {
      // State keeps the name of the first render, so another name can appear only if the component
      // is mounted anew. Opening the route without `userSel` keeps Elena; a different `userSel`
      // brings Andrés.
      const [first] = useState(userSel.userName);
      return <Text>{`Datos de ${first}`}</Text>;
    },
  );
  const elena = { userSel: { userName: 'Elena' }, totalAceptados: 2 };
  openScreens({ ServiciosAutorizaciones: Patient }, { others: ['MisDatos'], params: elena });
  expect(screen.getByText('Datos de Elena')).toBeOnTheScreen();
  act(() => openRoute('ServiciosAutorizaciones', { back: 'MisDatos' }));
  expect(screen.getByText('Datos de Elena')).toBeOnTheScreen();
  act(() => openRoute('ServiciosAutorizaciones', { userSel: { userName: 'Andrés' } }));
  expect(screen.getByText('Datos de Andrés')).toBeOnTheScreen();
});
