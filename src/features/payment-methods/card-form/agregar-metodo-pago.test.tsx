import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { leaveSession } from '@/core/current-session';
import { GlobalData } from '@/core/global-data';
import { settings } from '@/core/settings';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import type { PersonaRecord } from '@/session/records';
import { storedPerson } from '@/session/signed-in-person';
import { LayoutActions } from '@/shell/layout-actions';
import { navigationRef } from '@/shell/navigation';
import { setOnline } from '../../../../test/device';
import { useQuickTime } from '../../../../test/quick-time';
import {
  eventsNamed,
  holdBack,
  requestsTo,
  signIn,
  steer,
  useSandbox,
} from '../../../../test/sandbox';
import { openRoutes, openScreens, press, pressAndGoOn, shows } from '../../../../test/screen';
import { shownPage } from '../../../../test/web-view';
import { AgregarMetodoPago } from './agregar-metodo-pago';

useSandbox();
useQuickTime();

const SAVED = 'pago/agrega';
let openings = 0;

/** The screen that needs a card, and counts how often it is built. */
function Opener() {
  useEffect(() => {
    openings += 1;
  }, []);
  return <Text>Tus tarjetas</Text>;
}

async function open(member = '10100001', type = 'CC') {
  await signIn(member, type);
  openings = 0;
  openScreens({ Opener, AgregarMetodoPago }, { others: ['EditarContacto', 'Microfront'] });
}

/** A message from the form or, with another address, from a page that mustn't be heard. */
async function hear(message: object | string, url = GlobalData.StringConstants.URL_FORM_ADD_PAY) {
  const data = typeof message === 'string' ? message : JSON.stringify(message);
  (await shownPage()).onMessage?.({ nativeEvent: { data, url } } as never);
}

/** Both at once: after the first one the form may have gone. */
const hearTwice = (message: object) => Promise.all([hear(message), hear(message)]);

const SUCCESS = { event: 'success', data: { bin: '411111', number: '1111' } };

/** What a page at this address finds when it opens in the form's view. */
async function givenData(address = GlobalData.StringConstants.URL_FORM_ADD_PAY) {
  const { injectedJavaScriptBeforeContentLoaded: script = '' } = await shownPage();
  const ReactNativeWebView = { postMessage() {} };
  const page: Record<string, unknown> = { addEventListener() {}, ReactNativeWebView };
  new Function('window', 'location', script)(page, new URL(address));
  return page;
}

test('an accepted card is saved once for each product, and shows where it was asked for', async () => {
  await open();
  await hearTwice(SUCCESS);
  await shows('Tarjeta inscrita');
  expect(openRoutes()).toEqual(['Opener']);
  expect(openings).toBe(2);
  const requests = await requestsTo(SAVED);
  expect(requests).toHaveLength(1);
  expect(requests[0].payload.requestMetodoPago).toMatchObject({
    flagPrincipal: 1,
    tipoDocCliente: '1',
    numDocCliente: '10100001',
    nombreCliente: 'Elena Sofía',
    numTarjeta: '4111111111',
    productos: '10;20',
  });
  expect(await eventsNamed('payment_method_add_success')).toHaveLength(1);
});

const NO_LINE = GlobalData.StringConstants.MSG_NO_INTERNET_CONNECTION_TITLE;
const pass = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

test('a card that is accepted while the line is missing is saved once, when that is back', async () => {
  await open();
  await shownPage();
  setOnline(false);
  await shows(NO_LINE);
  hear(SUCCESS);
  await pass(50);
  hear(SUCCESS);
  setOnline(true);
  await shows('Tarjeta inscrita');
  expect(openRoutes()).toEqual(['Opener']);
  expect(await requestsTo(SAVED)).toHaveLength(1);
});

test.each([
  ['is saved with the line', true],
  ['is not saved in the next session', false],
])('a card whose saving had not left the phone %s', async (_, goesOn) => {
  await open();
  const answer = await holdBack('cas/v1/tickets');
  hear(SUCCESS);
  await waitFor(async () => expect(await requestsTo('cas/v1/tickets')).toHaveLength(1));
  setOnline(false);
  if (!goesOn) {
    leaveSession();
    await signIn('10100002');
  }
  await answer();
  await shows(NO_LINE);
  setOnline(true);
  await waitFor(() => expect(screen.queryByText(NO_LINE)).toBeNull());
  await pass(2000);
  expect(await requestsTo(SAVED)).toHaveLength(goesOn ? 1 : 0);
});

