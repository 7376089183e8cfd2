/*
 * Drives the invoice list and the payment detail as a member would, against a simulated server and
 * phone, up to the route that takes over the payment. Each test signs a member in, opens the
 * screens and presses buttons by their visible names; the checks then read the open routes, the
 * parameters handed over, the requests sent and the values stored. Server answers can be replaced
 * or held back, which lets a test decide whether the enrolment answer comes before or after a
 * press. A rule must be set before the request it is meant for.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { leaveSession } from '@/core/current-session';
import { getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import { ObserverContracts } from '@/session/observer-contracts';
import type { PersonaRecord } from '@/session/records';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { LayoutActions } from '@/shell/layout-actions';
import { isWorking } from '@/shell/loader';
import { goBackAndReload, navigationRef, openRoute } from '@/shell/navigation';
import { type CheckoutRouteParams, startParams } from '@/shell/payments/payment-context';
import { phone, setOnline } from '../../../../test/device';
import { useQuickTime } from '../../../../test/quick-time';
import {
  eventsNamed,
  holdBack,
  requestsTo,
  signIn,
  steer,
  useSandbox,
} from '../../../../test/sandbox';
import {
  openRoutes,
  openScreens,
  pressOnTop as press,
  pressAndGoOn,
  shows,
} from '../../../../test/screen';
import { DetallePago } from './detalle-pago';
import { PagarFactura } from './pagar-factura';

useSandbox();
useQuickTime();

/**
 * An empty screen beneath the tested ones, so that being led back to the payments shows up as the
 * only open route.
 */
const InicioPago = () => null;
/**
 * These routes are only reached here, not tested: their names and parameters are what matters.
 */
const OTHERS = ['AgregarMetodoPago', 'ConfirmacionPago', 'DatosPagador', 'EditarContacto'];

const mark = (name: string | RegExp) => pressAndGoOn(name, 'radio');

async function open(member = '10100001', select?: [numContrato: string, famUsr: string]) {
  await signIn(member);
  // The contract is selected before the screens open, because the list reads the selected contract
  // while it loads.
  if (select) await ObserverContracts.notifyWithIdContract(...select);
  openScreens({ InicioPago, PagarFactura }, { next: { DetallePago }, others: OTHERS });
}

async function choose(method: RegExp) {
  await press(/^Selecciona tu método de pago/);
  await mark(method);
  await press('Aceptar');
}

/** What the checkout is handed. */
async function handedTo(route: string) {
  // Navigation follows several awaited steps, so the route is waited for before its parameters are
  // read.
  await waitFor(() => expect(navigationRef.currentRoute()?.name).toBe(route));
  return navigationRef.currentRoute()?.params as CheckoutRouteParams;
}

test('the month that the member chooses is paid, with his card and for his family', async () => {
  await open();
  await shows('$280.000');
  // The first radio is the month preselected at $280.000; the second is the older one at $265.000,
  // and its amount must reach the request.
  const [, older] = await screen.findAllByRole('radio');
  fireEvent.press(older);
  await press('Continuar');
  await shows('$265.000');
  // One press raises the instalments from one to two, which the request carries below as
  // numCuotasTC 2.
  await press('Aumentar las cuotas');
  await press('Continuar');

  const { pagoInfo, checkSelectedPagoAnticipado } = await handedTo('ConfirmacionPago');
  // The offer was left unanswered, so lastCheck returned {} and nothing about automatic payment is
  // handed on.
  expect(checkSelectedPagoAnticipado).toBeUndefined();
  expect(pagoInfo.datosAdicionales).toMatchObject({
    title: 'Pagar factura',
    conceptoDetalle: 'MP-PSE',
    facturaSeleccionada: { valorPeriodo: '265000' },
  });
  expect(pagoInfo.navigationActions).toEqual({
    onBack: 'DetallePago',
    onClose: 'InicioPago',
    fromPSE: false,
  });
  expect(pagoInfo.requestBody).toEqual({
    requestCabecera: {
      canalIngreso: '5',
      codPlan: '20',
      codProducto: '10',
      idConcepto: 1,
      numContrato: '200100',
      numFamilia: '1',
    },
    requestRecaudoConcepto: {
      idMetodoPago: '55',
      tipoMetodoPago: '1',
      ivaTotal: '265000',
      ivaValor: '12619',
      cantidad: 1,
      numUsuario: '1',
      origenPago: '2',
      ciudad: '11001',
      pagador: expect.objectContaining({ numDoc: '10100001', direccionIp: '10.0.0.7' }),
    },
    valoresAdicionales: [{ nombre: 'numCuotasTC', valor: 2 }],
  });
  // The request carries the card's id as the text '55', while the stored value reads back as the
  // number 55.
  expect(await getValueFromAsyncStorage('idMetodoPago')).toBe(55);
  const events = await eventsNamed('continue_payment');
  expect(events).toMatchObject([{ bill_number: 'FE200100' }]);
});

