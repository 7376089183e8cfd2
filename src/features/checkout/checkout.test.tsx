/*
 * Drives payments through the confirmation, bank, cash and result screens while the service and
 * the phone are simulated. A typical case mounts the screens with a prepared payment, steers what
 * the service answers, presses buttons, and then checks the texts, the routes left open and the
 * requests sent. The number of charge requests is the main measure, because a member must not pay
 * twice when an answer is lost, a session ends or a payment is tried again. Stored values last
 * within a test, so opening the screens again stands for a later visit. A rule has to be steered
 * before the press whose request it is to meet.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { AccessibilityInfo, AppState, type AppStateStatus } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import { inactivityLimit, watchAbsence } from '@/root/inactivity';
import { exitUserfromApp } from '@/root/logout';
import { recaudoConcepto } from '@/services/collection';
import type { Pagador } from '@/services/collection-records';
import { useAuthStore } from '@/session/auth-store';
import { openRoute, resetStackAndNavigate } from '@/shell/navigation';
import type { CheckoutRouteParams, PagoInfo } from '@/shell/payments/payment-context';
import { phone, setOnline } from '../../../test/device';
import { useQuickTime } from '../../../test/quick-time';
import {
  eventsNamed,
  holdBack,
  requestsTo,
  signIn,
  steer,
  useSandbox,
} from '../../../test/sandbox';
import { arrives, openRoutes, openScreens, press, pressAndGoOn, shows } from '../../../test/screen';
import { PagoPse } from './bank/pago-pse';
import { DetallesCorresponsal } from './cash/detalles-corresponsal';
import { ConfirmacionPago } from './confirmation/confirmacion-pago';
import { DatosPagador } from './payer/datos-pagador';
import {
  advance,
  inclusion,
  invoice,
  memberCards,
  reactivation,
  vouchers,
} from './payments.fixture';
import { DetallesTransaccion } from './result/detalles-transaccion';

// A plain element name stands in for the browser, so no page loads; the cases find the element by
// that name and fire its navigation and error events themselves.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

useSandbox();
useQuickTime();
// Values held in memory would otherwise pass from one test to the next. One case below also clears
// them halfway, to act out a new start of the application.
beforeEach(() => GlobalData.clear());

/**
 * Part of the address of a charge, used both to steer its answer and to count the requests. Card
 * payments and bank transfers go through it; orders in cash use concepto/preventa instead.
 */
const CHARGES = 'raised-concept';
/**
 * The keys are route names, so the small first letter of pagoPse matters. The same object also
 * feeds the test that opens each screen without a payment.
 */
const SCREENS = {
  DatosPagador,
  ConfirmacionPago,
  pagoPse: PagoPse,
  DetallesTransaccion,
  DetallesCorresponsal,
};
const UNFINISHED = 'Tienes una transferencia sin terminar';
/**
 * Routes where a flow can end. The cases check them by name and need none of their real screens.
 */
const HOMES = [
  'InicioPago',
  'PagarFactura',
  'PagoAnticipado',
  'HistorialPagos',
  'InicioVales',
  'indexMyInsurance',
  'EditarContacto',
  'Microfront',
];

/**
 * Stands beneath the confirmation, so a member who stays there is seen as the stack Detail,
 * ConfirmacionPago, and one who was led away as a stack without them.
 */
const Detail = () => null;

/** Opens the confirmation over the screen that prepared the payment. */
async function open(params: CheckoutRouteParams, member = '10100001') {
  // A second call within one test acts out a later visit: what the first visit stored, such as an
  // unfinished transfer, is still there.
  await signIn(member);
  openScreens({ Detail, ConfirmacionPago }, { next: SCREENS, others: HOMES, params });
}

/** What the contract owes. */
const owing = (...estadoCuenta: object[]) => ({
  do: 'body',
  json: { responseCabecera: { messageCode: '0' }, responseConsultaCartera: { estadoCuenta } },
});

/**
 * Throws while no bank page is mounted, which waitFor in bankAddress takes as a reason to try
 * again.
 */
const bankPage = () => screen.UNSAFE_getByType('WebView' as never);
/**
 * Parsed into a URL so that the cases can read the transaction from the parameter t, build
 * addresses on the same origin, and compare href to tell a resumed transfer from a new one.
 */
const bankAddress = async () => {
  await waitFor(bankPage);
  return new URL(bankPage().props.source.uri);
};
/**
 * Acts as the browser reporting that it moved to another address, which is how the screen learns
 * that the bank has finished.
 */
const bankGoesTo = (url: string) => fireEvent(bankPage(), 'navigationStateChange', { url });

/** What the member would read at the next start of the application. */
const isNotice = (key: string) => key.startsWith('unansweredOrder-');
const notices = async () => (await AsyncStorage.getAllKeys()).filter(isNotice);
/**
 * The notice is removed in the background, so it may still be in storage for a moment after the
 * screen shows what ends it.
 */
const noticesAreGone = () => waitFor(async () => expect(await notices()).toEqual([]));

