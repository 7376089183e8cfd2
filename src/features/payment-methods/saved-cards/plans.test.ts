import { waitFor } from '@testing-library/react-native';
import { GlobalData } from '@/core/global-data';
import type { MetodoPagoRecord } from '@/services/payment-methods';
import { ObserverContracts } from '@/session/observer-contracts';
import { coverOf } from '../../../../sandbox/cover';
import { findPerson, type Person } from '../../../../sandbox/members';
import { holdBack, requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { withField } from '../../../../test/with-field';
import { esUsuarioTitularEnAlgunContrato, rulesOf } from './card-rules';
import { formatPlanName } from './debit-notices';
import { type CaratulaContrato, keyOf, readPlans } from './plans';

useSandbox();

const card = (idMetodoPago: string) => ({ idMetodoPago }) as MetodoPagoRecord;
const CARDS = [card('55'), card('56')];

const plan = (different: Partial<CaratulaContrato> = {}): CaratulaContrato => ({
  producto: '10',
  codigoPlan: '20',
  numContrato: '1',
  numFamilia: '1',
  nombrePlan: 'ORO',
  estadoContrato: 'LIQUIDADO',
  nameRol: 'Titular',
  specialAgreement: false,
  isRequired: false,
  isFrequencyOffered: true,
  ...different,
});
const paidBy = (idMetodoPago: string) => ({
  domiciliacion: { idDomicMetPago: 1, idMetodoPago, cuotaCantidad: 1 },
});

test.each([
  ['an ordinary plan', {}, 1, 1],
  ['one that another card pays', paidBy('56'), 1, 1],
  ['one that this card pays', paidBy('55'), 0, 0],
  ['a courtesy', { tipoContrato: 'CORTESIA' }, 0, 0],
  ['a collective contract', { tipoContrato: 'COLECTIVO' }, 0, 0],
  ['a special agreement', { specialAgreement: true }, 0, 0],
  ['a contract that is not in force', { estadoContrato: 'CANCELADO' }, 0, 0],
  ['one that is paid too rarely', { isFrequencyOffered: false }, 0, 0],
  ["a beneficiary's", { nameRol: 'Beneficiario' }, 1, 0],
  ['one that the member has no part in', { nameRol: '' }, 1, 0],
])('%s can be debited to a card, or not', (_, different, available, own) => {
  const rules = rulesOf({ cards: CARDS, plans: [plan(different)] }, CARDS[0]);
  expect([rules.available.length, rules.ownAvailable.length]).toEqual([available, own]);
});

test('a card that pays anything required must be replaced, not deleted', () => {
  const plans = [plan(paidBy('55')), plan({ numFamilia: '2', isRequired: true, ...paidBy('55') })];
  const [first, second] = CARDS.map((one) => rulesOf({ cards: CARDS, plans }, one));
  expect(first).toMatchObject({ mustBeReplaced: true, canAddPlan: true, canBeginDebit: false });
  expect(second).toMatchObject({ mustBeReplaced: false, canAddPlan: false, canBeginDebit: true });
});

test.each([
  ['ORO', 'Plan oro'],
  ['plan-oro', 'plan-oro'],
  ['Planeta', 'Planeta'],
])('the plan %s is called %s', (name, shown) => expect(formatPlanName(name)).toBe(shown));

describe('the contracts', () => {
  const frequencies = async () =>
    (await readPlans()).map((one) => [keyOf(one), one.informacionPago?.codigoFrecuenciaPago]);

  test('are each family apart, with the card that pays it', async () => {
    await signIn('10100001');
    const plans = await readPlans();
    expect(plans.map((one) => [keyOf(one), one.nameRol, one.domiciliacion?.idMetodoPago])).toEqual([
      ['200100-1', 'Titular', undefined],
      ['200100-2', 'Beneficiario', undefined],
      ['200300-1', 'Titular', '57'],
      ['200400-1', '', undefined],
    ]);
    expect(plans.map(({ isRequired }) => isRequired)).toEqual([false, false, true, false]);
    expect(esUsuarioTitularEnAlgunContrato(plans)).toBe(true);
    expect(await requestsTo('getContractParty')).toEqual([]);
  });

  test('are asked for their cards while the payment terms are on their way', async () => {
    await signIn('10100001');
    const answer = await holdBack('contratos/producto');
    const plans = readPlans();
    await waitFor(async () => expect(await requestsTo('domiciliacion/consulta')).toHaveLength(4));
    expect(await requestsTo('contratos/producto')).toMatchObject([{ status: 0 }]);
    await answer();
    expect(await plans).toHaveLength(4);
  });

  test.each([
    ['contract.identifier', ['200100-2', '200300-1', '200400-1']],
    ['insurancePlan', ['200100-1', '200100-2', '200300-1', '200400-1']],
  ])('go on without the %s of one of them', async (path, expected) => {
    await signIn('10100001');
    const covers = coverOf(findPerson('CC', '10100001') as Person);
    const json = { coverFamilyResponse: withField(covers, `0.${path}`, null) };
    await steer({ rule: { match: 'cover/v1.0.0', do: 'body', json } });
    expect((await readPlans()).map(keyOf)).toEqual(expected);
  });

  test('are debited only as often as the company offers it', async () => {
    await signIn('10100001');
    const json = { periodicidades: [4] };
    await steer({ rule: { match: 'PeriodicityPayContracts', do: 'body', json } });
    const plans = await readPlans();
    expect(plans.filter((one) => one.isFrequencyOffered).map(keyOf)).not.toContain('200300-1');
  });

  test('have their terms from the contract exchange when the lists say so', async () => {
    GlobalData.addStringConstants({ METHOD_GET_DATA_CONTRACTS: 'false' });
    await signIn('10100013');
    expect(await frequencies()).toEqual([
      ['300400-1', '4'],
      ['300401-1', '4'],
    ]);
    expect(await requestsTo('contratos/producto')).toEqual([]);
    const [{ payload, headers }] = await requestsTo('getContractParty');
    expect(headers).toMatchObject({ idpetition: 'SEC989-898-20240217' });
    expect(payload.entry.entry[2].request).toEqual({
      method: 'Get',
      url: expect.stringMatching(
        /^Contract\?identifier=SIE0000000063\/NUMEROCONTRATO\|30040\d\?_include=Contract:supportingInfo$/,
      ),
    });
    GlobalData.addStringConstants({ METHOD_GET_DATA_CONTRACTS: 'true' });
  });
});

test('without contracts the selected one tells whether the member is a holder', async () => {
  await signIn('10100002');
  expect(ObserverContracts.contractSelected.nameRol).toBe('Beneficiario');
  expect(esUsuarioTitularEnAlgunContrato([])).toBe(false);
});
