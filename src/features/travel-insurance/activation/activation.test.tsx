import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { useQuickTime } from '../../../../test/quick-time';
import { eventsNamed, requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { openRoutes, openScreens, press, shows } from '../../../../test/screen';
import { ActivateInsurance } from './activate-insurance';
import { ListaBeneficiariosActivateInsurance } from './lista-beneficiarios-activate-insurance';
import { formatearLista } from './notices';
import { today } from './start-day';

useSandbox();
useQuickTime();

const field = (name: string) => screen.getByLabelText(name);

const CONTACT = {
  'Nombres y apellidos': 'Rosa Peña',
  Teléfono: '3001112233',
  'Correo electrónico': 'rosa@correo.test',
};
const EMERGENCY = {
  nombreContactoEmergencia: 'Rosa Peña',
  telefonoContactoEmergencia: '3001112233',
  correoContactoEmergencia: 'rosa@correo.test',
};

async function fillForm(number: string) {
  await signIn(number);
  openScreens(
    { activateInsurance: ActivateInsurance },
    {
      next: { listaBeneficiariosActivateInsurance: ListaBeneficiariosActivateInsurance },
      others: ['certificateTravelInsurance'],
    },
  );
  await shows('Detalles del viaje');
  for (const [name, text] of Object.entries(CONTACT)) fireEvent.changeText(field(name), text);
}

const orders = async () => (await requestsTo('ActivateBeneficiary')).map(({ payload }) => payload);

test('who travels alone activates at once, and only once', async () => {
  await fillForm('10100002');
  const button = screen.getByRole('button', { name: 'Activar' });
  fireEvent.press(button);
  fireEvent.press(button);
  await shows('Seguro de viaje activado con éxito');
  expect(await orders()).toEqual([
    {
      ...EMERGENCY,
      tipoIdentificacion: 'CC',
      numeroIdentificacion: '10100002',
      nombres: 'Andrés Felipe',
      apellidos: 'Vargas Luna',
      fechaNacimiento: expect.stringMatching(/^\d\d-\d\d-\d{4}$/),
      fechaInicioViaje: today(),
      identificador: '10',
      correo: expect.stringMatching(/^andres/),
      canal: 'APP',
      adicionales: [],
    },
  ]);
  expect(await eventsNamed('activate_insurance_success')).toMatchObject([
    { identification_number: '10100002' },
  ]);
  await press('Aceptar');
  await shows('. Venezuela');
  await press('Aceptar');
  await waitFor(() => expect(field('Teléfono')).toHaveProp('value', ''));
  expect(screen.getByRole('button', { name: 'Activar' })).toBeDisabled();
});

test('the day on which the journey begins stays when the member looks at the calendar again', async () => {
  await fillForm('10100002');
  const start = () => screen.getByRole('combobox', { name: 'Fecha inicio' });
  const later = dayjs().add(1, 'month').date(15).format('DD-MM-YYYY');
  fireEvent.press(start());
  await press('Mes siguiente');
  await press(/ 15 de /);
  await press('Aceptar');
  expect(start()).toHaveAccessibilityValue({ text: later });

  fireEvent.press(start());
  await shows('Selecciona la fecha');
  await press('Aceptar');
  expect(start()).toHaveAccessibilityValue({ text: later });
});

test('a wrong contact is told field by field, and nothing is ordered', async () => {
  await fillForm('10100002');
  fireEvent.changeText(field('Nombres y apellidos'), 'Rosa 2');
  expect(screen.getByRole('button', { name: 'Activar' })).toBeDisabled();
  fireEvent.changeText(field('Teléfono'), '');
  fireEvent.changeText(field('Correo electrónico'), 'rosa@correo.test');
  await press('Activar');
  await shows(/Ingresa solo letras/);
  await shows(/Ingresa solo números/);
  expect(await orders()).toEqual([]);
});

const answer = (match: string, api_status: number, api_data: object) => ({
  match,
  do: 'body',
  json: { api_status, api_data },
});
const SECOND = 'Ya existe una orden con estos datos y con los mismos beneficiarios';

test.each([
  [
    'knows the order already',
    answer('ActivateBeneficiary', 500, { error: SECOND }),
    'Activación inválida',
  ],
  ['refuses', answer('ActivateBeneficiary', 500, { error: 'No' }), 'Aviso importante'],
  [
    'is out of order',
    { match: 'ActivateBeneficiary', do: 'status', status: 500, times: 0 },
    'Aviso importante',
  ],
])('an insurer who %s', async (_, rule, expected) => {
  await fillForm('10100002');
  await steer({ rule });
  await press('Activar');
  await shows(expected);
  expect(await eventsNamed('activate_insurance_success')).toEqual([]);
  expect(field('Teléfono')).toHaveProp('value', '3001112233');
});

test('an accepted order is a success, also when it names no countries', async () => {
  await fillForm('10100002');
  await steer({ rule: answer('ActivateBeneficiary', 200, {}) });
  await steer({ rule: answer('GetActivationState', 200, { voucher: '$1' }) });
  await press('Activar');
  await shows(/\$1/);
  await press('Aceptar');
  await shows('Países con restricciones');
});

test.each([
  ['can not be had', { match: 'GetActivationState', do: 'drop' }],
  ['is missing', answer('GetActivationState', 200, {})],
])('an accepted order whose number %s is a success, too', async (_, rule) => {
  await fillForm('10100002');
  await steer({ rule });
  await press('Activar');
  await shows('Seguro de viaje activado con éxito');
  await shows(/^Recibirás el número de confirmación en tu correo/);
  expect(screen.queryByText(/\{1\}/)).toBeNull();
});

test('an order whose answer is lost is given again: the insurer knows the first one', async () => {
  await fillForm('10100002');
  const fault = { do: 'status', status: 504, carriedOut: true };
  await steer({ rule: { match: 'ActivateBeneficiary', ...fault, times: 1 } });
  fireEvent.press(screen.getByRole('button', { name: 'Activar' }));
  await shows(/con la misma fecha y las mismas personas/);
  await press('Aceptar');
  await press('Activar');
  await shows(/^Ya tienes un seguro de viaje activado/);
  const [first, second] = await orders();
  expect(second.payload).toEqual(first.payload);
});

test('of a family each travels from his own day on; the order stands under the first of them', async () => {
  await fillForm('10100001');
  await press('Continuar');
  await shows('Beneficiarios');
  expect(openRoutes()).toHaveLength(2);
  const [mateo, sara] = ['Mateo Vargas Morales', 'Sara Vargas Morales'];
  expect(screen.getByRole('button', { name: `Editar fecha, ${sara}` })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Activar' })).toBeDisabled();
  for (const name of [sara, mateo]) fireEvent.press(screen.getByRole('checkbox', { name }));

  const later = dayjs().add(1, 'month').date(15);
  await press(`Editar fecha, ${sara}`);
  await press('Mes siguiente');
  await press(/^15/);
  await press('Aceptar');
  await shows(`Fecha de inicio: ${later.format('DD-MM-YYYY')}`);
  await press('Cerrar');

  await press('Activar');
  await shows('Seguro de viaje activado con éxito');
  const [order] = await orders();
  expect(order).toMatchObject({
    ...EMERGENCY,
    numeroIdentificacion: '10100003',
    fechaNacimiento: expect.stringMatching(/^14-02-/),
    fechaInicioViaje: today(),
    correo: 'elena.morales@correo.test',
    adicionales: [
      {
        numeroIdentificacion: '10100004',
        fechaNacimiento: expect.stringMatching(/^30-11-/),
        fechaInicioViaje: later.format('DD-MM-YYYY'),
      },
    ],
  });
  await shows(/ZV10100003/);
  await press('Aceptar');
  await shows('Países con restricciones');
  await press('Aceptar');
  await waitFor(() => expect(openRoutes()).toEqual(['activateInsurance']));
});

test('a family whose portraits are out of order travels, too', async () => {
  await fillForm('10100001');
  await steer({ rule: { match: 'get-portraits', do: 'status', status: 500, times: 0 } });
  await press('Continuar');
  await shows('Mateo Vargas Morales');
});

test.each([
  ['Siria, Cuba y Venezuela', ['. Cuba', '. Siria', '. Venezuela']],
  ['Yemen,, Zimbabue  y Ábaco', ['. Yemen', '. Zimbabue  y Ábaco']],
  ['', []],
  [undefined, []],
])('the countries in "%s"', (text, rows) => {
  expect(formatearLista(text)).toEqual(rows);
});