describe('a saved card', () => {
  // The bill just as the payment holds it. Given to owing, it makes the service go on listing that
  // bill as unpaid with nothing changed.
  const { facturaSeleccionada } = invoice().datosAdicionales;

  test('pays once, however often the button is pressed, and comes first from then on', async () => {
    await open({ pagoInfo: vouchers('56') });
    // The stored id is the text 56, while the request that makes the card the first one must carry
    // the number 56, as checked below.
    await setValueFromAsyncStorage('idMetodoPago', '56');
    await shows('General');
    const button = await screen.findByRole('button', { name: 'Pagar' });
    // Nothing is awaited between the two presses, so the second one comes while the first payment
    // is still in its asynchronous steps.
    fireEvent.press(button);
    fireEvent.press(button);
    await shows('Pago exitoso');
    await shows('Vales asignados (General)');
    expect(openRoutes()).toEqual(['DetallesTransaccion']);
    // A screen reader doesn't stay at the screen's title, "Comprar vales".
    const { mock } = jest.mocked(AccessibilityInfo.sendAccessibilityEvent);
    await waitFor(() =>
      expect(mock.lastCall?.[0]).toHaveProperty('props.children', 'Pago exitoso'),
    );

    const charges = await requestsTo(CHARGES);
    expect(charges).toHaveLength(1);
    const { requestRecaudoConcepto, valoresAdicionales } = charges[0].payload;
    // The key has to be absent here, whereas an order in cash sends categoria with the value null.
    expect(requestRecaudoConcepto).not.toHaveProperty('categoria');
    expect(requestRecaudoConcepto.pagador.direccionIp).toBe('10.0.0.7');
    expect(valoresAdicionales).toEqual([
      { nombre: 'numCuotasTC', valor: 3 },
      { nombre: 'tipoDocumento', valor: 'CC' },
      { nombre: 'numeroDocumento', valor: '10100001' },
    ]);
    // Making the card the first one may still be under way when the result shows, so the request
    // is waited for.
    await waitFor(async () => expect(await requestsTo('pago/modifica')).toHaveLength(1));
    const [{ payload }] = await requestsTo('pago/modifica');
    expect(payload).toEqual({ requestMetodoPago: { idMetodoPago: 56, flagPrincipal: 1 } });
    const [event] = await eventsNamed('Compra de vales');
    expect(event).toMatchObject({ numRef: '7001', estadoTrans: '10', valor: '$84.000' });

    await press('Descargar comprobante');
    await waitFor(() => expect([...phone.files.keys()]).toEqual(['/documents/soporte_7001.pdf']));
    await press('Finalizar');
    expect(openRoutes()).toEqual(['InicioVales']);
    // The receipt that was downloaded opens after the member has finished and is back at the home
    // of the vouchers.
    await waitFor(() => screen.UNSAFE_getByType('Pdf' as never));
  });

  test('has its receipt among the documents of its day, whatever day the phone has', async () => {
    // Half an hour before midnight on the service's side: the receipt has to be looked for under
    // the service's day, even if the phone is in another one.
    await steer({ set: { now: '2026-03-05T23:30' } });
    await open({ pagoInfo: memberCards('55') });
    await press('Pagar');
    await press('Descargar comprobante');
    await waitFor(() => expect(phone.files.size).toBe(1));
  });

  // An answer with an empty collection is a clear no from the bank. The other rows leave open
  // whether money was taken, so they must not be shown as a refusal.
  const refusal = { data: [{ responseCabecera: {}, responseRecaudoConcepto: null }] };
  test.each([
    ['the bank refuses', { do: 'body', json: refusal }, 'Pago rechazado', 'Cerrar'],
    ['no answer comes', { do: 'drop' }, 'No pudimos confirmar tu pago', 'Aceptar'],
    [
      'the answer is an error',
      { do: 'status', status: 500 },
      'No pudimos confirmar tu pago',
      'Aceptar',
    ],
    ['a web page answers', { do: 'html' }, 'No pudimos confirmar tu pago', 'Aceptar'],
  ])('when %s, the member learns it and is led away', async (_, rule, title, button) => {
    await open({ pagoInfo: invoice('55') });
    await steer({ rule: { match: CHARGES, ...rule } });
    await pressAndGoOn('Pagar');
    await shows(title);
    await press(button);
    await arrives('InicioPago');
    // A single request shows that a failed charge is not repeated by itself, which could take the
    // money twice when just the answer was lost.
    expect(await requestsTo(CHARGES)).toHaveLength(1);
  });

  test.each([
    [invoice('55'), 'revisa tu historial de pagos o los movimientos de tu tarjeta.'],
    [vouchers('55'), 'revisa tus vales disponibles o los movimientos de tu tarjeta.'],
    [memberCards('55'), 'revisa los movimientos de tu tarjeta.'],
  ])('that may have paid is looked for where it would show (%#)', async (pagoInfo, advice) => {
    await open({ pagoInfo });
    // The service carries the charge out but its answer is lost. The advice must then name a place
    // where the payment would appear: the history for a bill, the available vouchers for vouchers,
    // and for the insurance cards just the movements of the credit card.
    await steer({ rule: { match: CHARGES, do: 'drop', carriedOut: true } });
    await pressAndGoOn('Pagar');
    await shows(new RegExp(advice));
  });

  test('pays once, also when its member is logged out meanwhile and comes back', async () => {
    await open({ pagoInfo: vouchers('55') });
    // Marks the session as live, so that the logout below has one to end.
    useAuthStore.setState({ userLoggin: true });
    // The silence meets one request. A second charge would get a normal answer, so the count of
    // one at the end shows that the application itself held it back.
    await steer({ rule: { match: CHARGES, do: 'silence', times: 1 } });
    await pressAndGoOn('Pagar');
    await waitFor(async () => expect(await requestsTo(CHARGES)).toHaveLength(1));
    await exitUserfromApp();
    await open({ pagoInfo: vouchers('55') });
    await press('Pagar');
    await shows('Transacción Pendiente');
    await shows('No pudimos confirmar tu pago');
    expect(await requestsTo(CHARGES)).toHaveLength(1);
  });

  // Each row interrupts the flow at another request: the charge, the enrolment for automatic
  // payment, or the reading of the result. In all of them the service has carried the request out.
  test.each([
    ['it is charged', CHARGES, 'hold'],
    ['it is charged, and he signs in again', CHARGES, 'hold', true],
    ['it is enrolled', 'domiciliacion/consulta', 'silence'],
    ['the result is read', 'transaction/state', 'silence'],
  ])(
    'that has paid is told, and pays once, also when the session ends while %s',
    async (_, match, fault, signsInAgain = false) => {
      // The choice to pay the next invoices automatically is needed for the enrolment row; without
      // it that request would not be sent and the wait for it would fail.
      await open({ pagoInfo: invoice('55'), checkSelectedPagoAnticipado: true });
      useAuthStore.setState({ userLoggin: true });
      await steer({ rule: { match, do: fault, carriedOut: true, times: 1 } });
      await pressAndGoOn('Pagar');
      await waitFor(async () => expect(await requestsTo(match)).toHaveLength(1));
      await exitUserfromApp();
      if (signsInAgain) await signIn('10100001');
      // The held answer is let go after the logout, so it reaches an application whose session has
      // already ended.
      await steer({ lift: match });
      resetStackAndNavigate('Microfront');
      await shows('No pudimos confirmar tu pago');
      await arrives('Microfront');
      // Showing the notice is not enough to remove it: it stays stored until the member presses
      // Aceptar, so closing the application at this point would not lose it.
      expect(await notices()).not.toEqual([]);
      await press('Aceptar');
      await noticesAreGone();

      // The service still lists the bill as owed, so the list can't be what stops the second
      // payment; what is known of the first one has to.
      await steer({ rule: { match: 'consulta/concepto', ...owing(facturaSeleccionada) } });
      await open({ pagoInfo: invoice('55') });
      await press('Pagar');
      await shows('Esta factura ya no está pendiente');
      expect(await requestsTo(CHARGES)).toHaveLength(1);
    },
  );

  test('does not say what becomes of the next invoices when nobody knows', async () => {
    await open({ pagoInfo: invoice('55'), checkSelectedPagoAnticipado: true });
    // The failed query leaves it unknown whether the bill is enrolled already. The payment still
    // counts as a success, but no enrolment is sent on a guess.
    await steer({ rule: { match: 'domiciliacion/consulta', do: 'status', status: 500 } });
    await press('Pagar');
    await shows('Pago exitoso');
    await shows(/No pudimos confirmar/);
    expect(await requestsTo('domiciliacion/inscribe')).toEqual([]);
  });

  // Code 0 means enrolled and 78 means not enrolled; the payment itself succeeds in both rows.
  test.each([
    ['0', 'quedó inscrito a tu pago automático.'],
    ['78', 'no quedó inscrito al pago automático.'],
  ])('pays the next invoices too, if the service says %s', async (messageCode, text) => {
    await open({
      pagoInfo: invoice('55'),
      checkSelectedPagoAnticipado: true,
      datosCorrespondecia: { mailContrato: 'casa@correo.test' },
    });
    const json = { responseCabecera: { messageCode } };
    await steer({ rule: { match: 'domiciliacion/inscribe', do: 'body', json } });
    await press('Pagar');
    await shows('Pago exitoso');
    await shows(new RegExp(text));
    const [{ payload }] = await requestsTo('domiciliacion/inscribe');
    expect(payload.requestInscribeDomiciliacion).toMatchObject({
      correoElectronico: 'casa@correo.test',
      idMetodoPago: '55',
      numCuotas: 3,
    });
    // The first letter tells the rows apart: the text for code 0 begins with q and expects one
    // event, the text for 78 begins with n and expects none.
    expect(await eventsNamed('activate_automatic_payment')).toHaveLength(text[0] === 'q' ? 1 : 0);
  });

  test('pays a bill once while the service still lists it, and anew if the bank refuses later', async () => {
    const payWith = async (method?: string) => {
      await open({ pagoInfo: invoice(method) });
      await press('Pagar');
    };
    await steer({ rule: { match: 'consulta/concepto', ...owing(facturaSeleccionada) } });
    await payWith('55');
    await shows('Pago exitoso');
    // As after a new start.
    GlobalData.clear();
    // Another card and then no saved method, which means a bank transfer: changing the way of
    // paying must not get past the earlier payment.
    for (const method of ['56', undefined]) {
      await payWith(method);
      await shows('Esta factura ya no está pendiente');
    }
    // One failed reading of the first payment's state leaves it unknown, which is neither paid nor
    // refused. The member is sent to his history and nothing is charged.
    await steer({ rule: { match: 'transaction/state', do: 'status', status: 500, times: 1 } });
    await payWith('56');
    await shows('No sabemos si esta factura ya está pagada');
    await press('Revisar');
    await arrives('InicioPago', 'HistorialPagos');
    expect(await requestsTo(CHARGES)).toHaveLength(1);

    // State 7 is a refusal. Once the service reports it for transaction 7001 the bill is free
    // again, and the count of charges goes from one to two.
    await steer({ set: { transaction: { 7001: '7' } } });
    await payWith('56');
    await shows('Pago exitoso');
    expect(await requestsTo(CHARGES)).toHaveLength(2);
  });

  test('waits for a member whom nobody could reach', async () => {
    await open({ pagoInfo: vouchers('55') }, '10100020');
    await press('Pagar');
    await press(/Cambiar datos/i);
    await arrives('Detail', 'ConfirmacionPago', 'EditarContacto');
    expect(await requestsTo(CHARGES)).toEqual([]);
    // Coming back from the contact data must find the payment as it was left; the amount shows
    // that the confirmation still holds it.
    openRoute('ConfirmacionPago', { back: 'ConfirmacionPago' });
    await shows('$84.000');
  });
});

