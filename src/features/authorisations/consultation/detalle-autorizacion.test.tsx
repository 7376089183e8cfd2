import { fireEvent, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { useQuickTime } from '../../../../test/quick-time';
import { openScreens } from '../../../../test/screen';
import { DetalleAutorizacion } from './detalle-autorizacion';

useQuickTime();

const onDay = (days: number) => dayjs().add(days, 'day').format('DD/MM/YYYY');

function open(...services: object[]) {
  const group = services.map((service, at) => ({
    numeroAutorizacion: String(at),
    prestador: {},
    observacion: {},
    ...service,
  }));
  const userSel = { userName: 'MORALES_PEÑA,ELENA', documentType: 'CC', documentNumber: 10100001 };
  openScreens({ detalleAutorizacion: DetalleAutorizacion }, { params: { group, userSel } });
}

const opener = (number: number) =>
  screen.queryByRole('button', { name: `Detalles de la solicitud ${number}` });

test('the only authorisation of a service is open, and an expired one can be changed', () => {
  open({ estado: 'Autorizado', fechaVigencia: onDay(-1), valorPago: 150_000 });
  expect(opener(0)).toBeNull();
  expect(screen.getByText('Valor de pago: $150.000')).toBeOnTheScreen();
  expect(screen.getByText('Autorización vencida')).toBeOnTheScreen();
  const change = { name: 'Validar cambio de autorización de la solicitud 0' };
  expect(screen.getByRole('button', change)).toBeOnTheScreen();
});

test('of several only the authorised ones open, and they are closed on each new page', async () => {
  const authorised = { estado: 'Autorizado', fechaVigencia: onDay(0) };
  open(...Array(10).fill(authorised), { estado: 'Pendiente' });
  fireEvent.press(screen.getByRole('button', { name: 'Detalles de la solicitud 0' }));
  expect(await screen.findByText('0 días de vigencia')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Última página' }));
  expect(await screen.findByText('En trámite')).toBeOnTheScreen();
  expect(opener(10)).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Primera página' }));
  expect(await screen.findAllByText('Autorizada')).toHaveLength(10);
  expect(screen.queryByText('0 días de vigencia')).toBeNull();
});