test('on a phone that is full a card pays all the same, and no earlier one comes first', async () => {
  await open();
  await press('Continuar');
  await shows('Total a pagar');
  // An older choice, 56, is stored while there is still room. If the failed write left it in
  // place, the wrong card would be preferred next time, so null is expected in the end.
  await setValueFromAsyncStorage('idMetodoPago', '56');
  phone.isFull = true;
  await press('Continuar');
  const { requestBody } = (await handedTo('ConfirmacionPago')).pagoInfo;
  expect(requestBody.requestRecaudoConcepto.idMetodoPago).toBe('55');
  expect(await getValueFromAsyncStorage('idMetodoPago')).toBeNull();
});

test('an invoice with cents reads the same everywhere, beside one that can not be shown', async () => {
  const month = { fechaInicioPeriodo: '01/06/2025', fechaFinPeriodo: '30/06/2025', ivaValor: '0' };
  // The second month has no valorPeriodo, which makes it the invoice that can't be shown; the
  // first must stay payable beside it.
  const json = {
    responseCabecera: { messageCode: '0' },
    responseConsultaCartera: { estadoCuenta: [{ ...month, valorPeriodo: '280000.60' }, month] },
  };
  await steer({ rule: { match: 'consulta/concepto', do: 'body', json } });
  await open();
  // 280000.60 is rounded to 280.001 for reading, here and on the detail, but the request below
  // keeps the exact '280000.60'.
  await shows('$280.001');
  await shows(/^No pudimos mostrar una de tus facturas/);
  await press('Continuar');
  await shows('Total a pagar');
  await shows('$280.001');
  await press('Continuar');
  const { requestBody } = (await handedTo('ConfirmacionPago')).pagoInfo;
  expect(requestBody.requestRecaudoConcepto.ivaTotal).toBe('280000.60');
});

describe('a page', () => {
  const facturaSeleccionada = {
    fechaInicioPeriodo: '01/06/2025',
    fechaFinPeriodo: '30/06/2025',
    valorPeriodo: '265000',
    ivaValor: '12619',
  };
  const { pagoInfo } = startParams('bill', {
    facturaSeleccionada,
    mostrarCheckPagoAutomatico: true,
  });

  async function openDetail(params: object) {
    await signIn('10100001');
    // The detail opens without the list beneath it, so it has to ask about the enrolment by
    // itself.
    openScreens({ InicioPago, DetallePago }, { others: OTHERS, params });
  }

  test('can open the payment of an invoice', async () => {
    await openDetail({ pagoInfo });
    await shows('$265.000');
    await press('Continuar');
    const { requestBody } = (await handedTo('ConfirmacionPago')).pagoInfo;
    expect(requestBody).toMatchObject({
      requestCabecera: { numContrato: '200100', numFamilia: '1', idConcepto: 1 },
      requestRecaudoConcepto: { ivaTotal: '265000', ivaValor: '12619', idMetodoPago: '55' },
    });
  });

  test('can not have nothing paid', async () => {
    const { pagoInfo: nothing } = startParams('bill', {
      facturaSeleccionada: { ...facturaSeleccionada, valorPeriodo: '0' },
      mostrarCheckPagoAutomatico: true,
    });
    await openDetail({ pagoInfo: nothing });
    await shows('Total a pagar');
    await press('Continuar');
    await shows('Algo salió mal');
    // An amount of zero ends in an error before any checkout, and the member stays on the detail.
    expect(openRoutes()).toEqual(['InicioPago', 'DetallePago']);
  });

  test('can lead back to it with the card chosen that shall pay the next ones, too', async () => {
    const paymentMethodSelected = {
      id: '56',
      typeCard: 'MASTER CARD',
      numCard: '1111',
      isSelected: false,
      codFranquicia: '2',
    };
    // Nothing is pressed after this: the returned card 56 resumes the payment by itself. The yes
    // is implied by pantallaProcedencia, so checkSelectedPagoAnticipado is true without a mark on
    // the offer.
    await openDetail({ pagoInfo, pantallaProcedencia: 'DetallePago', paymentMethodSelected });
    expect(await handedTo('ConfirmacionPago')).toMatchObject({
      checkSelectedPagoAnticipado: true,
      pagoInfo: { requestBody: { requestRecaudoConcepto: { idMetodoPago: '56' } } },
    });
  });
});