describe('what somebody else has paid since it was chosen', () => {
  /** At a counter, or on another phone. */
  const payElsewhere = ({ requestBody }: PagoInfo) => {
    // The card is spread last and so replaces the method of the given payment. Without it, a
    // payment prepared as a transfer would just open another transfer and not pay the bill.
    const card = { tipoMetodoPago: '1', idMetodoPago: '56' };
    const request = { ...requestBody.requestRecaudoConcepto, ...card };
    return recaudoConcepto({ ...requestBody, requestRecaudoConcepto: request });
  };

  test.each([
    [invoice('55'), 'Esta factura ya no está pendiente', ['InicioPago']],
    [invoice(), 'Esta factura ya no está pendiente', ['InicioPago']],
    [reactivation(), 'Esta reactivación ya no está pendiente', ['InicioPago']],
    [advance('55'), 'Los meses que puedes anticipar cambiaron', ['InicioPago', 'PagoAnticipado']],
  ])('is not paid again (%#)', async (pagoInfo, title, routes) => {
    await open({ pagoInfo });
    // The confirmation is opened first, so it holds a bill that was right when chosen and is out
    // of date at the press.
    await payElsewhere(pagoInfo);
    await press('Pagar');
    await shows(title);
    await press(/Entendido|Revisar/);
    await arrives(...routes);
    // The one request counted is that of payElsewhere; the press itself adds none.
    expect(await requestsTo(CHARGES)).toHaveLength(1);
  });

  // The service's entries carry the period of the chosen bill, so the first row is read as the
  // same bill at another price and not as a different bill.
  const { fechaInicioPeriodo } = invoice().datosAdicionales.facturaSeleccionada;

  // The second row lists the chosen period without its amount beside a readable bill. An entry
  // that can't be read must stop the payment, not count as paid or unchanged.
  test.each([
    [
      'owes another amount by now',
      owing({ fechaInicioPeriodo, valorPeriodo: '270000' }),
      'El valor de tu factura cambió',
    ],
    [
      'may be the one that can not be read',
      owing({ fechaInicioPeriodo }, { fechaInicioPeriodo: '01/01/2020', valorPeriodo: '5000' }),
      'Algo salió mal',
    ],
    ['nobody can tell about', { do: 'status', status: 500 }, 'Algo salió mal'],
  ])('a bill that %s is not charged', async (_, rule, title) => {
    await open({ pagoInfo: invoice('55') });
    await steer({ rule: { match: 'consulta/concepto', ...rule } });
    await press('Pagar');
    await shows(title);
    await press(/Revisar|Cerrar/);
    // When nothing is known the member stays at the confirmation and can try again. When the price
    // is known to have changed he has to choose the bill anew, so he goes back to PagarFactura.
    const stays = title === 'Algo salió mal';
    await arrives(...(stays ? ['Detail', 'ConfirmacionPago'] : ['InicioPago', 'PagarFactura']));
    expect(await requestsTo(CHARGES)).toEqual([]);
  });

  test('a reactivation that costs another amount by now is not charged', async () => {
    await open({ pagoInfo: reactivation() });
    await steer({ rule: { match: 'consulta/concepto', ...owing({ saldoAFecha: '110000' }) } });
    await press('Pagar');
    await shows('El valor de tu reactivación cambió');
    await press('Revisar');
    await arrives('InicioPago');
    expect(await requestsTo(CHARGES)).toEqual([]);
  });
});

