import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/shell/navigation';
import type { CheckoutRouteParams } from '@/shell/payments/payment-context';
import { phone } from '../../../../test/device';
import { useQuickTime } from '../../../../test/quick-time';
import { signIn, useSandbox } from '../../../../test/sandbox';
import { openRoutes, openScreens, press } from '../../../../test/screen';
import { invoice, memberCards, vouchers } from '../payments.fixture';
import { DatosPagador } from './datos-pagador';

useSandbox();
useQuickTime();

const Detail = () => null;

async function open(member: [number: string, type?: string], params: CheckoutRouteParams) {
  await signIn(...member);
  openScreens({ DetallePago: Detail, DatosPagador }, { params, others: ['ConfirmacionPago'] });
  return screen.findByText('Datos del pagador');
}

const field = (name: string) => screen.getByLabelText(name);

async function openTypes(): Promise<void> {
  fireEvent.press(screen.getByRole('combobox', { name: 'Tipo de documento' }));
  await screen.findByRole('radio', { name: 'Cédula de ciudadanía' });
}

test('the member pays, unless he writes somebody else', async () => {
  await open(['10100001'], { pagoInfo: invoice() });
  expect(field('Número de documento').props.value).toBe('10100001');
  expect(field('Teléfono o celular').props.value).toBe('3000100001');

  fireEvent.changeText(field('Número de documento'), '1234-5678901234567890');
  expect(screen.getByText('El número de caracteres es mayor al permitido. ')).toBeOnTheScreen();
  fireEvent.changeText(field('Correo electrónico'), 'ana@');
  await press('Continuar');
  expect(screen.getByText('Ingresa solo números o letras')).toBeOnTheScreen();
  expect(screen.getByText('El campo debe ser un email válido. ')).toBeOnTheScreen();
  expect(openRoutes()).toEqual(['DetallePago', 'DatosPagador']);

  await openTypes();
  expect(screen.queryByRole('radio', { name: 'Tarjeta de identidad' })).toBeNull();
  fireEvent.press(screen.getByRole('radio', { name: 'Pasaporte' }));
  await press('Aceptar');
  fireEvent.changeText(field('Número de documento'), 'AB12');
  fireEvent.changeText(field('Nombres'), 'Ana ');
  fireEvent.changeText(field('Correo electrónico'), 'ana@correo.test');
  await press('Continuar');
  await waitFor(() => expect(openRoutes()).toContain('ConfirmacionPago'));
  const { params } = navigationRef.currentRoute() ?? {};
  const { pagoInfo } = params as CheckoutRouteParams;
  expect(pagoInfo.requestBody.requestRecaudoConcepto.pagador).toEqual({
    tipoDoc: 'PA',
    numDoc: 'AB12',
    nombres: 'Ana',
    apellidos: 'Morales Peña',
    email: 'ana@correo.test',
    telefono: '3000100001',
  });
});

test('who has signs in her name pays under it', async () => {
  await open(['10100007'], { pagoInfo: invoice() });
  await press('Continuar');
  await waitFor(() => expect(openRoutes()).toContain('ConfirmacionPago'));
});

test.each([
  ['the holder pays the vouchers of a minor', '10100016', vouchers(), '10100022'],
  ['the holder pays the cards of a minor', '10100016', memberCards('55'), '10100022'],
  ['an emancipated minor pays his own vouchers', '10100017', vouchers(), '10100017'],
])('%s', async (_, member, pagoInfo, payer) => {
  await open([member, 'TI'], { pagoInfo });
  expect(field('Número de documento').props.value).toBe(payer);
  if (payer !== member) {
    expect(await screen.findByText('mayores de edad')).toBeOnTheScreen();
  } else {
    await openTypes();
    expect(screen.getByRole('radio', { name: 'Tarjeta de identidad' })).toBeOnTheScreen();
  }
});

test('an invoice of a minor asks for everything', async () => {
  await open(['10100016', 'TI'], { pagoInfo: invoice() });
  await press('Continuar');
  expect(screen.getAllByText('Campo requerido. ')).toHaveLength(6);
});

test('a phone that is full holds nobody up', async () => {
  await open(['10100001'], { pagoInfo: invoice() });
  phone.isFull = true;
  await press('Continuar');
  await waitFor(() => expect(openRoutes()).toContain('ConfirmacionPago'));
});

test('back leads to the detail, which learns what had been chosen', async () => {
  const pagoInfo = invoice();
  await open(['10100001'], { pagoInfo });
  await press('Volver');
  expect(navigationRef.currentRoute()).toMatchObject({ name: 'DetallePago', params: { pagoInfo } });
});
