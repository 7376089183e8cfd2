/*
 * Drives the screen of the saved cards as a member would, against a sandbox that records requests
 * and answers them. A test signs in, opens the screen, presses what it finds and then checks both
 * the texts and the requests sent. Rules given to `steer` change single answers and have to be in
 * place before the request they concern. Members, contracts and card ids belong to the sandbox's
 * data, so the numbers below depend on it.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GlobalData } from '@/core/global-data';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { metodoPago } from '@/services/payment-methods';
import { ObserverContracts } from '@/session/observer-contracts';
import type { PersonaRecord } from '@/session/records';
import { storedPerson } from '@/session/signed-in-person';
import { useQuickTime } from '../../../../test/quick-time';
import { eventsNamed, requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { openRoutes, openScreens, press, pressAndGoOn, shows } from '../../../../test/screen';
import { MetodosPago } from './metodos-pago';

useSandbox();
useQuickTime();

const Home = () => null;
/**
 * These are parts of request paths. An empty part, as in `requestsTo('')`, gets all requests in
 * the order they were sent.
 */
const BEGUN = 'domiciliacion/inscribe';
const ENDED = 'domiciliacion/deshabilita';
const DELETED = 'pago/elimina';

/**
 * The screens under `others` are there by name, so that `openRoutes` can tell whether the member
 * was led to them.
 */
const show = () =>
  openScreens(
    { Home, MetodosPago },
    { others: ['AgregarMetodoPago', 'EditarContacto', 'InicioMisDatos', 'Microfront'] },
  );

/** Opens the cards of one of the member's contracts, the first one unless said. */
async function open(member = '10100001', contract?: string) {
  // The order matters: signing in fills `ObserverContracts.contracts`, the contract is chosen from
  // these, and only then does the screen open and read it. Without a `contract` none is found, and
  // the selection made at sign-in stays.
  await signIn(member);
  const chosen = ObserverContracts.contracts.find(({ numContrato }) => numContrato === contract);
  if (chosen) await ObserverContracts.notify(chosen);
  show();
}

const find = (name: string | RegExp) => screen.findByRole('button', { name });
/**
 * Presses the same button twice with no wait between, like an impatient member. The tests then
 * count the requests to see that the work ran once.
 */
async function pressTwice(name: string | RegExp) {
  const button = await find(name);
  fireEvent.press(button);
  fireEvent.press(button);
}
/** Finds the button by its text: the sheet's handle has the same name for screen readers. */
const close = async () => fireEvent.press(await screen.findByText('Cerrar'));
const tick = (name: RegExp) => press(name, 'checkbox');
/**
 * Needs exactly one plan with a menu on screen, since `find` fails on two matches.
 */
const fromMenu = async (name: string) => {
  fireEvent.press(await find(/^Opciones de/));
  await pressAndGoOn(name, 'menuitem');
};
/**
 * One flag for each card in the order of the rows: `[true, false]` says that the first of two pays
 * first.
 */
const principal = () =>
  screen.getAllByRole('radio').map((radio) => radio.props.accessibilityState.checked);

/** Saves another card of Elena's: the newest one, which pays first from then on. */
async function saveCard(numTarjeta: string, productos: string) {
  await signIn('10100001');
  const owner = { tipoDocCliente: '1', numDocCliente: '10100001' };
  await metodoPago('agregar', { ...owner, numTarjeta, productos });
}