describe('what is being paid already', () => {
  // Makes the service report one payment for the concept in the given state: 98 is still under way
  // and blocks, 7 has ended and does not.
  const answer = (estado: string, codigoRespuesta: unknown = '1') =>
    steer({
      rule: {
        match: 'conceptorecaudo',
        do: 'body',
        json: { resultado: { codigoRespuesta }, transacciones: [{ estado }] },
      },
    });

  // The second column pins the exact query of each kind of payment. Vouchers ask under 200100-1
  // with FR-PIN, the insurance cards under 200100 with FR-DPC; a wrong path would look at other
  // payments and miss the one under way.
  test.each([
    [invoice('55'), '200100/conceptorecaudo/MP-PSE', 'InicioPago'],
    [vouchers('55'), '200100-1/conceptorecaudo/FR-PIN', 'InicioVales'],
    [memberCards('55'), '200100/conceptorecaudo/FR-DPC', 'indexMyInsurance'],
    [inclusion('55'), '4567/conceptorecaudo/FR-SOL', 'InicioPago'],
    [reactivation(), '200500/conceptorecaudo/FR-SOL', 'InicioPago'],
  ])('is not paid again (%#)', async (pagoInfo, path, home) => {
    await open({ pagoInfo });
    await answer('98');
    await press('Pagar');
    await shows('Transacción Pendiente');
    await press('Cerrar');
    expect(openRoutes()).toEqual([home]);
    expect(await requestsTo(path)).toHaveLength(1);
    expect(await requestsTo(CHARGES)).toEqual([]);
  });

  test('does not hold up what has ended', async () => {
    await open({ pagoInfo: invoice('55') });
    await answer('7');
    await press('Pagar');
    await shows('Pago exitoso');
  });

  // A failed query must not be read as an empty list, or a payment already under way could be made
  // a second time.
  test.each([
    ['an error', { do: 'status', status: 500 }],
    ['a maintenance page', { do: 'html' }],
  ])('must be known: %s is no answer, and nothing is paid', async (_, rule) => {
    await open({ pagoInfo: invoice('55') });
    await steer({ rule: { match: 'conceptorecaudo', ...rule } });
    await press('Pagar');
    await shows('Algo salió mal');
    await press('Cerrar');
    expect(openRoutes()).toEqual(['Detail', 'ConfirmacionPago']);
    expect(await requestsTo(CHARGES)).toEqual([]);
  });
});

