/*
 * Checks who may see which digital card, and what happens when a card is shown, saved or can't be
 * had. Each test signs a member in, may alter his contract, and opens the list of people; pressing
 * a name leads on to the card. Rules for the sandbox make single services fail or answer
 * differently, and the log of requests tells whether a card was asked for at all.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractRecord } from '@/session/records';
import { phone } from '../../../test/device';
import { useQuickTime } from '../../../test/quick-time';
import { requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import { openRoutes, openScreens, press, shows } from '../../../test/screen';
import { MiCarne } from './mi-carne';
import { MostrarCarne } from './mostrar-carne';

useSandbox();
useQuickTime();

async function open(member: string, different: Partial<ContractRecord> = {}, document?: string) {
  await signIn(member, document);
  // The altered contract is announced before the screens open, so they start with it. Fields given
  // here replace those of the signed-in contract; an empty menu, for example, takes away the
  // option.
  await ObserverContracts.notify({ ...ObserverContracts.contractSelected, ...different });
  openScreens({ InicioMisDatos: () => null, MiCarne }, { next: { MostrarCarne } });
}

test.each([
  ['a holder', '10100001', ['CC 10100001', 'TI 10100004', 'TI 10100003']],
  ['a beneficiary', '10100002', ['CC 10100002']],
])('%s sees his own card and those of his minors', async (_, member, documents) => {
  await open(member);
  await shows('Selecciona el usuario que deseas consultar.');
  // Matches only texts that are a document and nothing else. The comparison that follows covers
  // the order too.
  const found = screen.getAllByText(/^(CC|TI) \d+$/);
  expect(found.map(({ props }) => props.children)).toEqual(documents);
});

test.each([
  ['a holder', '10100001', ['TI 10100004', 'TI 10100003']],
  ['a beneficiary', '10100002', []],
])("the contract's people don't list %s: his role tells", async (_, member, documents) => {
  await signIn(member);
  const { informacionBeneficiarios = [] } = ObserverContracts.contractSelected;
  // Takes the member himself out of his contract's people. A holder then still sees the minors,
  // while a beneficiary is left with nobody and gets "Sin datos".
  const others = informacionBeneficiarios.filter(
    (person) => person.numidentificacionbeneficiario !== member,
  );
  await open(member, { informacionBeneficiarios: others });
  await shows(documents.length > 0 ? 'Selecciona el usuario que deseas consultar.' : 'Sin datos');
  const found = screen.queryAllByText(/^(CC|TI) \d+$/);
  expect(found.map(({ props }) => props.children)).toEqual(documents);
});

test.each([
  ['in arrears', '10100010', {}, 'Saldo en mora'],
  ['that is over', '10100012', {}, 'Contrato Inactivo'],
  ['without benefits', '10100018', {}, /Este plan no tiene habilitada/],
  ['without the option', '10100001', { menu: {} }, /Este plan no tiene habilitada/],
])('a contract %s gives no card', async (_, member, different, expected) => {
  await open(member, different);
  await shows(expected);
});

test('an emancipated minor sees his own card', async () => {
  // This member signs in with a TI, so the document type has to be given.
  await open('10100017', {}, 'TI');
  await press(/Samuel/);
  expect(await screen.findByRole('img', { name: 'Carné del documento 10100017' })).toBeVisible();
});

test('nobody else sees the card of an emancipated minor; the others stay', async () => {
  await open('10100001');
  await press(/Sara/);
  await shows('Sin Permisos');
  // The refusal comes before any request, so the card is never fetched.
  expect(await requestsTo('app-report')).toEqual([]);
  // The sheet's handle has the same name.
  fireEvent.press(screen.getAllByRole('button', { name: 'Cerrar' })[1]);
  // The list must still work after the refusal was closed, and lead to the card of another child.
  await press(/Mateo/);
  await waitFor(() => expect(openRoutes()).toEqual(['InicioMisDatos', 'MiCarne', 'MostrarCarne']));
});

test('a card shows, and is saved on the phone', async () => {
  await open('10100001');
  await press(/Mateo/);
  expect(await screen.findByRole('img', { name: 'Carné del documento 10100003' })).toBeVisible();
  // The request carries the document of the person on the card, a TI, and not that of the member
  // who asks.
  const [{ headers }] = await requestsTo('app-report');
  expect(headers).toMatchObject({ tipoidentificacion: 'TI', numcontrato: '200100' });
  await press('Descargar');
  await shows('Descarga exitosa');
  // Only the start of the name is checked, since the ending depends on the platform.
  expect([...phone.files.keys()].join()).toMatch(/Documento_10100003_/);
});

const answer = (records: object[]) => ({
  match: 'app-report',
  do: 'body',
  json: { data: [{ records }] },
});

// An empty list and a record without an image end the same way: a message, and no button to save.
test.each([
  ['a card', []],
  ['its picture', [{ identification: '10100003', image: null }]],
])('without %s there is nothing to save', async (_, records) => {
  await steer({ rule: answer(records) });
  await open('10100001');
  await press(/Mateo/);
  await shows('No hay un carné para esta persona.');
  expect(screen.queryByRole('button', { name: 'Descargar' })).toBeNull();
});

// An error text in place of the image counts as a failure, unlike a missing image, which only
// means that there is no card.
test.each([
  ['can not be drawn', answer([{ identification: '10100003', image: 'license.rest.users-error' }])],
  ['does not arrive', { match: 'app-report', do: 'status', status: 500, times: 0 }],
])('a card that %s is a failure that leads back', async (_, rule) => {
  await steer({ rule });
  await open('10100001');
  await press(/Mateo/);
  await shows('Algo salió mal');
  await press('Cerrar');
  // Closing the failure leaves the list of people as well, not just the card.
  await waitFor(() => expect(openRoutes()).toEqual(['InicioMisDatos']));
});

test('a failed look-up of the people is no refusal', async () => {
  await steer({ rule: { match: 'v1.0.0/personas', do: 'status', status: 500, times: 0 } });
  await open('10100001');
  await shows('Algo salió mal');
});