test('a card pays one family of a contract, in other instalments, and no longer', async () => {
  await open();
  await pressTwice(/^Agregar pago automático, tarjeta VISA/);
  await tick(/contrato 200100-1/);
  expect(screen.queryByRole('checkbox', { name: /200100-2/ })).toBeNull();
  await press('Aumentar las cuotas');
  await pressTwice('Guardar');
  await shows(/ha sido registrado a la tarjeta/);
  await close();
  // "Guardar" was pressed twice, yet one request went out. A ticked plan starts at 1 instalment,
  // so one step up makes the 2 checked below.
  const begun = await requestsTo(BEGUN);
  expect(begun).toHaveLength(1);
  expect(begun[0].payload).toMatchObject({
    requestCabecera: { numContrato: '200100', numFamilia: '1' },
    requestInscribeDomiciliacion: { idMetodoPago: '55', numCuotas: 2 },
  });
  expect(screen.getAllByRole('button', { name: /^Opciones de/ })).toHaveLength(1);

  await fromMenu('Ver cuotas');
  await press('Aumentar las cuotas');
  await press('Guardar');
  await shows('Actualización de cuotas realizada con éxito');
  await press('Aceptar');
  // New instalments are sent as another enrolment, hence the second request: 2 and one step up
  // make 3.
  expect((await requestsTo(BEGUN))[1].payload.requestInscribeDomiciliacion.numCuotas).toBe(3);

  await fromMenu('Eliminar pago automatico');
  await pressTwice('Eliminar');
  await shows('Pago automático eliminado con éxito');
  // Counted from the start of the test, so this takes in the change of instalments as well as the
  // deletion.
  expect(await requestsTo(ENDED)).toHaveLength(2);
  expect(screen.queryByRole('button', { name: /^Opciones de/ })).toBeNull();
  // The change of instalments enrolled the plan again but must not be reported as a second setup.
  expect(await eventsNamed('payment_auto_setup_success')).toHaveLength(1);
});

test('a deleted card goes once, and the newest one left pays first', async () => {
  await saveCard('3411110005', '10');
  await open();
  const [visa] = await screen.findAllByRole('radio');
  // The card just saved pays first at this point. VISA has to be made the preferred one, because
  // `eliminarMetodoPago` looks for a successor only when the deleted card was that.
  fireEvent.press(visa);
  await press('Aceptar');
  await waitFor(() => expect(principal()).toEqual([true, false, false]));
  await pressTwice(/^Eliminar tarjeta, tarjeta VISA/);
  await shows('¿Estás seguro de eliminar este método de pago?');
  await pressTwice('Eliminar');
  // Two of the three cards are left, and the mark has gone to the one saved at the start, not
  // simply to the next row.
  await waitFor(() => expect(principal()).toEqual([false, true]));
  expect(await requestsTo(DELETED)).toHaveLength(1);
});

test('the preferred card changes only when the member has confirmed it', async () => {
  await open();
  const [, second] = await screen.findAllByRole('radio');
  fireEvent.press(second);
  await press('Cancelar');
  expect(principal()).toEqual([true, false]);
  fireEvent.press(second);
  await press('Aceptar');
  await waitFor(() => expect(principal()).toEqual([false, true]));
});

// Both refusals come as a code in the body of an answer, not as a failed request. The first has a
// text of its own, the second gets the general one.
test.each([
  ['domiciliacion/inscribe', { responseCabecera: { messageCode: '78' } }, /Débito mensual/],
  ['domiciliacion/inscribe', { responseCabecera: { messageCode: '5' } }, 'Algo salió mal'],
])('what %s refuses with %j is told', async (match, json, text) => {
  await open();
  await steer({ rule: { match, do: 'body', json } });
  await press(/^Agregar pago automático, tarjeta VISA/);
  await tick(/contrato 200100-1/);
  await press('Guardar');
  await shows(text);
  // A refusal must not be followed by the news of success.
  expect(screen.queryByText(/ha sido registrado/)).toBeNull();
});

