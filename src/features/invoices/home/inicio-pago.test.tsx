/*
 * Tests InicioPago against a sandbox of services, from the names in the menu to the contracts
 * offered for reactivation. Where a case needs special answers, it steers them before open, since
 * the screen starts asking as soon as it is there. What the reactivation gets is read by offered,
 * which presses its row and takes the parameters of the route that follows.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { GlobalData } from '@/core/global-data';
import { getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import type { ReactivacionParams } from '@/session/reactivation';
import { navigationRef } from '@/shell/navigation';
import { useQuickTime } from '../../../../test/quick-time';
import {
  eventsNamed,
  holdBack,
  requestsTo,
  signIn,
  steer,
  useSandbox,
} from '../../../../test/sandbox';
import { openRoutes, openScreens, press } from '../../../../test/screen';
import { InicioPago } from './inicio-pago';

useSandbox();
useQuickTime();

const REACTIVATE = 'Reactivar contrato';
const REQUEST = 'consulta/concepto';

async function open(member = '10100001') {
  await signIn(member);
  openScreens(
    { InicioPago },
    { others: ['Microfront', 'PagarFactura', 'SolicitudInclusion', 'ReactivacionContrato'] },
  );
}

/**
 * One entry of the cover answer, with plan 20 and product 10 fixed, so that cases differ by
 * contract number and family alone.
 */
const cover = (number: string, family: string) => ({
  contract: {
    identifier: [
      { type: 'FAMILIA', value: family },
      { type: 'CONTRATO', value: number },
      { type: 'PLAN', value: '20' },
    ],
    address: [{ telecom: [{ system: 'CORREO_ELECTRONICO', value: 'casa@correo.test' }] }],
  },
  insurancePlan: { identifier: { type: 'CODIGO_PRODUCTO', value: 10 } },
});

/** What the reactivation is opened with. */
async function offered() {
  await press(REACTIVATE);
  await waitFor(() => expect(openRoutes()).toContain('ReactivacionContrato'));
  return navigationRef.currentRoute()?.params as ReactivacionParams;
}

test('the remote menu names the options, and who paid before is forgotten', async () => {
  await signIn('10100001');
  // Stored before the screen opens, so that the null below shows that opening removed it.
  await setValueFromAsyncStorage('idMetodoPago', '55');
  await open();
  await screen.findByText('Inclusión de beneficiarios');
  expect(await getValueFromAsyncStorage('idMetodoPago')).toBeNull();
  expect(await eventsNamed('InicioPagos')).toHaveLength(1);
  await press('Pagar factura');
  expect(openRoutes()).toEqual(['InicioPago', 'PagarFactura']);
});

test('without the remote menu all options show', async () => {
  // With the menu failing, InicioPago keeps PAYMENTS_MENU, whose name for this option is 'Pago
  // inclusión beneficiario'; the remote menu calls it 'Inclusión de beneficiarios'.
  await steer({ rule: { match: 'home/menu', do: 'status', status: 500, times: 0 } });
  await open();
  await screen.findByText('Pago inclusión beneficiario');
});

test('a remote menu that comes late still counts', async () => {
  // The answer is held until it is released below, so the screen first gives up waiting and shows
  // its own names, then takes the remote ones when they arrive.
  const answer = await holdBack('home/menu');
  await open();
  await screen.findByText('Pago inclusión beneficiario');
  await answer();
  await screen.findByText('Inclusión de beneficiarios');
});

test('a cancelled contract of the family can be had back for what it owes', async () => {
  await open();
  const { userData, contractsToReactivation } = await offered();
  expect(userData).toMatchObject({ tipoIdentificacion: 'CC', numIdentificacion: '10100001' });
  expect(contractsToReactivation).toEqual([
    {
      numContract: '200500',
      familyNumber: '1',
      plan: { id: '20', name: 'PLENO' },
      company: { id: '10', name: 'BRIMORA' },
      cityCode: '11001',
      mail: userData.mail,
      reactivadoSaldoAFecha: 210_000,
      reactivadoIvaValor: 10_000,
    },
  ]);
});

test('each contract is asked about once, the same number in two families twice', async () => {
  // The keys are number and family: 9-1, 9-2 and again 9-1, so two questions are left of three
  // entries.
  const coverFamilyResponse = [cover('9', '1'), cover('9', '2'), cover('9', '1')];
  await steer({ rule: { match: 'cover', do: 'body', json: { coverFamilyResponse }, times: 0 } });
  await open();
  await waitFor(async () => expect(await requestsTo(REQUEST)).toHaveLength(2));
  const asked = (await requestsTo(REQUEST)).map(({ payload }) => payload.requestCabecera);
  // Sorted because the contracts are asked about side by side, so the order of the requests isn't
  // part of the rule.
  expect(asked.map(({ numFamilia }) => numFamilia).sort()).toEqual(['1', '2']);
});