test.each([
  ['while he is being told of it', 0],
  ['once he reads of it', 2000],
])('a card that is accepted after a refusal is saved, %s', async (_, ms) => {
  await open();
  await hear({ event: 'rejected' });
  await pass(ms);
  for (const event of ['close', 'success', 'close', 'success', 'rejected']) {
    await hear({ ...SUCCESS, event });
  }
  await shows('Tarjeta inscrita');
  await pass(2000);
  expect(screen.queryByText(/No pudimos inscribir/)).toBeNull();
  expect(openRoutes()).toEqual(['Opener']);
  expect(await requestsTo(SAVED)).toHaveLength(1);
});

test.each([
  ['refused', { do: 'status', status: 500 }, 'Algo salió mal', 'Cerrar'],
  ['not answered', { do: 'drop', carriedOut: true }, /posible que tu tarjeta/, 'Aceptar'],
  ['answered with a web page', { do: 'html' }, /posible que tu tarjeta/, 'Aceptar'],
])(
  'after a card whose saving is %s the member sees the cards anew',
  async (_, fault, text, button) => {
    await open();
    await steer({ rule: { match: SAVED, ...fault } });
    await hear(SUCCESS);
    await shows(text);
    await press(button);
    await waitFor(() => expect(openRoutes()).toEqual(['Opener']));
    expect(openings).toBe(2);
  },
);

test.each([
  ['CardAlreadyAdded', 'Tarjeta ya inscrita', ['Opener']],
  ['rejected', /No pudimos inscribir/, ['Opener']],
  ['errorInData', 'Datos incorrectos', ['Opener', 'AgregarMetodoPago']],
  ['dontPaymentezStatus', /No pudimos inscribir/, ['Opener', 'AgregarMetodoPago']],
  ['errorInterno', /No pudimos inscribir/, ['Opener'], true],
])('the answer %s', async (event, text, routes, isUnderMenu = false) => {
  await open();
  act(() => LayoutActions.notifySideBar('left', isUnderMenu));
  await hearTwice({ event });
  await pass(2000);
  act(() => LayoutActions.notifySideBar('left', false));
  await shows(text);
  const button = screen.queryByText('Aceptar') ?? screen.getByText('Cerrar');
  fireEvent.press(button);
  await waitFor(() => expect(screen.queryByText(text)).toBeNull());
  expect(openRoutes()).toEqual(routes);
});

test('nothing comes of strangers, noise and mere information', async () => {
  await open();
  await hear(SUCCESS, 'https://otra.test/');
  await hear('{"event"');
  await hear({ event: 'constructor' });
  await hear({ event: 'information' });
  expect(openRoutes()).toEqual(['Opener', 'AgregarMetodoPago']);
  expect(await requestsTo(SAVED)).toEqual([]);
  await hear({ event: 'close' });
  expect(openRoutes()).toEqual(['Opener']);
});

test('the form is told whose card it is, whatever the texts hold', async () => {
  const { MSG_INVALID_FRANCHISE } = GlobalData.StringConstants;
  const text = `"'\\</script>\u2028${'x'.repeat(60)}`;
  GlobalData.addStringConstants({ MSG_INVALID_FRANCHISE: text });
  await open();
  const page = await givenData();
  expect(page).toMatchObject({
    environment: 'prod',
    APPLICATION_CODE: settings.cardCode,
    cardKeys: 'vi,mc,ax,di,ms',
    rezaDo: { email: 'elena.morales@correo.test' },
  });
  expect(page.invalid_card_type_message).toBe(text.slice(0, 50).replace('\u2028', ' '));
  GlobalData.addStringConstants({ MSG_INVALID_FRANCHISE });
});

test.each([
  ['the form itself', (form: URL) => `${form.origin}/es${form.pathname}/?lang=es`, true],
  ['the form in a session', (form: URL) => `${form.origin}${form.pathname};jsessionid=A1.b`, true],
  ['another page of the same site', (form: URL) => `${form.origin}/blog`, false],
  ['a stranger under the same name', (form: URL) => `https://otra.test${form.pathname}`, false],
])("%s may read the gateway's key, or not", async (_, addressOf, mayRead) => {
  await open();
  const page = await givenData(addressOf(new URL(GlobalData.StringConstants.URL_FORM_ADD_PAY)));
  expect('APPLICATION_KEY' in page).toBe(mayRead);
});

test('without a mobile there is no form; who comes back with one finds it', async () => {
  await open('12E3456', 'PA');
  await pressAndGoOn(/Cambiar datos/i);
  await waitFor(() => expect(openRoutes()).toContain('EditarContacto'));
  const persona = (await storedPerson()) as PersonaRecord;
  persona.personaNatural.datosBasicos.celular = '3105551234';
  await setValueFromAsyncStorage('persona', persona);
  act(navigationRef.goBack);
  expect((await shownPage()).source).toEqual({ uri: expect.stringMatching(/^http/) });
});
