import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractRecord } from '@/session/records';
import { navigationRef } from '@/shell/navigation';
import { useQuickTime } from '../../../test/quick-time';
import { holdBack, requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import { openRoutes, openScreens, press, pressAndGoOn, shows } from '../../../test/screen';
import { Beneficiarios } from './beneficiarios';
import { DatosCorrespondencia } from './datos-correspondencia';
import { InicioMiPlan } from './inicio-mi-plan';

const CENTRAL_BANK = 'VIRAZ IZ UR AVUVOVUVI';
const PLAN = {
  contratoNumber: '200100',
  famUsr: '1',
  idPlan: '20',
  idProduct: '10',
  planName: 'BRIMORA PLENO',
};

useSandbox();
useQuickTime();

async function open(member = '10100001', different: Partial<ContractRecord> = {}) {
  await signIn(member);
  await ObserverContracts.notify({ ...ObserverContracts.contractSelected, ...different });
  openScreens(
    { InicioMiPlan },
    {
      next: { DatosCorrespondencia, Beneficiarios },
      others: ['Microfront', 'HistoricoDatos', 'EditarBasicos'],
    },
  );
}

test('all plans of the member show, the selected one alone being judged', async () => {
  await open();
  await shows('Número de contrato: 200100-2');
  const numbers = screen.getAllByText(/^Número de contrato/).map(({ props }) => props.children);
  expect(numbers).toEqual(
    ['200100-1', '200100-2', '200300-1'].map((id) => `Número de contrato: ${id}`),
  );
});

test.each<[string, string, Partial<ContractRecord>, string | RegExp]>([
  ['of somebody else', '10100002', {}, 'Sin Permisos'],
  ['that is over', '10100012', {}, 'Contrato Inactivo'],
  [
    'in arrears and over',
    '10100001',
    {
      suspendedForNonPayment: true,
      nameStateContract: 'CANCELADO',
      fechaFinVigencia: '2020-01-01',
    },
    'Saldo en mora',
  ],
  ['without the option', '10100001', { menu: {} }, /Este plan no tiene habilitada/],
  ['without benefits', '10100018', {}, /Este plan no tiene habilitada/],
])('a selected contract %s closes the plans', async (_, member, different, expected) => {
  await open(member, different);
  await shows(expected);
  expect(screen.queryByText(/^Número de contrato/)).toBeNull();
});

/** The member is back at his plans, which have opened anew. */
async function isBack() {
  await shows('Número de contrato: 200100-1');
  expect(openRoutes()).toEqual(['InicioMiPlan']);
}

test.each([
  ['letters', { DatosCorrespondencia }],
  ['people', { Beneficiarios }],
])('the %s of no plan in particular begin with the choice of one', async (_, screens) => {
  await signIn('10100001');
  openScreens(screens, { next: { InicioMiPlan } });
  await isBack();
});

describe('letters', () => {
  const letters = async (number: string) => press(`Datos de correspondencia, contrato ${number}`);
  const type = (label: string, text: string) =>
    fireEvent.changeText(screen.getByLabelText(label), text);
  const choose = async (field: string, place: string) => {
    fireEvent.press(screen.getByRole('combobox', { name: field }));
    await pressAndGoOn(place, 'radio');
    await press('Aplicar');
  };

  test('a holder has them sent to another town, whose name there is twice', async () => {
    const created = { do: 'body', status: 201, json: {}, carriedOut: true };
    await steer({ rule: { match: 'datoscontacto', ...created } });
    await open();
    await letters('200100-1');
    await screen.findByLabelText('Dirección');
    type('Teléfono celular', '300 123 y 4');
    await shows('Ingresa solo números. ');
    type('Teléfono celular', '');
    await shows('Campo requerido. ');
    type('Teléfono celular', '+57 300-123-4567');
    await choose('Departamento', 'SANTANDER');
    await press('Guardar');
    await shows('Campo requerido. ');
    expect(await requestsTo('datoscontacto')).toEqual([]);
    await choose('Ciudad', 'RIONEGRO');
    await press('Guardar');
    await shows('Actualización exitosa');

    const [{ payload, method }] = await requestsTo('datoscontacto');
    expect([method, payload]).toEqual([
      'PUT',
      {
        datosContacto: {
          numTelefonoTitFamilia: '6019876543',
          numCelularTitFamilia: '3001234567',
          codigoPlan: '20',
          tipoIdentificacionTitularFamilia: 'CC',
          direccionCorrespondenciaFamilia: 'CALLE 100 # 15 - 20',
          numeroFamilia: '1',
          producto: '10',
          numIdentificacionTitularFamilia: 10100001,
          numContrato: '200100',
          mailTitularFamilia: 'elena.morales@correo.test',
          codCiudadDir: '68615',
          indEnvioFactura: '1',
        },
      },
    ]);
    await press('Cerrar');
    await isBack();

    const mobileOf = async (number: string) => {
      await letters(number);
      const { value } = (await screen.findByLabelText('Teléfono celular')).props;
      act(() => navigationRef.goBack());
      return value;
    };
    expect(await mobileOf('200100-1')).toBe('3001234567');
    expect(await mobileOf('200300-1')).toBe('3000100001');
  });

  test('one contract alone counts, with numbers for texts', async () => {
    const titularFamilia = {
      numeroCelularTitularFamilia: 3001112233,
      mailTitularFamilia: null,
      direccionCorrespondenciaFamilia: { codCiudadDir: 68615, direccionCompleta: 'CALLE 1' },
    };
    const json = { contratos: { caratula: { numContrato: 200100 }, titularFamilia } };
    await steer({ rule: { match: 'afiliado/mp/v1.0/contratos', do: 'body', json } });
    await open();
    await letters('200100-1');
    expect(await screen.findByLabelText('Teléfono celular')).toHaveProp('value', '3001112233');
    expect(screen.getByLabelText('Correo electrónico')).toHaveProp('value', '');
    const town = screen.getByRole('combobox', { name: 'Ciudad' });
    expect(town).toHaveAccessibilityValue({ text: 'RIONEGRO' });
  });

  test("another family's letters are not the member's, although the number is the same", async () => {
    await open();
    await letters('200100-2');
    await shows('Sin Permisos');
    expect(screen.queryByLabelText('Dirección')).toBeNull();
  });

  test("the bank's plan shows them, and changes nothing", async () => {
    await open('10100013');
    await letters('300400-1');
    expect(await screen.findByLabelText('Dirección')).toHaveProp('editable', false);
    expect(screen.queryByRole('combobox')).toBeNull();
    expect(screen.getByRole('button', { name: 'Guardar' })).toBeDisabled();
  });

  test.each([
    ['fails', { do: 'status', status: 500 }],
    ['has no answer', { do: 'body', json: [] }],
  ])('a change that %s can be saved again as it was written', async (_, rule) => {
    await steer({ rule: { match: 'datoscontacto', times: 1, ...rule } });
    await open();
    await letters('200100-1');
    await screen.findByLabelText('Dirección');
    type('Dirección', 'CARRERA 7 # 1 - 2');
    await press('Guardar');
    await shows('Algo salió mal');
    await press('Cerrar');
    await press('Guardar');
    await shows('Actualización exitosa');
    expect((await requestsTo('datoscontacto')).at(-1)?.payload).toMatchObject({
      datosContacto: { direccionCorrespondenciaFamilia: 'CARRERA 7 # 1 - 2' },
    });
  });

  test('nothing is saved before the word of the server, which closes the form', async () => {
    await steer({ set: { denyAccess: ['miPlanDatosCorrespondencia'] } });
    await open();
    await screen.findByRole('button', { name: 'Datos de correspondencia, contrato 200100-1' });
    const decide = await holdBack('validate-access');
    await letters('200100-1');
    const mail = await screen.findByLabelText('Correo electrónico');
    expect(screen.getByRole('button', { name: 'Guardar' })).toBeDisabled();
    fireEvent(mail, 'submitEditing');
    await decide();
    await shows(/Este plan no tiene habilitada/);
    expect(await requestsTo('datoscontacto')).toEqual([]);
  });
});

describe('the people of a contract', () => {
  const people = () => press('Beneficiarios, contrato 200100-1');

  test('the holder comes first, and each leads to his own data', async () => {
    await open();
    ObserverContracts.contracts = ObserverContracts.contracts.map((held) => ({
      ...held,
      informacionBeneficiarios: [...(held.informacionBeneficiarios ?? [])].reverse(),
    }));
    await people();
    await shows('Planes Asociados: BRIMORA PLENO, BRIMORA PLENO');
    await shows('Estado de afiliación: Retirado');
    const kinship = screen.getAllByText(/^(TITULAR|CONYUGE|HIJO\(A\)|PADRES)$/);
    expect(kinship.map(({ props }) => props.children).slice(0, 3)).toEqual([
      'TITULAR',
      'PADRES',
      'HIJO(A)',
    ]);
    await press('Ver histórico de VARGAS MORALES MATEO');
    await waitFor(() => expect(openRoutes()).toContain('HistoricoDatos'));
    expect(navigationRef.currentRoute()?.params).toEqual({
      tipoId: 'TI',
      id: '10100003',
      name: 'VARGAS MORALES MATEO',
      relationship: 'HIJO(A)',
      backView: 'Beneficiarios',
      datos: PLAN,
    });
    await act(async () => navigationRef.goBack());
    await press('Editar a VARGAS MORALES MATEO');
    expect(navigationRef.currentRoute()).toMatchObject({
      name: 'EditarBasicos',
      params: { params: { tipoId: 'TI', id: '10100003' }, backView: 'Beneficiarios', datos: PLAN },
    });
  });

  test('they show without waiting for their portraits', async () => {
    await steer({ rule: { match: 'get-portraits', do: 'silence' } });
    await open();
    await people();
    await shows('Estado de afiliación: Retirado');
  });

  test("another family's people are not the member's, whichever contract is selected", async () => {
    await open();
    await act(() => ObserverContracts.notifyWithIdContract('200300', '1'));
    await press('Beneficiarios, contrato 200100-2');
    await shows('Sin Permisos');
    expect(await requestsTo('mp/contratos/v1.0.0/beneficiarios')).toEqual([]);
  });

  test.each([
    [
      'of the central bank',
      { namePlanOnly: CENTRAL_BANK, namePlan: `BRIMORA ${CENTRAL_BANK}` },
      {},
      /Este plan no tiene habilitada/,
    ],
    ['that is over', {}, { fechaFinVigencia: '2020-01-01' }, 'Aviso importante'],
    ['of a role that nobody knows', {}, { idRol: '9' }, 'Algo salió mal'],
  ])('their data stay as they are in a contract %s', async (_, selected, held, expected) => {
    await open('10100001', selected);
    ObserverContracts.contracts = ObserverContracts.contracts.map((one) => ({ ...one, ...held }));
    await people();
    await press('Editar a VARGAS MORALES MATEO');
    await shows(expected);
    expect(openRoutes()).toEqual(['InicioMiPlan', 'Beneficiarios']);
  });

  test('one failed look-up leaves no half list', async () => {
    await steer({
      rule: { match: 'mp/contratos/v1.0.0/beneficiarios', do: 'status', status: 500 },
    });
    await open();
    await people();
    await shows('Algo salió mal');
    await press('Cerrar');
    await isBack();
  });
});