test('a contract that tells no numbers takes none of the others away', async () => {
  // familyContracts has no check of its own for such entries, so this case holds the cover
  // functions it calls to coping with them.
  const coverFamilyResponse = [null, { contract: null }, cover('9', '1'), { insurancePlan: null }];
  await steer({ rule: { match: 'cover', do: 'body', json: { coverFamilyResponse } } });
  const debt = { estadoCuenta: [{ saldoAFecha: '5000', ivaValor: '0' }] };
  const json = { responseCabecera: { messageCode: '0' }, responseConsultaCartera: debt };
  await steer({ rule: { match: REQUEST, do: 'body', json } });
  await open();
  expect((await offered()).contractsToReactivation).toMatchObject([{ numContract: '9' }]);
});

test.each([
  ['owes nothing', [{ saldoAFecha: '0', ivaValor: '0' }]],
  ['owes nobody knows how much', [{ ivaValor: '0' }]],
  ['comes without a balance', []],
])('a contract that %s is not offered, the others are', async (_, estadoCuenta) => {
  const coverFamilyResponse = [cover('8', '1'), cover('9', '1')];
  await steer({ rule: { match: 'cover', do: 'body', json: { coverFamilyResponse } } });
  const answer = (estadoCuenta: object[]) => ({
    responseCabecera: { messageCode: '0' },
    responseConsultaCartera: { estadoCuenta },
  });
  // The first question gets the case's answer and the next one 5000. Which contract that is
  // doesn't matter here, so the expectation names the balance and no number.
  await steer({ rule: { match: REQUEST, do: 'body', json: answer(estadoCuenta), times: 1 } });
  const owed = answer([{ saldoAFecha: '5000', ivaValor: '0' }]);
  await steer({ rule: { match: REQUEST, do: 'body', json: owed } });
  await open();
  expect((await offered()).contractsToReactivation).toMatchObject([
    { reactivadoSaldoAFecha: 5000 },
  ]);
});

test("the testers' contracts are offered without asking, but not to members", async () => {
  const json = { coverFamilyResponse: [cover('3333333', '1')] };
  await steer({ rule: { match: 'cover', do: 'body', json, times: 0 } });
  await open();
  // One question shows that outside QA this contract is asked about like others; in QA the count
  // stays at 1, as the 333,333 comes without a request.
  await waitFor(async () => expect(await requestsTo(REQUEST)).toHaveLength(1));
  await waitFor(() => expect(screen.queryByText(REACTIVATE)).toBeNull());
  screen.unmount();

  jest.replaceProperty(GlobalData.specialFeatures, 'mode', 'QA');
  await open();
  const { contractsToReactivation, userData } = await offered();
  expect(contractsToReactivation).toMatchObject([{ reactivadoSaldoAFecha: 333_333 }]);
  expect(userData.mail).toBe('casa@correo.test');
  expect(await requestsTo(REQUEST)).toHaveLength(1);
});

const WITHOUT_TOTAL = {
  responseCabecera: { messageCode: '0' },
  responseConsultaCartera: { estadoCuenta: [{ ivaValor: '0' }] },
};

// Two ways lead to the same end: a failed question rejects the whole search, while balances that
// can't be read leave an empty list.
test.each([
  ['one failed question', { do: 'status', status: 500, times: 1 }],
  ['a debt without its amount', { do: 'body', json: WITHOUT_TOTAL }],
])('%s hides the reactivation, and nothing else', async (_, rule) => {
  await steer({ rule: { match: REQUEST, ...rule } });
  await open();
  await screen.findByText('Pagar factura');
  await waitFor(() => expect(screen.queryByText(REACTIVATE)).toBeNull());
  // Waits for a second request and looks again, so the row must stay hidden after the other
  // questions have gone out too.
  await waitFor(async () => expect((await requestsTo(REQUEST)).length).toBeGreaterThan(1));
  expect(screen.queryByText(REACTIVATE)).toBeNull();
});

test('a refused member keeps what was stored, and nothing is asked', async () => {
  // The refusal comes before the screen's load, which is what would remove the stored value,
  // report the event and ask about the contracts.
  await steer({ set: { denyAccess: ['pagosIndex'] } });
  await signIn('10100001');
  await setValueFromAsyncStorage('idMetodoPago', '55');
  await open();
  await screen.findByText(/Este plan no tiene habilitada/);
  // Stored as the text '55', it is read back as the number 55.
  expect(await getValueFromAsyncStorage('idMetodoPago')).toBe(55);
  expect(await requestsTo(REQUEST)).toEqual([]);
  expect(await eventsNamed('InicioPagos')).toEqual([]);
});