test('a bank transfer names no card, also after one was chosen', async () => {
  await open();
  await press('Continuar');
  // Two cards end in the same digits.
  await choose(/MASTER CARD/);
  await press('Continuar');
  const byCard = await handedTo('ConfirmacionPago');
  expect(byCard.pagoInfo.requestBody.requestRecaudoConcepto.idMetodoPago).toBe('56');
  // Going back keeps the same detail open, so the second payment starts from a screen that has
  // already paid by card.
  navigationRef.goBack();

  await choose(/PSE/);
  await press('Continuar');
  const { requestBody, navigationActions } = (await handedTo('DatosPagador')).pagoInfo;
  expect(navigationActions.fromPSE).toBe(true);
  expect(requestBody.requestRecaudoConcepto.tipoMetodoPago).toBe('4');
  // The card's id and instalments are put into a copy of the request, so none of the first attempt
  // may turn up in the transfer.
  expect(requestBody.requestRecaudoConcepto).not.toHaveProperty('idMetodoPago');
  expect(requestBody.valoresAdicionales).toBeUndefined();
  // Paying by transfer also removes the card stored a moment ago; 56 would otherwise remain the
  // preferred one.
  expect(await getValueFromAsyncStorage('idMetodoPago')).toBeNull();
});

describe('the next invoices too', () => {
  const SI = 'Sí, deseo programar el pago';

  test('can be paid by the card, also by one that was added after the answer', async () => {
    await open();
    await press('Continuar');
    await mark(SI);
    await press(/Añadir método/i);
    await handedTo('AgregarMetodoPago');
    // The member comes back from adding a card and the screen reloads, yet his yes must still be
    // marked, since it is kept with the route and not in the component alone.
    goBackAndReload();
    expect(await screen.findByRole('radio', { name: SI })).toBeChecked();
    await press('Continuar');
    expect(await handedTo('ConfirmacionPago')).toMatchObject({
      checkSelectedPagoAnticipado: true,
      datosCorrespondecia: { mailContrato: 'elena.morales@correo.test' },
    });
  });

  test('wait for his mail and mobile, and the invoice is still there afterwards', async () => {
    await open();
    const persona = (await getValueFromAsyncStorage<PersonaRecord>('persona')) as PersonaRecord;
    // '0' stands for a mobile that was never given; it has to be refused just as an empty one is.
    persona.personaNatural.datosBasicos.celular = '0';
    await setValueFromAsyncStorage('persona', persona);
    await press('Continuar');
    await mark(SI);
    await press('Continuar');
    await press('Ir Mis Datos');
    await waitFor(() => expect(openRoutes()).toContain('EditarContacto'));
    const params = navigationRef.currentRoute()?.params as { back: string };
    // The refusal handed over both the way back and the invoice, so these same parameters are
    // enough to open the detail again.
    openRoute(params.back, params);
    await shows('$280.000');
  });

  test('are not offered where a card pays them already', async () => {
    await open('10100001', ['200300', '1']);
    await shows('Este contrato ya tiene pago automático. ¿Quieres seguir?');
    // The notice lies over bills that are already loaded: the list doesn't wait for the enrolment
    // answer.
    expect(screen.getByText('$795.000')).toBeOnTheScreen();
    expect(screen.queryByRole('radio')).toBeNull();
    await press('Continuar');
    // The notice and the list both have a button with this name, so the next press must wait until
    // the notice is gone.
    await waitFor(() => expect(screen.queryByText('Aviso')).toBeNull());
    await press('Continuar');
    // With a card chosen, the missing offer can only come from the enrolment and not from the way
    // of paying.
    await choose(/AMERICAN EXPRESS/);
    expect(screen.queryByRole('radio', { name: SI })).toBeNull();
  });

  // The wording differs from the fallback in enrolledNotice, so finding it shows that the
  // configured message is used.
  const TOLD = 'Este contrato ya tiene pago automático. ¿Quieres seguir?';
  // Holds the enrolment answer until the returned function is called.
  const holdAnswer = () => holdBack('domiciliacion/consulta');

  test('are offered only when it is known that no card pays them', async () => {
    const answer = await holdAnswer();
    await open();
    await press('Continuar');
    await shows('Total a pagar');
    // While the answer is out, the enrolment is undefined and not false, so there must be no offer
    // yet.
    expect(screen.queryByRole('radio', { name: SI })).toBeNull();
    await answer();
    expect(await screen.findByRole('radio', { name: SI })).toBeOnTheScreen();
  });

  test('are a warning on the next screen when the answer is slow', async () => {
    const answer = await holdAnswer();
    await open('10100001', ['200300', '1']);
    await press('Continuar');
    await shows('Total a pagar');
    // The question was asked on the list, but its answer arrives when the detail is on top, and
    // the warning must appear there.
    await answer();
    await shows(TOLD);
    await press('Cancelar');
    // Cancelling closes the detail and the list together.
    await waitFor(() => expect(openRoutes()).toEqual(['InicioPago']));
  });

  test('are a warning before the checkout for who is quicker than the answer', async () => {
    const answer = await holdAnswer();
    await open('10100001', ['200300', '1']);
    await press('Continuar');
    await shows('Total a pagar');
    await choose(/AMERICAN EXPRESS/);
    // Ends only with the answer.
    press('Continuar');
    // The press is still waiting in lastCheck; this answer lets it go on to the warning instead of
    // the checkout.
    await answer();
    await shows(TOLD);
    await press('Cancelar');
    await waitFor(() => expect(openRoutes()).toEqual(['InicioPago']));
  });

  test('are a warning once for each visit', async () => {
    await open('10100001', ['200300', '1']);
    await shows(TOLD);
    await press('Cancelar');
    await waitFor(() => expect(openRoutes()).toEqual(['InicioPago']));

    // The second visit gets its own question, and holding the answer back shows whether the first
    // visit's result is used in its place.
    const answer = await holdAnswer();
    openRoute('PagarFactura');
    await shows('$795.000');
    // Leaves time for a wrong early warning to appear; checking at once would prove little.
    await new Promise((resolve) => setTimeout(resolve, 4000));
    expect(screen.queryByText(TOLD)).toBeNull();
    await answer();
    await shows(TOLD);
  });

  test('are not paid twice when a card has begun to pay them meanwhile', async () => {
    await open();
    await press('Continuar');
    await mark(SI);
    const json = { responseCabecera: { messageCode: '0' } };
    // From here on the server says that a card pays. The detail still believes the opposite, so
    // only the second question, asked just before the checkout, can find out.
    await steer({ rule: { match: 'domiciliacion/consulta', do: 'body', json } });
    press('Continuar');
    await shows(TOLD);
    await press('Continuar');
    const { checkSelectedPagoAnticipado } = await handedTo('ConfirmacionPago');
    // The member had marked yes, but his contract is enrolled by now, so the payment goes on
    // without asking for automatic payment again.
    expect(checkSelectedPagoAnticipado).toBeUndefined();
    navigationRef.goBack();
    await press('Continuar');
    await handedTo('ConfirmacionPago');
    // The warning was answered on this visit, so a second try at the checkout doesn't repeat it.
    expect(screen.queryByText(TOLD)).toBeNull();
  });

  test('are a warning on their own screen alone, where it is still due', async () => {
    const answer = await holdAnswer();
    await open('10100001', ['200300', '1']);
    await shows('$795.000');
    const { notifyUntilGone } = LayoutActions;
    // For the first call only, the member leaves the list just before the notice is due. This hits
    // the narrow moment between the decision to warn and the warning itself.
    const asked = jest
      .spyOn(LayoutActions, 'notifyUntilGone')
      .mockImplementationOnce((...notice) => {
        navigationRef.goBack();
        return notifyUntilGone(...notice);
      });
    await answer();
    await waitFor(() => expect(asked).toHaveBeenCalled());
    // An open notice would keep the test waiting here for a press.
    await asked.mock.results[0].value;
    // A warning that was never read doesn't count as given, so the next visit must show it.
    openRoute('PagarFactura');
    await shows(TOLD);
    await press('Continuar');
    await shows('$795.000');
  });

  test('are a warning again for who was logged out while he read it', async () => {
    await open('10100001', ['200300', '1']);
    await shows(TOLD);
    // The session ends while the notice is open. Closing the sheet this way isn't an answer, so
    // after the new sign-in the warning is due again.
    leaveSession();
    useBottomSheetStore.getState().closeBottomSheet();
    screen.unmount();

    await open('10100001', ['200300', '1']);
    await shows(TOLD);
    await press('Continuar');
    await shows('$795.000');
  });

  test('of one contract are no warning over another', async () => {
    const answer = await holdAnswer();
    await open('10100001', ['200300', '1']);
    await shows('$795.000');
    // The contract changes while the question about 200300 is still out; its late answer must not
    // be taken for one about 200100.
    await ObserverContracts.notifyWithIdContract('200100', '1');
    await shows('$280.000');
    await answer();
    await press('Continuar');
    expect(await screen.findByRole('radio', { name: SI })).toBeOnTheScreen();
    // One question for each of the two contracts: the answer for the first isn't reused for the
    // second.
    expect(await requestsTo('domiciliacion/consulta')).toHaveLength(2);
    expect(screen.queryByText(TOLD)).toBeNull();
  });
});