describe('a plan that must be paid automatically', () => {
  /** The sheet's button says the same as the card's. */
  async function confirm() {
    // Until the sheet is there, the last match would be the card's own button. Waiting for the
    // heading makes sure that the last one belongs to the sheet.
    await screen.findByRole('heading', { name: 'Cambiar tarjeta' });
    return screen.getAllByText(/^cambiar tarjeta$/i).slice(-1)[0];
  }

  async function replaceCard() {
    await press(/^Cambiar tarjeta, tarjeta AMERICAN/);
    // While its plan must be paid automatically, the card offers a replacement instead of a
    // deletion.
    expect(
      screen.queryByRole('button', { name: /^Eliminar tarjeta, tarjeta AMERICAN/ }),
    ).toBeNull();
    fireEvent.press(await confirm());
  }

  async function moveToSecondCard() {
    await saveCard('4111114242', '20');
    await open('10100001', '200300');
    await replaceCard();
    await pressAndGoOn('VISA terminada en 4242', 'radio');
    const button = await confirm();
    fireEvent.press(button);
    fireEvent.press(button);
  }

  /** This plan is paid every three months. */
  const onlyMonthly = () => {
    // Takes this plan's frequency out of the answer, so no card could begin to pay it now. It must
    // still move: `paid` in `rulesOf` doesn't look at the frequency, whereas `available` does.
    const json = { periodicidades: ['4'] };
    return steer({ rule: { match: 'PeriodicityPayContracts', do: 'body', json } });
  };

  test.each([
    ['', async () => {}],
    [', also when it could not begin a debit now', onlyMonthly],
  ])('moves to another card with its instalments before the old one goes%s', async (_, prepare) => {
    // Comes before signing in, so that the changed answer is there for the first request.
    await prepare();
    await moveToSecondCard();
    await waitFor(async () => expect(await requestsTo(DELETED)).toHaveLength(1));
    // The pattern leaves out `ENDED`, whose path holds neither word. What is checked is that the
    // new debit comes before the deletion.
    const changes = (await requestsTo('')).filter(({ path }) => /inscribe|elimina/.test(path));
    expect(changes.map(({ path }) => path)).toEqual([
      expect.stringContaining(BEGUN),
      expect.stringContaining(DELETED),
    ]);
    const { idMetodoPago, numCuotas } = changes[0].payload.requestInscribeDomiciliacion;
    // "57" is the old card. The id of the new one isn't known beforehand, so it is enough that it
    // differs; the 3 instalments must be carried over.
    expect([idMetodoPago === '57', numCuotas]).toEqual([false, 3]);
  });

  test('keeps its card when the other one does not take over', async () => {
    // Only the first enrolment fails; a later one would get the ordinary answer.
    await steer({ rule: { match: BEGUN, do: 'status', status: 500, times: 1 } });
    await moveToSecondCard();
    await shows('Algo salió mal');
    await shows(/\(Requerido\)/);
    expect(await requestsTo(DELETED)).toEqual([]);
  });

  test.each([
    ['stays while no other can be saved', '31/12/2999', 0, ['Home', 'MetodosPago']],
    ['makes room for another', '07/09/2023', 1, ['Home', 'MetodosPago', 'AgregarMetodoPago']],
  ])('its only card %s', async (_, day, deletions, routes) => {
    const { DATE_FOR_ACTIVE_PAYMENTEZ } = GlobalData.StringConstants;
    // The day decides whether a new card can be saved. One far ahead must leave the only card and
    // its debit alone, while a past one lets the card go and opens the form for another.
    GlobalData.addStringConstants({ DATE_FOR_ACTIVE_PAYMENTEZ: day });
    await onlyMonthly();
    await open('10100001', '200300');
    await replaceCard();
    // Without this wait, the counts of 0 would hold before the screen had done anything.
    if (deletions === 0) await shows('Estamos en mantenimiento');
    await waitFor(() => expect(openRoutes()).toEqual(routes));
    expect(await requestsTo(DELETED)).toHaveLength(deletions);
    expect(await requestsTo(ENDED)).toHaveLength(deletions);
    // `GlobalData` is shared, so the tests that follow need the former day back.
    GlobalData.addStringConstants({ DATE_FOR_ACTIVE_PAYMENTEZ });
  });
});

