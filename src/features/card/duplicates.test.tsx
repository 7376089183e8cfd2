/*
 * Walks an order of duplicate cards through its screens, from the address and the quantities to
 * the request that the checkout is handed. A test signs a member in first, adjusts the stored
 * person or the selected contract where it needs to, and then opens the screens. Results are read
 * from what is on the screen, from the parameters of the route DatosPagador, from shippingData(),
 * which holds the address of the running order, and from the list of open routes.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GlobalData } from '@/core/global-data';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContactRecord, PersonaRecord } from '@/session/records';
import { storedPerson } from '@/session/signed-in-person';
import { navigationRef, openRoute } from '@/shell/navigation';
import type { PagoInfo } from '@/shell/payments/payment-context';
import { useQuickTime } from '../../../test/quick-time';
import { eventsNamed, signIn, steer, useSandbox } from '../../../test/sandbox';
import { openRoutes, openScreens, press, pressAndGoOn, shows } from '../../../test/screen';
import { DetalleDuplicadoCarne } from './detalle-duplicado-carne';
import { EnvioDatos } from './envio-datos';
import { ListaDuplicado } from './lista-duplicado';
import { PagoDuplicado } from './pago-duplicado';
import { shippingData } from './shipping';

useSandbox();
useQuickTime();
// GlobalData is shared by the whole module graph, so it is emptied before each test; otherwise
// values left by one order could turn up in the next.
beforeEach(() => GlobalData.clear());

const Procedures = () => null;
const OTHERS = { EnvioDatos, ListaDuplicado, DetalleDuplicadoCarne };

/**
 * The order opens on top of indexMyInsurance, the place it goes back to when it is given up.
 * DatosPagador and EditarContacto are known by route name alone: the tests read their parameters,
 * not their contents.
 */
const openOrder = () =>
  openScreens(
    { indexMyInsurance: Procedures, PagoDuplicado },
    { next: OTHERS, others: ['DatosPagador', 'EditarContacto'] },
  );

async function open(member = '10100001') {
  await signIn(member);
  openOrder();
}

/** Elena's order, with another address on record. */
async function openWithHome(home: Partial<ContactRecord>) {
  // Signing in has to come first, because the stored person that is changed here is there only
  // afterwards. The change must be stored before openOrder, so that the first screen already shows
  // it.
  await signIn('10100001');
  const persona = (await storedPerson()) as PersonaRecord;
  Object.assign(persona.personaNatural.datosContacto[0], home);
  await setValueFromAsyncStorage('persona', persona);
  openOrder();
}

/**
 * The pattern is tied to the start of the label alone, so a first name is enough to find the
 * button of one person.
 */
const addFor = (name: string) => press(new RegExp(`^Aumentar los carnés de ${name}`));

/** What the checkout is handed. */
async function pagoInfo() {
  // The checkout opens some time after the press, so its parameters can be read only once its
  // route is there.
  await waitFor(() => expect(openRoutes()).toContain('DatosPagador'));
  const { params } = navigationRef.currentRoute() ?? {};
  return (params as { pagoInfo: PagoInfo }).pagoInfo;
}

/**
 * Two records joined by "&", each with 13 fields parted by "|". The last field is the quantity: 2
 * for Elena and 1 for Mateo, which gives the 3 cards of the request. Both carry the same address,
 * and Mateo's name ends with a space that belongs to the expected text.
 */
const RECORDS = [
  '10|20|200100|1|1|1|10100001|MORALES PENA ELENA SOFIA',
  '|CALLE 100 # 15 - 20|RIONEGRO|ANTIOQUIA|elena.morales@correo.test|2',
  '&10|20|200100|1|3|1|10100003|VARGAS MORALES MATEO ',
  '|CALLE 100 # 15 - 20|RIONEGRO|ANTIOQUIA|elena.morales@correo.test|1',
].join('');