describe('a bank transfer', () => {
  // Goes as far as the bank's page and returns its address. The default invoice names no saved
  // method, which makes it a transfer.
  const begin = async (pagoInfo: PagoInfo = invoice()) => {
    await open({ pagoInfo });
    await press('Pagar');
    await arrives('pagoPse');
    return bankAddress();
  };

  test('ends when the bank hands the member back', async () => {
    const address = await begin();
    const id = address.searchParams.get('t');
    const back = `${address.origin}/usuarios/web/guest/confirmacion`;
    // This address is still the bank's and carries the way back just as a parameter, so finding
    // the confirmation's address somewhere in the text must not end the transfer.
    bankGoesTo(`${address.origin}/pages/pse?t=${id}&url=${back}`);
    expect(openRoutes()).toEqual(['pagoPse']);
    // The state is set before the return, because coming back makes the application read it.
    await steer({ set: { transaction: { [String(id)]: '10' } } });
    bankGoesTo(`${address.origin}/pages/recaudo?id_pago=${id}&x=1`);
    // The same return is reported twice, and still one result screen may open.
    bankGoesTo(`${address.origin}/pages/recaudo?id_pago=${id}&x=1`);
    await shows('Pago exitoso');
    await shows('factura');
    expect(openRoutes()).toEqual(['DetallesTransaccion']);
    expect(await getValueFromAsyncStorage('KeyPSE')).toBeNull();
  });

  test('begins on a phone that is full, too', async () => {
    await open({ pagoInfo: invoice() });
    // The phone fills up after the screens are open and just before the press, so the transfer
    // can't be stored. That must not keep the member from paying.
    phone.isFull = true;
    await press('Pagar');
    await arrives('pagoPse');
    expect((await bankAddress()).searchParams.get('t')).toBeTruthy();
  });

  /** The member goes home from the bank's page, and nobody has told the application more. */
  async function leave() {
    const address = await begin();
    await press('Volver');
    await arrives('Microfront');
    return { address, id: String(address.searchParams.get('t')) };
  }

  /** The member began his transfer so many hours ago. */
  async function passHours(hours: number) {
    // Moves the stored start into the past and leaves the clock alone. The other stored fields are
    // kept, since the transfer is recognised by them.
    const kept = await getValueFromAsyncStorage<object>('KeyPSE');
    const begunAt = dayjs().subtract(hours, 'hour').toISOString();
    await setValueFromAsyncStorage('KeyPSE', { ...kept, begunAt });
  }

  test('that was left is taken up again within a day, but for no other payment', async () => {
    const { address } = await leave();
    // At 23 hours the same page is opened again; the cases below use 24 hours, where it no longer
    // is.
    await passHours(23);
    expect((await begin()).href).toBe(address.href);
    // While nobody can tell its state, the transfer may have been paid.
    await steer({ rule: { match: 'transaction/state', do: 'status', status: 500, times: 2 } });
    expect((await begin()).href).toBe(address.href);
    expect((await begin(vouchers())).href).not.toBe(address.href);
    // Four visits make two charges: one transfer for the bill, taken up twice, and one for the
    // vouchers.
    expect(await requestsTo(CHARGES)).toHaveLength(2);
  });

  test.each([
    ['by bank', invoice()],
    ['by card', invoice('56')],
  ])('that was paid there is not paid again %s', async (_, again) => {
    const { id } = await leave();
    await steer({ set: { transaction: { [id]: '10' } } });
    await open({ pagoInfo: again });
    await setValueFromAsyncStorage('idMetodoPago', '56');
    await press('Pagar');
    await shows('Pago exitoso');
    await shows(id);
    expect(await requestsTo(CHARGES)).toHaveLength(1);
    // The money came through the transfer, so card 56 paid nothing and must not be made the first
    // one, even when it was chosen this time.
    expect(await requestsTo('pago/modifica')).toEqual([]);
    // The member has read that it is paid: from now on he may want to pay the same once more.
    expect(await getValueFromAsyncStorage('KeyPSE')).toBeNull();
  });

  test('that has paid one month does not pay the next one at the same price', async () => {
    const { id } = await leave();
    await steer({ set: { transaction: { [id]: '10' } } });
    // The next month's bill. Price and contract don't tell it from the paid one, so the period has
    // to, or a paid month would settle an unpaid one.
    const next = invoice(undefined, 1);
    const { facturaSeleccionada } = next.datosAdicionales;
    await steer({ rule: { match: 'consulta/concepto', ...owing(facturaSeleccionada) } });
    expect((await begin(next)).searchParams.get('t')).not.toBe(id);
  });

  test('that was paid there is known also after another one was begun', async () => {
    const { id } = await leave();
    await begin(vouchers());
    await steer({ set: { transaction: { [id]: '10' } } });
    await open({ pagoInfo: invoice() });
    await press('Pagar');
    await shows('Pago exitoso');
    await shows(id);
    // One charge for the bill's transfer and one for the vouchers; the third press finds the first
    // transfer paid, although a later one has been stored since.
    expect(await requestsTo(CHARGES)).toHaveLength(2);
    // The transfer for the vouchers is still open.
    expect(await getValueFromAsyncStorage('KeyPSE')).not.toBeNull();
  });

  test('under way is no reason to pay by card as well, or beside another payment', async () => {
    await leave();
    await open({ pagoInfo: invoice('55') });
    await press('Pagar');
    await shows(UNFINISHED);
    // Two payments are under way and the member's own transfer accounts for one of them. The other
    // is enough to refuse resuming, which a lone transfer would allow. Code and states come as
    // numbers here and as text elsewhere, and both must be understood.
    const json = {
      resultado: { codigoRespuesta: 1 },
      transacciones: [{ estado: 1 }, { estado: 1 }],
    };
    await steer({ rule: { match: 'conceptorecaudo', do: 'body', json } });
    await open({ pagoInfo: invoice() });
    await press('Pagar');
    await shows('Transacción Pendiente');
    expect(await requestsTo(CHARGES)).toHaveLength(1);
  });

  test('still under way after a day has no page any more', async () => {
    await leave();
    // With exactly 24 hours gone the bank's page is no longer offered, but the transfer still
    // blocks a new charge while the service calls it unfinished.
    await passHours(24);
    await open({ pagoInfo: invoice() });
    await press('Pagar');
    await shows('Transacción Pendiente');
    expect(await requestsTo(CHARGES)).toHaveLength(1);
  });

  test('that may be paid is not paid by card until a day has passed', async () => {
    await leave();
    await steer({ rule: { match: 'transaction/state', do: 'status', status: 500, times: 1 } });
    await open({ pagoInfo: invoice('55') });
    await press('Pagar');
    await shows(UNFINISHED);
    expect(await requestsTo(CHARGES)).toHaveLength(1);
    await press('Entendido');

    // Two things change before the next press: the day has passed and the service now reports 7001
    // as refused. The card can then be charged.
    await passHours(24);
    await steer({ set: { transaction: { 7001: '7' } } });
    await press('Pagar');
    await shows('Pago exitoso');
  });

  test('of an earlier purchase is told as that, and the next press buys anew', async () => {
    await begin(vouchers());
    const id = String((await bankAddress()).searchParams.get('t'));
    await press('Volver');
    await arrives('Microfront');
    await steer({ set: { transaction: { [id]: '10' } } });
    await open({ pagoInfo: vouchers('55') });
    await press('Pagar');
    // The message must name the day of the earlier purchase and its reference. The brackets in the
    // format keep de as plain text, giving a date such as 5 de marzo.
    await shows(new RegExp(`del ${dayjs().locale('es').format('D [de] MMMM')}.*referencia ${id}`));
    expect(await requestsTo(CHARGES)).toHaveLength(1);
    await press('Entendido');
    // Buying the same vouchers again can be intended, unlike paying a bill twice. Once the earlier
    // purchase has been told, this press makes a new charge, with reference 7002.
    await press('Pagar');
    await shows('Pago exitoso');
    await shows('7002');
    expect(await requestsTo(CHARGES)).toHaveLength(2);
  });

  test('goes on in the name in which it was begun, and says so', async () => {
    const { address } = await leave();
    const pagoInfo = invoice();
    const { requestRecaudoConcepto } = pagoInfo.requestBody;
    // The payer is changed after the transfer was begun. The bank already has the first name, so
    // the same page is opened and the member is told whose name it runs under.
    const pagador = { ...(requestRecaudoConcepto.pagador as Pagador), nombres: 'Ana' };
    requestRecaudoConcepto.pagador = pagador;
    expect((await begin(pagoInfo)).href).toBe(address.href);
    await shows(/sigue a nombre de Elena Sofía Morales Peña/);
  });

  test('that the service refuses leads back to what was entered', async () => {
    await open({ pagoInfo: invoice() });
    const json = { data: [{ responseCabecera: { messageCode: '1' }, valoresAdicionales: [] }] };
    await steer({ rule: { match: CHARGES, do: 'body', json } });
    // Stored before the press, so that the form behind the confirmation can be checked for still
    // holding what was entered after the refusal.
    await setValueFromAsyncStorage('DatosPagadorPse', { nombres: 'Ana', apellidos: 'Ruiz' });
    await press('Pagar');
    await shows('Algo salió mal');
    await press('Cerrar');
    await arrives('DatosPagador', 'ConfirmacionPago');
    await press('Volver');
    expect((await screen.findByLabelText('Nombres')).props.value).toBe('Ana');
  });

  test('is known, whatever the address on the way back says and whether its page opens', async () => {
    const { origin, searchParams } = await begin();
    const url = `${origin}/pages/recaudo?id_pago=%27..%2F&x=1`;
    // The page that fails to load is the one on the way back, so the failure counts as a return.
    // The id in that address is not the transfer's, and the result must show the id kept from the
    // start.
    fireEvent(bankPage(), 'error', { nativeEvent: { url, description: '' } });
    await shows(String(searchParams.get('t')));
    expect(screen.queryByText('No pudimos abrir la página de tu banco')).toBeNull();
  });

  const pageFails = () =>
    fireEvent(bankPage(), 'error', { nativeEvent: { url: '', description: '' } });

  // Fails as a fetch does without a connection, and marks the phone offline at that same moment.
  // The loss is thus noticed after the page has failed, not before.
  const cutLine = () => {
    setOnline(false);
    throw new TypeError('The line is cut');
  };

  test.each([
    ['before', () => setOnline(false)],
    ['after', () => jest.spyOn(global, 'fetch').mockImplementation(async () => cutLine())],
  ])('whose page fails opens again with the line, if that goes %s', async (_, loseLine) => {
    const { href } = await begin();
    // Kept to prove that a new page was mounted: the address stays the same, so it can't show
    // that.
    const dead = bankPage();
    loseLine();
    pageFails();
    await shows('Sin conexión a internet');
    // The failing fetch has to be removed before the phone is online again, or the next request
    // would cut the line once more.
    jest.restoreAllMocks();
    setOnline(true);
    await waitFor(() => expect(bankPage() === dead).toBe(false));
    expect((await bankAddress()).href).toBe(href);
    expect(screen.queryByText('No pudimos abrir la página de tu banco')).toBeNull();
    expect(await requestsTo(CHARGES)).toHaveLength(1);
  });

  test('is told when the session ends at the bank, and the next one goes on with it', async () => {
    const { href } = await begin(vouchers());
    useAuthStore.setState({ userLoggin: true });
    await exitUserfromApp();
    resetStackAndNavigate('Microfront');
    await shows('No pudimos confirmar tu pago');
    expect((await begin(vouchers())).href).toBe(href);
    expect(await requestsTo(CHARGES)).toHaveLength(1);
  });

  test('whose page does not open is kept for the next press', async () => {
    const { href } = await begin();
    pageFails();
    await shows('No pudimos abrir la página de tu banco');
    await press('Cerrar');
    await arrives('DatosPagador', 'ConfirmacionPago');
    // A page that doesn't open says nothing about the transfer, so it is kept: this press opens
    // the same address and makes no second charge.
    await press('Pagar');
    expect((await bankAddress()).href).toBe(href);
    expect(await requestsTo(CHARGES)).toHaveLength(1);
  });

  // Both states are final, so the result replaces the error about the page. The member must not be
  // told of a failure when the bank has already decided.
  test.each([
    ['10', 'Pago exitoso'],
    ['7', 'Pago rechazado'],
  ])('whose last page does not open shows what became of it: %s', async (state, title) => {
    const id = String((await begin()).searchParams.get('t'));
    await steer({ set: { transaction: { [id]: state } } });
    pageFails();
    await shows(title);
    expect(openRoutes()).toEqual(['DetallesTransaccion']);
  });
});

