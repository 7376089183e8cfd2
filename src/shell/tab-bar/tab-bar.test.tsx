import { act, fireEvent, screen } from '@testing-library/react-native';
import { getMicrofrontUrl } from '@/web-apps/addresses';
import { MicrofrontEvents } from '@/web-apps/bridge';
import { useMicroFront } from '@/web-apps/hosts-store';
import { openRoutes, openScreens } from '../../../test/screen';
import { Container } from '../container/container';
import { navigationRef } from '../navigation';
import { tabOfScreen } from './tab-of-screen';

const home = getMicrofrontUrl('private');

test.each([
  ['Microfront', {}, '', 'Microfront'],
  ['Microfront', {}, 'historialSalud?desde=inicio', 'Microfront:/historialSalud'],
  ['Microfront', {}, 'directorioMedico/1', 'InicioDirectorio'],
  ['Microfront', {}, 'autorizaciones', ''],
  ['ValesDisponibles', {}, 'autorizaciones', 'InicioVales'],
  ['DetallesTransaccion', { flux: 'vales' }, '', 'InicioVales'],
  [
    'DatosPagador',
    { pagoInfo: { navigationActions: { onBack: 'DetallePagoInclusion' } } },
    '',
    'DatosPagador',
  ],
])('the tab of %s with %o at "/%s"', (name, params, path, expected) => {
  expect(tabOfScreen({ name, params }, home + path)).toBe(expected);
});

const Screen = () => <Container />;

describe('a tab', () => {
  const page = { run: jest.fn(), reload: () => {}, goBack: () => {} };
  const press = (name: string) =>
    act(() => void fireEvent.press(screen.getByRole('tab', { name })));
  const selected = () => screen.queryByRole('tab', { selected: true });

  beforeEach(() => {
    page.run.mockClear();
    MicrofrontEvents.addMicrositeRef('MAIN', page);
    useMicroFront.getState().changeUri(home);
  });

  test('of a native screen leaves that screen alone on the stack', () => {
    openScreens({ Microfront: Screen, PagarFactura: Screen }, { others: ['InicioVales'] });
    expect(selected()).toBeNull();
    press('Vales');
    expect(openRoutes()).toEqual(['InicioVales']);
  });

  test('of the private page moves the page, which stays open', () => {
    openScreens({ Microfront: Screen });
    const [{ key }] = navigationRef.routes();
    press('Historial médico');
    expect(useMicroFront.getState().uri).toBe(`${home}historialSalud`);
    expect(page.run.mock.calls[0][0]).toContain('/historialSalud');
    expect(navigationRef.routes()[0].key).toBe(key);
    expect(selected()).toHaveTextContent('Historial médico');
    press('Inicio');
    expect(selected()).toHaveTextContent('Inicio');
  });
});