test('cards are ordered for a family, to the address of the member, with a saved card', async () => {
  await openWithHome({ descCiudadDir: 'RIONEGRO', descDeptoDir: 'ANTIOQUIA' });
  await shows('Antioquia / Rionegro');
  await press(/Solicitar carnés/i);
  // With no quantity chosen the total is 0, and the list keeps its button disabled.
  expect(await screen.findByRole('button', { name: 'Continuar' })).toBeDisabled();
  await addFor('ELENA');
  await addFor('ELENA');
  await addFor('MATEO');
  // One card costs 21.420, so Elena's row shows 42.840, Mateo's 21.420 and the total 64.260. The
  // sum therefore appears exactly once.
  expect(screen.getAllByText('$64.260')).toHaveLength(1);
  await press('Continuar');
  await shows('$54.000');
  // The instalments start at 1, so one press makes the 2 that is expected as numCuotasTC.
  await press('Aumentar las cuotas');
  await press('Continuar');

  // The whole request is compared, so an added or missing field fails the test; only the payer is
  // matched by the document number alone. The amounts fit together: 54.000 net and 10.260 tax make
  // 64.260 for three cards.
  expect(await pagoInfo()).toEqual({
    datosAdicionales: {
      title: 'Solicitar carnés',
      infoDuplicado: { cantidadCarnes: 3 },
      conceptoDetalle: 'FR-DPC',
    },
    requestBody: {
      requestCabecera: {
        codPlan: '20',
        codProducto: '10',
        numContrato: '200100',
        numFamilia: '1',
        idConcepto: '11',
        canalIngreso: '5',
      },
      requestRecaudoConcepto: {
        idMetodoPago: '55',
        cantidad: 3,
        numUsuario: '1',
        origenPago: '2',
        valorNeto: 54_000,
        ivaValor: 10_260,
        ivaTotal: 64_260,
        tipoMetodoPago: '1',
        ciudad: '11001',
        pagador: expect.objectContaining({ numDoc: '10100001' }),
      },
      valoresAdicionales: [
        { nombre: 'beneficiariosDuplicadoCarne', valor: RECORDS },
        { nombre: 'numCuotasTC', valor: 2 },
      ],
    },
    navigationActions: {
      onBack: 'DetalleDuplicadoCarne',
      onClose: 'indexMyInsurance',
      fromPSE: false,
    },
  });
});

// Both children have the number 10100003 and differ only in the type, RC and TI. The list keeps
// its quantities by type and number; by number alone, one press would count for both rows and the
// total would be 42.840.
test('one card more for one of two people with the same number is one card', async () => {
  await signIn('10100001');
  const { contractSelected } = ObserverContracts;
  const child = { parentesco: 'HIJO', nombreBeneficiario: 'VARGAS_MORALES,MATEO_' };
  const [holder] = contractSelected.informacionBeneficiarios ?? [];
  const withDocument = (type: string) => ({
    ...holder,
    ...child,
    tipoidentificacionbeneficiario: type,
    numidentificacionbeneficiario: '10100003',
  });
  const informacionBeneficiarios = [withDocument('RC'), withDocument('TI')];
  // The contract is replaced before the list opens, since the list reads its people when it loads.
  ObserverContracts.contractSelected = { ...contractSelected, informacionBeneficiarios };
  openScreens({ ListaDuplicado });
  const [more] = await screen.findAllByRole('button', { name: /^Aumentar los carnés/ });
  fireEvent.press(more);
  // The price for one of the two, and the total.
  await waitFor(() => expect(screen.getAllByText('$21.420')).toHaveLength(2));
  expect(screen.queryByText('$42.840')).toBeNull();
});

test('a beneficiary orders his own card, to another address, by bank transfer', async () => {
  await open('10100002');
  await press(/Cambiar datos de envío/i);
  const address = await screen.findByLabelText('Dirección');
  // An emptied address must be refused with a message before a good one is tried, which shows that
  // saving checks the fields first.
  fireEvent.changeText(address, '');
  await press('Guardar');
  await shows('Campo requerido. ');
  // The text holds both characters that structure the records, "|" and "&", to see that they can't
  // break the request further on.
  fireEvent.changeText(address, 'Calle 1 | casa 2 & 3');
  await press('Guardar');
  await shows('Actualización exitosa');
  const [event] = await eventsNamed('save_duplicate_carne_form');
  expect(event).toMatchObject({ document_number: 10100002, city: 'BOGOTA D.C.' });

  await press(/Solicitar carnés/i);
  await addFor('ANDRES');
  // A beneficiary is offered a single row, his own, although the contract covers more people.
  expect(screen.getAllByRole('button', { name: /^Aumentar/ })).toHaveLength(1);
  await press('Continuar');
  // The first press leaves the list, the second the payment details.
  await press('Continuar');
  const { requestBody, navigationActions } = await pagoInfo();
  expect(navigationActions.fromPSE).toBe(true);
  expect(requestBody.requestRecaudoConcepto).toMatchObject({
    idMetodoPago: null,
    tipoMetodoPago: '4',
  });
  const [records, instalments] = requestBody.valoresAdicionales ?? [];
  // One record has 13 fields. An unreplaced "|" from the address would make 14.
  expect(String(records.valor).split('|')).toHaveLength(13);
  // Each separator in the address has become a space, which together with the spaces around it
  // leaves three in a row. The bars at both ends of the expected text make sure that this is the
  // entire field.
  expect(records.valor).toContain('|Calle 1   casa 2   3|');
  expect(instalments.valor).toBe(1);
});