test('vouchers can be paid in cash, with the numbers to say at the counter', async () => {
  await open({ pagoInfo: vouchers('corresponsal') });
  await press('Continuar');
  await shows('88200100');
  const [{ payload }] = await requestsTo('concepto/preventa');
  expect(payload.requestCabecera.canalIngreso).toBe('9');
  expect(payload.requestPreventaConcepto).toMatchObject({
    cantidad: 2,
    origenPago: '5',
    telefono: '3000100001',
    categoria: null,
  });
  // Paying in cash does not ask first for payments under way, as cards and transfers do.
  expect(await requestsTo('conceptorecaudo')).toEqual([]);
  await press('Finalizar');
  // The home of the vouchers is put on top of the confirmation here, while finishing a card
  // payment leaves the home alone on the stack.
  expect(openRoutes()).toEqual(['Detail', 'ConfirmacionPago', 'InicioVales']);
});

test('vouchers whose order in cash gets no answer are not ordered again at once', async () => {
  await open({ pagoInfo: vouchers('corresponsal') });
  // The order is made although its answer is lost. The member is told that the reference will
  // reach his phone and is led away from the button that would order again.
  await steer({ rule: { match: 'concepto/preventa', do: 'drop', carriedOut: true } });
  await pressAndGoOn('Continuar');
  await shows(/recibirás en tu celular la referencia/);
  await press('Aceptar');
  await arrives('InicioVales');
});

