import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useQuickTime } from '../../../test/quick-time';
import { holdBack, requestsTo, signIn, useSandbox } from '../../../test/sandbox';
import { openRoutes, openScreens } from '../../../test/screen';
import { UpdateCertificateTravelInsurance } from './update-certificate-travel-insurance';

useSandbox();
useQuickTime();

const open = (params?: object) =>
  openScreens(
    { updateCertificateTravelInsurance: UpdateCertificateTravelInsurance },
    { params, others: ['indexMyInsurance', 'EditarContacto'] },
  );
async function openForm(params?: object) {
  open(params);
  await screen.findByRole('button', { name: 'Enviar' });
}
const mail = () => screen.getByLabelText('Correo electrónico');
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test.each([
  [{ mail: 'viejo@correo.test', tipodoc: 'TI', numdoc: '10100003' }, 'TI10100003'],
  [undefined, 'CC10100001'],
])('opened with %o it has the certificate of %s sent to the known mail', async (params, person) => {
  await signIn('10100001');
  await openForm(params);
  await waitFor(() => expect(mail()).toHaveProp('value', 'elena.morales@correo.test'));
  press('Enviar');
  press('Enviar');
  expect(
    await screen.findByText(/enviados al correo electronico elena.morales@correo.test\./),
  ).toBeOnTheScreen();
  const requests = await requestsTo('save-certificate-attempts');
  expect(requests.map(({ payload }) => payload)).toEqual([
    { recipient: 'elena.morales@correo.test', attemps: '5', arrayRecipient: [person] },
  ]);
  press('Cerrar');
  await waitFor(() => expect(openRoutes()).toEqual(['indexMyInsurance']));
});

test.each([
  ['a stranger', { tipodoc: 'CC', numdoc: '10100010' }, 'Sin Permisos'],
  ['a relative without a type of document', { numdoc: '10100003' }, 'Algo salió mal'],
])('a page that names %s gets no certificate', async (_, named, told) => {
  await signIn('10100001');
  open({ mail: 'otro@correo.test', ...named });
  expect(await screen.findByText(told)).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Enviar' })).toBeNull();
});

test('a mail that the member types is not taken from him', async () => {
  await signIn('10100001');
  const answer = await holdBack('contactInformation');
  await openForm();
  fireEvent.changeText(mail(), 'otro');
  await waitFor(async () => expect(await requestsTo('contactInformation')).toHaveLength(1));
  await answer();
  await new Promise((resolve) => setTimeout(resolve, 12_000));
  expect(mail()).toHaveProp('value', 'otro');
  press('Enviar');
  expect(await screen.findByText(/El campo debe ser un email válido/)).toBeOnTheScreen();
  expect(await requestsTo('save-certificate-attempts')).toEqual([]);
});

test("members of the bank's plan change their data by telephone", async () => {
  await signIn('10100013');
  await openForm();
  press('Actualizar Datos');
  expect(await screen.findByText('Acceso Restringido')).toBeOnTheScreen();
  expect(openRoutes()).toEqual(['updateCertificateTravelInsurance']);
});