test('instalments belong to the card that they were chosen for', async () => {
  await open();
  await press(/Solicitar carnés/i);
  await addFor('ELENA');
  await press('Continuar');
  // This raises the instalments to 2 for the card that is selected at first. After the change to
  // the other card the request must say 1 again, with the method 56 and not 55.
  await press('Aumentar las cuotas');
  await press(/^Selecciona tu método de pago/);
  await pressAndGoOn('Tarjeta MASTER CARD **** 1111', 'radio');
  expect(screen.queryByRole('radio', { name: /corresponsal/ })).toBeNull();
  await press('Aceptar');
  await press('Continuar');
  const { requestBody } = await pagoInfo();
  expect(requestBody.requestRecaudoConcepto.idMetodoPago).toBe('56');
  expect(requestBody.valoresAdicionales?.[1].valor).toBe(1);
});

describe('the places of the address', () => {
  const field = (name: string) => screen.getByRole('combobox', { name });
  const choose = async (name: string, place: string) => {
    fireEvent.press(field(name));
    await pressAndGoOn(place, 'radio');
    await press('Aceptar');
  };
  // The fields settle after the press, when the lists have been read, so their value is waited
  // for.
  const stands = (name: string, text: string) =>
    waitFor(() => expect(field(name)).toHaveAccessibilityValue({ text }));

  async function openAddress() {
    await press(/Cambiar datos de envío/i);
    await screen.findByLabelText('Dirección');
  }

  test('are chosen from lists', async () => {
    await open();
    await openAddress();
    // The list has another name for the department of the member's own address.
    await stands('Departamento', 'DISTRITO CAPITAL');
    await choose('Ciudad', 'BOGOTA D.C.');
    // A new department replaces the town of the old one: Amazonas comes with Leticia.
    await choose('Departamento', 'AMAZONAS');
    await stands('Ciudad', 'LETICIA');
    await choose('Departamento', 'ANTIOQUIA');
    await stands('Departamento', 'ANTIOQUIA');
    // Antioquia leaves the town empty. That is no mistake of the member yet, so no message may
    // show before he has had a chance to choose.
    expect(screen.queryByText('Campo requerido. ')).toBeNull();
    await choose('Ciudad', 'SANTA FE DE ANTIOQUIA');
    await press('Guardar');
    await shows('Antioquia / Santa Fe De Antioquia');
  });

  test('may be in a department that the list does not have: a town brings its own', async () => {
    await openWithHome({ descDeptoDir: 'CHOCO' });
    await openAddress();
    // The town is chosen while the department matches nothing in the list, and the department is
    // then taken from the town.
    await choose('Ciudad', 'LETICIA');
    await stands('Departamento', 'AMAZONAS');
  });
});

/** What the contact data's own screen does when the member has saved them. */
async function moveTo(direccionCompleta: string) {
  // The new address is stored before the way back is opened, so the order finds it on its return.
  // The route to return to comes from the parameters that the order itself passed along.
  await waitFor(() => expect(openRoutes()).toContain('EditarContacto'));
  const persona = (await storedPerson()) as PersonaRecord;
  persona.personaNatural.datosContacto[0].direccionCompleta = direccionCompleta;
  await setValueFromAsyncStorage('persona', persona);
  const params = navigationRef.currentRoute()?.params as { back: string };
  act(() => openRoute(params.back, params));
}