// Without parameters a screen has nothing to pay or show and must lead away instead of failing.
// The cash screen falls back to the vouchers, the other screens to InicioPago.
test.each(Object.entries(SCREENS))('%s without a payment leads to a home', async (name, Screen) => {
  await signIn('10100001');
  openScreens({ [name]: Screen }, { others: HOMES });
  await arrives(name === 'DetallesCorresponsal' ? 'InicioVales' : 'InicioPago');
});

describe('the result', () => {
  async function openResult(ticketID: string, pagoInfo = invoice('55')) {
    await signIn('10100001');
    const params = { ticketID, pagoInfo, previous: '', titleScreenOrigin: 'factura' };
    openScreens({ DetallesTransaccion }, { others: HOMES, params });
  }

  const answer = (informacionPago: object) => ({
    do: 'body',
    json: { data: [{ informacionPago }] },
  });

  test.each([
    ['that can not be read', { do: 'status', status: 500 }],
    ['without a state', answer({ recaudo: '7001' })],
    ['in a state that nobody knows', answer({ estadoTransaccion: '55' })],
  ])('%s is asked for again', async (_, rule) => {
    await open({ pagoInfo: invoice('55') });
    // The fault is limited to one request, so Reintentar gets the normal answer. A missing or
    // unknown state must not be taken for a refusal, since the charge has already been made.
    await steer({ rule: { match: 'transaction/state', ...rule, times: 1 } });
    await press('Pagar');
    await shows(/^No pudimos consultar el resultado de tu pago/);
    await press('Reintentar');
    await shows('Pago exitoso');
  });

  test('shows without its details, and says no amount that nobody has told', async () => {
    await open({ pagoInfo: invoice('55') });
    // The state comes as a number and without an amount. It still has to count as paid, and the
    // missing amount is left out rather than shown as zero.
    await steer({ rule: { match: 'transaction/state', ...answer({ estadoTransaccion: 10 }) } });
    await press('Pagar');
    await shows('Pago exitoso');
    expect(screen.queryByText('$0')).toBeNull();
  });

  test('of no transaction leads to the home of the flow', async () => {
    await openResult('');
    await press('Cerrar');
    expect(openRoutes()).toEqual(['InicioPago']);
  });
});

