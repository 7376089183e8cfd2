import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { ObserverContracts } from '@/session/observer-contracts';
import type { PersonaRecord } from '@/session/records';
import { storedPerson } from '@/session/signed-in-person';
import { openRoute } from '@/shell/navigation';
import { phone } from '../../../test/device';
import { useQuickTime } from '../../../test/quick-time';
import { eventsNamed, requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import { openRoutes, openScreens, press, pressAndGoOn, shows } from '../../../test/screen';
import { CertificadosRetencion } from './certificados-retencion';
import { SolicitarCertificado } from './solicitar-certificado';

useSandbox();
useQuickTime();

const open = () =>
  openScreens(
    { CertificadosRetencionPago: CertificadosRetencion },
    { next: { SolicitarCertificado }, others: ['indexMyInsurance', 'EditarContacto'] },
  );

async function chooseYear(year: string) {
  await pressAndGoOn('Año', 'combobox');
  await pressAndGoOn(year, 'radio');
  await press('Aplicar');
}

async function search(year: string) {
  await chooseYear(year);
  await press('Buscar');
}

test('a search needs a year', async () => {
  await signIn('10100001');
  open();
  await press('Buscar');
  await shows('Campo requerido');
  expect(await requestsTo('get-certificates-contracts')).toEqual([]);
  await search('2020');
  await shows('Plan Integral');
  expect(screen.queryByText('Campo requerido')).toBeNull();
});

test.each([
  ['2016', { diraCertificateId: '4200100' }],
  [
    '2017',
    {
      producto: '10',
      codigoPlan: '20',
      numContrato: '200100',
      nroFamilia: '1',
      tipoIdentificacionTitularFamilia: 'CC',
      numIdentificacionTitularFamilia: 10100001,
      tipoCertificadoGenerar: '1',
      fechaInicio: '',
      fechaFin: '',
      anho: '2017',
      diraCertificateId: '',
    },
  ],
])('the certificate of %s is saved on the phone', async (year, payload) => {
  await signIn('10100001');
  open();
  await search(year);
  await press('Descargar el certificado del contrato 200100');
  await shows('Archivo descargado');
  const [path] = phone.files.keys();
  expect(path).toMatch(new RegExp(`/CertificadoTributario${year}_\\d{8}-\\d{6}\\.pdf$`));
  expect((await requestsTo('get-tax-certificate'))[0].payload).toEqual(payload);
  expect(await eventsNamed('download_retention_certificate')).toMatchObject([
    { año: year, contrato: '200100' },
  ]);
});

test('what was found belongs to the year that was searched, whichever is chosen next', async () => {
  await signIn('10100001');
  open();
  await search('2016');
  await shows('Certificados del año 2016');
  await chooseYear('2020');
  await press('Descargar el certificado del contrato 200100');
  await shows('Archivo descargado');
  const [{ payload }] = await requestsTo('get-tax-certificate');
  expect(payload).toEqual({ diraCertificateId: '4200100' });
  expect([...phone.files.keys()]).toEqual([expect.stringContaining('CertificadoTributario2016_')]);
});

const answer = (match: string, json: object) => ({ match, do: 'body', json });
const OTHER_PRODUCT = { cover: { product: { code: '30' } } };

test.each([
  ['no rows', answer('get-certificates-contracts', { data: [{}] }), 'No hay resultados'],
  [
    'rows of other products',
    answer('get-certificates-contracts', { data: [{ CertificatesContracts: [OTHER_PRODUCT] }] }),
    'No hay resultados',
  ],
  [
    'a failure',
    { match: 'get-certificates-contracts', do: 'status', status: 500, times: 0 },
    'Error Interno',
  ],
])('a search that is answered with %s', async (_, rule, expected) => {
  await signIn('10100001');
  await steer({ rule });
  open();
  await search('2020');
  await shows(expected);
});

test.each([
  [
    'without a file',
    answer('get-tax-certificate', {
      data: [{ certificadoIngRetencionPagos: { errorDetalle: { errorCode: '1' } } }],
    }),
    'No hay resultados',
  ],
  ['that can’t be read', answer('get-tax-certificate', {}), 'Error descargando archivo'],
])('a certificate %s saves nothing', async (_, rule, expected) => {
  await signIn('10100001');
  await steer({ rule });
  open();
  await search('2020');
  await press('Descargar el certificado del contrato 200100');
  await shows(expected);
  expect(phone.files.size).toBe(0);
});

test.each([
  ['a beneficiary', '10100002', '3', 'Sin Permisos'],
  ['who pays nothing', '10100001', '3', /Este plan no tiene habilitada/],
  ['who pays for others', '10100001', '4', 'Buscar'],
])('the screen of %s', async (_, number, idRol, expected) => {
  await signIn(number);
  await ObserverContracts.notify({ ...ObserverContracts.contractSelected, idRol });
  open();
  await shows(expected);
});

describe('a certificate that is written by hand', () => {
  const field = (name: string) => screen.getByLabelText(name);

  async function openRequest() {
    await signIn('10100001');
    open();
    await search('2020');
    await press('Solicitar el certificado del contrato 200300');
    await shows(/Solicitud de certificado de retenciones/);
  }

  test('is asked for once, for its own contract, whichever is selected', async () => {
    await openRequest();
    expect(field('Correo electronico')).toHaveProp('value', 'elena.morales@correo.test');
    fireEvent.changeText(field('Teléfono'), '3001112233');
    fireEvent.press(screen.getByRole('button', { name: 'Enviar' }));
    fireEvent.press(screen.getByRole('button', { name: 'Enviar' }));
    await shows(/ 88200300, la respuesta/);
    const requests = await requestsTo('ulvex-connector-novelty');
    expect(requests).toHaveLength(1);
    expect(requests[0].payload).toMatchObject({
      telephoneNumber: '3001112233',
      documentNumber: '10100001',
      contractNum: '200300',
      contractType: 'FAMILIAR',
      motive: expect.stringMatching(/^https?:.*\/MotivoTramite\/260$/),
    });
    await press('Cerrar');
    await waitFor(() => expect(openRoutes().at(-1)).toBe('indexMyInsurance'));
  });

  test('is sent to the contact data that the member has just changed', async () => {
    await openRequest();
    await press('Actualizar mis datos de contacto');
    await waitFor(() => expect(openRoutes()).toContain('EditarContacto'));
    const persona = (await storedPerson()) as PersonaRecord;
    persona.datosBasicosGenericos.mail = 'nuevo@correo.test';
    await setValueFromAsyncStorage('persona', persona);
    act(() => openRoute('SolicitarCertificado', { back: 'SolicitarCertificado' }));
    await waitFor(() =>
      expect(field('Correo electronico')).toHaveProp('value', 'nuevo@correo.test'),
    );
  });

  test('needs a phone and a mail', async () => {
    await openRequest();
    fireEvent.changeText(field('Teléfono'), '');
    fireEvent.changeText(field('Correo electronico'), 'elena');
    await press('Enviar');
    await shows(/Ingresa solo números/);
    await shows(/El campo debe ser un email válido/);
    expect(await requestsTo('ulvex-connector-novelty')).toEqual([]);
  });

  test.each([
    ['was lost', { do: 'html', carriedOut: true }],
    ['has no number', { do: 'body', json: { data: [] } }],
  ])('is not asked for again when the answer %s', async (_, fault) => {
    await openRequest();
    await steer({ rule: { match: 'ulvex-connector-novelty', ...fault } });
    fireEvent.press(screen.getByRole('button', { name: 'Enviar' }));
    await shows(/responderemos al correo elena.morales@correo.test en máximo 10 días hábiles/);
    await press('Aceptar');
    await waitFor(() => expect(openRoutes().at(-1)).toBe('indexMyInsurance'));
    expect(await requestsTo('ulvex-connector-novelty')).toHaveLength(1);
  });

  test('can be sent again as it was written when it was refused', async () => {
    await openRequest();
    fireEvent.changeText(field('Teléfono'), '3001112233');
    const fault = { do: 'status', status: 500, times: 1 };
    await steer({ rule: { match: 'ulvex-connector-novelty', ...fault } });
    await press('Enviar');
    await shows('Algo salió mal');
    await press('Cerrar');
    await press('Enviar');
    await shows(/ 88200300, la respuesta/);
    const requests = await requestsTo('ulvex-connector-novelty');
    expect(requests.at(-1)?.payload).toMatchObject({ telephoneNumber: '3001112233' });
  });
});