test('the cards follow the member to his new address, but not from one that he chose for them', async () => {
  await open();
  await press(/Actualizar mis datos/i);
  await moveTo('CARRERA 1');
  await shows('Carrera 1');
  await press(/Cambiar datos de envío/i);
  // From here on the order has an address of its own, so the later move to CARRERA 3 must not
  // replace it.
  fireEvent.changeText(await screen.findByLabelText('Dirección'), 'OFICINA 2');
  await press('Guardar');
  await press('Cerrar');
  await press(/Actualizar mis datos/i);
  await moveTo('CARRERA 3');
  await shows('Oficina 2');
});

test('an address for one order ends with it, and with its contract', async () => {
  await open();
  await press(/Cambiar datos de envío/i);
  fireEvent.changeText(await screen.findByLabelText('Dirección'), 'OFICINA 2');
  await press('Guardar');
  await press('Cerrar');
  await press(/Solicitar carnés/i);
  expect(await screen.findByRole('button', { name: 'Continuar' })).toBeOnTheScreen();
  expect(shippingData()).toMatchObject({ direccionCompleta: 'OFICINA 2' });
  // Going back unmounts the list, whose cleanup forgets the address of the running order.
  // PagoDuplicado still shows Oficina 2, because it was also handed over as route parameters.
  act(navigationRef.goBack);
  expect(shippingData()).toBeUndefined();

  await shows('Oficina 2');
  // Those parameters name the contract they were saved for, so with another contract selected the
  // address on record shows again.
  await ObserverContracts.notify(ObserverContracts.contracts[2]);
  await shows('Calle 100 # 15 - 20');
});

test('an order without a mail address asks for it first', async () => {
  await open('10100020');
  await press(/Solicitar carnés/i);
  await shows('Datos de envío');
});

// The first column only completes the test's title. The last expectation is a pattern because it
// covers just the beginning of a longer sentence.
test.each([
  ['in arrears', '10100010', 'Saldo en mora'],
  ['that is over', '10100012', 'Contrato Inactivo'],
  ['without benefits', '10100018', /Este plan no tiene habilitada/],
])('a contract %s gets no duplicates', async (_, member, expected) => {
  await open(member);
  await shows(expected);
});

test('an order that begins with the quantities keeps them while it asks for the address', async () => {
  await signIn('10100001');
  openScreens({ ListaDuplicado }, { next: { PagoDuplicado, DetalleDuplicadoCarne } });
  await addFor('ELENA');
  // No address is known yet, so this press leads to PagoDuplicado instead of the payment details.
  // The second press works without choosing again, which it could not if the quantities were lost,
  // since the button is disabled at 0.
  await press('Continuar');
  await press(/Solicitar carnés/i);
  await press('Continuar');
  await shows('Total a pagar:');
  // PagoDuplicado is gone and the list is there once, so the detour leaves nothing behind on the
  // way back.
  expect(openRoutes()).toEqual(['ListaDuplicado', 'DetalleDuplicadoCarne']);
});

test('the address of this order outlives the end of the application at the list', async () => {
  await signIn('10100001');
  const address = {
    descDeptoDir: 'ANTIOQUIA',
    descCiudadDir: 'MEDELLIN',
    direccionCompleta: 'CARRERA 43A # 1 - 50',
    mail: 'otra@correo.test',
  };
  // These are the parameters that EnvioDatos passes on when it saves: the address with the
  // contract and family it belongs to, here those of the member who is signed in.
  const params = { ...address, numContrato: '200100', famUsr: '1' };
  // The application has started anew: only the route's parameters are left of the order.
  openScreens({ PagoDuplicado, ListaDuplicado }, { next: { DetalleDuplicadoCarne }, params });
  await addFor('ELENA');
  await press('Continuar');
  // The list finds no shipping data in memory and returns to the PagoDuplicado below it, rather
  // than opening a second one.
  await waitFor(() => expect(openRoutes()).toEqual(['PagoDuplicado']));
  await press(/Solicitar carnés/i);
  expect(shippingData()).toMatchObject(address);
});

test('without a price nothing is ordered', async () => {
  // A total of 0 counts as a failure to load, not as free cards. Closing the message leaves the
  // order altogether, so only indexMyInsurance stays open.
  const json = { responseConsultaventa: { valorBase: 0, valorIVA: 0, valorTotal: 0 } };
  await steer({ rule: { match: 'consulta/concepto', do: 'body', json } });
  await open();
  await press(/Solicitar carnés/i);
  await shows('Algo salió mal');
  await press('Cerrar');
  expect(openRoutes()).toEqual(['indexMyInsurance']);
});