test('what was prepared for one contract does not open over another', async () => {
  await open();
  await press('Continuar');
  await shows('Total a pagar');
  const answer = await holdBack('domiciliacion/consulta');
  press('Continuar');
  // Makes sure that the payment is already waiting for the answer before the contract changes;
  // otherwise the change could come too early to test anything.
  await waitFor(() => expect(isWorking()).toBe(true));
  await ObserverContracts.notifyWithIdContract('200300', '1');
  await answer();
  await waitFor(() => expect(isWorking()).toBe(false));
  // The detail stays on top: a payment prepared for 200100 must not reach the confirmation once
  // 200300 is selected.
  expect(openRoutes()).toEqual(['InicioPago', 'PagarFactura', 'DetallePago']);
});

// An empty list of cards and a missing one differ: with [] the member has to pick a method
// himself, while without the list the bank transfer is taken at once.
test.each([
  ['without a principal card the member must say how he pays', { metodoPago: [] }, true],
  ['without saved cards it is a bank transfer', {}, false],
])('%s', async (_, responseMetodoPago, isAsked) => {
  await open();
  await steer({ rule: { match: 'pago/consulta', do: 'body', json: { responseMetodoPago } } });
  await press('Continuar');
  await shows('Total a pagar');
  await press('Continuar');
  if (isAsked) {
    await shows('Campo requerido.');
    await choose(/PSE/);
    expect(screen.queryByText('Campo requerido.')).toBeNull();
    await press('Continuar');
  }
  await handedTo('DatosPagador');
});