describe('the notice for a member who closes the application before he sees the result', () => {
  const pagoInfo = vouchers('55');
  const openResult = () => {
    const params = { ticketID: '7001', pagoInfo, previous: '' };
    openScreens({ DetallesTransaccion }, { others: HOMES, params });
  };
  // Makes the charge without the confirmation screen, so the result screen can be opened alone,
  // and more than once, for the same transaction.
  const paid = async () => {
    await signIn('10100001');
    await recaudoConcepto(pagoInfo.requestBody);
  };

  test('is there without a gap from the charge until the result shows', async () => {
    const left: number[] = [];
    const removeItem = jest.mocked(AsyncStorage.removeItem);
    // The storage's own behaviour is kept and called first, so each count below is taken after the
    // key has really gone.
    const remove = removeItem.getMockImplementation();
    removeItem.mockImplementation(async (key) => {
      await remove?.(key);
      if (isNotice(key)) left.push((await notices()).length);
    });
    await open({ pagoInfo });
    await press('Pagar');
    await shows('Pago exitoso');
    await noticesAreGone();
    // Each entry is the number of notices left after one was removed, and zero may come no earlier
    // than at the end. Removals that leave 1 and then 0 pass; 0 and then 0 fail, because for a
    // time no notice was there.
    expect(left.indexOf(0)).toBe(left.length - 1);
  });

  test.each([
    ['knows it', (answer: () => Promise<void>) => answer().then(() => shows('Pago exitoso'))],
    ['has left', () => press('Volver').then(() => arrives('InicioVales'))],
  ])('goes once he %s, also when it was still being written', async (_, end) => {
    await paid();
    // Holds back the state of the transaction; calling the returned function lets the answer
    // through, so each row decides when, or whether, the result arrives.
    const answer = await holdBack('transaction/state');
    let goOn = () => {};
    const mayWrite = new Promise<void>((resolve) => {
      goOn = resolve;
    });
    const setItem = jest.mocked(AsyncStorage.setItem);
    const write = setItem.getMockImplementation();
    setItem.mockImplementation(async (key, value) => {
      // Writing the notice waits here until goOn is called, while other keys are written at once.
      if (isNotice(key)) await mayWrite;
      await write?.(key, value);
    });
    openResult();
    await end(answer);
    // The write is let through after the member has seen the result or left, so a removal that
    // came before it would leave the notice behind.
    goOn();
    // An empty storage would prove nothing while a write is still waiting, so the writes have to
    // settle before the check.
    await Promise.allSettled(setItem.mock.results.map(({ value }) => value));
    await noticesAreGone();
  });

  test('outlives the screens: Android ends them when he closes the application', async () => {
    await paid();
    const answer = await holdBack('transaction/state');
    openResult();
    await waitFor(async () => expect(await notices()).toHaveLength(1));
    // The screens go without the member pressing anything, unlike Volver above. The answer that
    // arrives afterwards has been seen by nobody and must not remove the notice.
    screen.unmount();
    await answer();
    expect(await notices()).toHaveLength(1);
    // Where the application lives on, its screens are drawn anew.
    openResult();
    await shows('Pago exitoso');
    await noticesAreGone();
  });

  describe('stays when the result comes on a locked phone', () => {
    const { currentState } = AppState;
    const getItem = jest.mocked(AsyncStorage.getItem);
    const read = getItem.getMockImplementation();
    // Changes the state and then tells each change listener registered so far, since code may read
    // the state directly or wait for the event.
    const turn = (state: AppStateStatus) => {
      Object.assign(AppState, { currentState: state });
      const { calls } = jest.mocked(AppState.addEventListener).mock;
      for (const [event, listener] of calls) if (event === 'change') listener(state);
    };
    /** Longer than a result has to show until it counts as seen. */
    const aMoment = () => new Promise((resolve) => setTimeout(resolve, 2000));

    beforeAll(() => {
      getItem.mockImplementation(async (key) => {
        // On a phone the logout needs a moment before it ends the session.
        if (key === 'isDeletingAccount') await new Promise((resolve) => setTimeout(resolve, 500));
        return read?.(key) ?? null;
      });
    });
    afterAll(() => void getItem.mockImplementation(read));

    beforeEach(async () => {
      await paid();
      useAuthStore.setState({ userLoggin: true });
      const answer = await holdBack('transaction/state');
      // The spy has to be in place before the result screen opens and watchAbsence starts, because
      // turn finds their listeners among its recorded calls.
      jest.spyOn(AppState, 'addEventListener');
      openResult();
      watchAbsence();
      await waitFor(async () => expect(await notices()).toHaveLength(1));
      // The phone is locked before the answer is let through, so the result is drawn where the
      // member can't see it.
      turn('background');
      await answer();
      await shows('Pago exitoso');
      await aMoment();
      // After two seconds the notice is still stored: time spent on the screen doesn't count while
      // the application is in the background.
      expect(await notices()).toHaveLength(1);
    });
    // The state is shared by the whole run, so it is put back for the tests that follow.
    afterEach(() => Object.assign(AppState, { currentState }));

    test('and goes when he unlocks it in time', async () => {
      turn('active');
      await noticesAreGone();
      expect(screen.queryByText('No pudimos confirmar tu pago')).toBeNull();
    });

    // The number is how many milliseconds the absence exceeds the limit. With 1 it is just over,
    // and the session has expired; with -5000 five seconds remain, so the warning appears instead.
    test.each([
      ['his session is over by then', 1, 'Sesión expirada', 'Aceptar'],
      ['a warning covers it until he logs out', -5000, '¿Sigues ahí?', 'Cerrar sesión'],
    ])('and is told when %s', async (_, beyondLimit, title, button) => {
      // Set after the phone was locked, so that it replaces the time noted then, and before the
      // return, when the length of the absence is judged.
      GlobalData.setItem('timeWhenBackground', Date.now() - inactivityLimit() - beyondLimit);
      turn('active');
      await shows(title);
      // The dialog lies over the result for longer than a result needs to count as seen. What is
      // covered must not count, or the notice would be gone before the logout.
      await aMoment();
      await press(button);
      // The logout is slowed by half a second in this group, so the end of the session has to be
      // awaited before going on to the next screen.
      await waitFor(() => expect(useAuthStore.getState().userLoggin).toBe(false));
      resetStackAndNavigate('Microfront');
      await shows('No pudimos confirmar tu pago');
      await press('Aceptar');
      await noticesAreGone();
    });
  });
});
