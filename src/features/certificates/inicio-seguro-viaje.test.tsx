/*
 * Runs the procedures screen against the sandbox, once with an altered remote menu and once for a
 * member whom the server refuses. The first test swaps the submenu in the shared sandbox menu
 * before signing in and opening the screen, then looks at titles, routes and console errors. The
 * second sets the denial first, then checks that the reason shows and that no menu request went
 * out.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { menu } from '../../../sandbox/menu';
import { useQuickTime } from '../../../test/quick-time';
import { requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import { openRoutes, openScreens, pressAndGoOn } from '../../../test/screen';
import { InicioSeguroViaje } from './inicio-seguro-viaje';

useSandbox();
useQuickTime();

const open = () =>
  openScreens({ indexMyInsurance: InicioSeguroViaje }, { others: ['Microfront', 'PagoDuplicado'] });

/**
 * This is the sandbox's own menu object, not a copy: replacing its `submenu` changes what the
 * screen is served.
 */
const procedures = menu.menuLeft.find(({ action }) => action?.view === 'indexMyInsurance');

// Puts back both the replaced submenu and console.error; otherwise the next test would start with
// the altered menu.
afterEach(() => jest.restoreAllMocks());

test('the remote menu says which procedures show, one of them even twice', async () => {
  const option = (title: string, view: string, visible = true) => ({
    title,
    visible,
    action: { type: 'navigateToApp', view },
  });
  // Two entries share the view 'PagoDuplicado' and differ only in title, and the third is hidden.
  // The first title is in capitals here but is pressed below as 'Duplicado de tu carné', so the
  // test also covers the change of case.
  jest.replaceProperty(procedures as object as { submenu: object[] }, 'submenu', [
    option('DUPLICADO DE TU CARNÉ', 'PagoDuplicado'),
    option('Otro duplicado', 'PagoDuplicado'),
    option('Tributario', 'CertificadosRetencionPago', false),
  ]);
  // React reports duplicate list keys through console.error, so this spy notices if two options
  // with the same view end up with the same key.
  const error = jest.spyOn(console, 'error');
  await signIn('10100001');
  open();
  await pressAndGoOn('Duplicado de tu carné');
  expect(openRoutes()).toEqual(['indexMyInsurance', 'PagoDuplicado']);
  expect(screen.getByText('Otro duplicado', { includeHiddenElements: true })).toBeTruthy();
  expect(screen.queryByText('Tributario', { includeHiddenElements: true })).toBeNull();
  expect(error).not.toHaveBeenCalled();
});

test('a refused member sees why, and the menu is not read', async () => {
  await steer({ set: { denyAccess: ['inicioSeguro'] } });
  await signIn('10100001');
  open();
  expect(await screen.findByText(/Este plan no tiene habilitada/)).toBeOnTheScreen();
  expect(await requestsTo('home/menu')).toEqual([]);
  fireEvent.press(screen.getByRole('button', { name: 'Volver' }));
  expect(openRoutes()).toEqual(['Microfront']);
});