test('when the cards can not be had, a bank transfer still pays', async () => {
  await open();
  await shows('$280.000');
  // Set only after the bills are shown, so the failure strikes the request for the cards and not
  // the list.
  await steer({ rule: { match: 'pago/consulta', do: 'status', status: 500, times: 0 } });
  await press('Continuar');
  await shows('Algo salió mal');
  await press('Cerrar');
  await press('Continuar');
  // No method is picked by hand after the failure: the transfer is what remains, and it first asks
  // for the payer's account.
  await handedTo('DatosPagador');
});

test('when the line is cut, the cards come with the connection, and no alert', async () => {
  await open();
  await shows('$280.000');
  await steer({ rule: { match: 'pago/consulta', do: 'drop', times: 1 } });
  await press('Continuar');
  setOnline(false);
  await shows('Sin conexión a internet');
  // A single request shows that the lost one isn't repeated while the phone is offline.
  await waitFor(async () => expect(await requestsTo('pago/consulta')).toHaveLength(1));
  expect(screen.queryByText('Algo salió mal')).toBeNull();
  setOnline(true);
  await shows('Total a pagar');
  // Being able to choose a saved card proves that the cards were fetched after the connection
  // returned.
  await choose(/MASTER CARD/);
  expect(screen.queryByText('Algo salió mal')).toBeNull();
});