test('a plan that another card pays moves only after a question', async () => {
  await open();
  await press(/^Agregar pago automático, tarjeta VISA/);
  await tick(/contrato 200300-1/);
  await press('Guardar');
  await shows('Tu plan ya tiene una tarjeta registrada');
  // No enrolment may have been sent while the question is still open.
  expect(await requestsTo(BEGUN)).toEqual([]);
  await pressTwice('Aceptar');
  await shows('Cambio exitoso.');
  expect(await requestsTo(ENDED)).toHaveLength(1);
  expect(await requestsTo(BEGUN)).toHaveLength(1);
});

const NO_CONTACT = { match: 'contactInformation', do: 'body', json: { address: [] } };

test.each([
  ['his contact data know', [], 'elena.morales@correo.test'],
  ['his contract knows, if they know none', [NO_CONTACT], 'contrato@correo.test'],
])('a login without an address: a debit has the one that %s', async (_, rules, mail) => {
  await signIn('10100001');
  const persona = (await storedPerson()) as PersonaRecord;
  delete persona.datosBasicosGenericos.mail;
  // The stored record has to be written back, as the screen reads it from there; changing the
  // object alone isn't enough. That is also why `open` isn't used: the changes belong between
  // signing in and showing.
  await setValueFromAsyncStorage('persona', persona);
  const contract = ObserverContracts.contractSelected;
  // The contract has an address in both cases, so the first one also shows that the contact data
  // take precedence over it.
  await ObserverContracts.notify({ ...contract, email: 'contrato@correo.test' });
  for (const rule of rules) await steer({ rule });
  show();
  await press(/^Agregar pago automático, tarjeta VISA/);
  await tick(/contrato 200300-1/);
  await press('Guardar');
  await press('Aceptar');
  await shows('Cambio exitoso.');
  const [{ payload }] = await requestsTo(BEGUN);
  expect(payload.requestInscribeDomiciliacion.correoElectronico).toBe(mail);
  // Between the old debit and the new one nothing else is asked for.
  const paths = (await requestsTo('')).map(({ path }) => path);
  // The request right after the end of the old debit must be the new enrolment, so the address has
  // to be looked up before either.
  const ended = paths.findIndex((path) => path.includes(ENDED));
  expect(paths[ended + 1]).toContain(BEGUN);
});

test.each([
  ['a beneficiary', '10100002', 'Sin Permisos'],
  ['a contract that has ended', '10100012', /No hay contrato activo|inactivo/i],
])('%s sees no cards, and none are asked for', async (_, member, text) => {
  await open(member);
  await shows(text);
  expect(await requestsTo('metodospago')).toEqual([]);
});

test('a member whom nobody can reach is asked for his data first', async () => {
  await open('10100020');
  await press(/Cambiar datos/i);
  await waitFor(() => expect(openRoutes()).toContain('EditarContacto'));
  expect(await requestsTo('metodospago')).toEqual([]);
});

test('a mobile "0" keeps nobody from his cards', async () => {
  await signIn('10100001');
  const persona = (await storedPerson()) as PersonaRecord;
  persona.personaNatural.datosBasicos.celular = '0';
  await setValueFromAsyncStorage('persona', persona);
  show();
  await shows('Tus tarjetas');
});

test('the latest payments of a plan', async () => {
  await open();
  await press(/^Agregar pago automático, tarjeta VISA/);
  // The menu with the payments exists only for a plan that a card pays, so a debit is begun first.
  await tick(/contrato 200100-1/);
  await press('Guardar');
  await close();
  await fromMenu('Tus últimos pagos');
  await screen.findByRole('heading', { name: 'Tus últimos pagos' });
  // Four rows show that the monthly rule applied; with another frequency there would be at most
  // two.
  expect(screen.getAllByText(/^Valor:/)).toHaveLength(4);
  const [{ payload }] = await requestsTo('historical-payment-fees');
  expect(payload).toEqual({
    producto: '10',
    codigoplan: '20',
    numcontrato: '200100',
    idFrequencyPayment: '4',
  });
});