describe('the electronic invoice', () => {
  test('is saved under the name of the contract', async () => {
    await open();
    await press('Descargar Factura');
    await shows('Archivo descargado');
    expect([...phone.files.keys()]).toEqual(['/documents/soporte-factura-200100-10.pdf']);
    const [{ payload }] = await requestsTo('/submit');
    // The tax number belongs to the company that bills the contract's product; the document number
    // is that of the invoice on screen.
    expect(payload).toEqual({ NITFacturador: '900000001', numeroDocumento: 'FE200100' });
    expect(await eventsNamed('download_bill')).toHaveLength(1);
  });

  const nothing = { data: { message: 'No se encontraron documentos' } };
  // The three cases break different steps: the search finds no document, the form has no submit
  // link, or the file itself can't be fetched.
  test.each([
    ['there is none yet', '/submit', { do: 'body', json: nothing }, /no hay facturas disponibles/],
    ['no form opens', 'ConsultarDocumento', { do: 'body', json: { data: {} } }, 'Algo salió mal'],
    ['the file is none', '/mft/files/', { do: 'html', times: 0 }, 'Error al descargar el archivo'],
  ])('when %s, the bills stay', async (_, match, rule, text) => {
    await open();
    await steer({ rule: { match, ...rule } });
    await press('Descargar Factura');
    await shows(text);
    await press('Cerrar');
    await shows('$280.000');
    // The event stands for a saved invoice, so a failed download must not record one.
    expect(await eventsNamed('download_bill')).toEqual([]);
  });
});

test.each([
  ['a beneficiary', '10100002', 'Sin Permisos'],
  ['a collective contract', '10100015', 'Sin Permisos'],
  ['a contract that is over', '10100012', 'Contrato Inactivo'],
  ['a plan without invoices', '10100013', /Este plan no tiene habilitada/],
])('%s has no invoices to pay', async (_, member, expected) => {
  await open(member);
  // The text may stand in more than one place, so at least one match is enough.
  expect((await screen.findAllByText(expected)).length).toBeGreaterThan(0);
  // Access is checked before loading, so a refused member causes no request for bills.
  expect(await requestsTo('consulta/concepto')).toEqual([]);
});

test('whom the server refuses, his invoices are not asked for', async () => {
  // The denial must be in place before the member signs in and the screen checks his access.
  await steer({ set: { denyAccess: ['pagarFactura'] } });
  await open();
  await shows(/Este plan no tiene habilitada/);
  expect(await requestsTo('consulta/concepto')).toEqual([]);
});

// An answer without bills and a failing service show different messages, but closing either one
// leads back to the payments.
test.each([
  ['nothing is owed', { do: 'body', json: { responseCabecera: {}, responseConsultaCartera: {} } }],
  ['the service fails', { do: 'status', status: 500 }],
])('when %s, the member learns it and is led back', async (_, rule) => {
  await steer({ rule: { match: 'consulta/concepto', times: 0, ...rule } });
  await open();
  await shows(rule.do === 'body' ? 'No hay resultados' : 'Algo salió mal');
  await press('Cerrar');
  await waitFor(() => expect(openRoutes()).toEqual(['InicioPago']));
});
