/*
 * Checks the legal menu against the sandbox: first with a menu changed for the test, then with a
 * menu request that fails. It covers which entries show, where one of them leads, and that the
 * regulator's link doesn't depend on the menu.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { settings } from '@/core/settings';
import { menu } from '../../../sandbox/menu';
import { useQuickTime } from '../../../test/quick-time';
import { eventsNamed, steer, useSandbox } from '../../../test/sandbox';
import { openRoutes, openScreens } from '../../../test/screen';
import { InicioNormatividad } from './inicio-normatividad';

useSandbox();
useQuickTime();

const open = () =>
  openScreens({ inicioNormatividad: InicioNormatividad }, { others: ['Terminos'] });

// Puts back both the replaced submenu and the spied openURL, so neither reaches the next test.
afterEach(() => jest.restoreAllMocks());

test('the remote menu says which legal pages there are, and under what titles', async () => {
  // Builds an entry as the remote menu sends it, visible unless told otherwise.
  const option = (title: string, view: string, visible = true) => ({
    title,
    visible,
    action: { type: 'navigateToApp', view },
  });
  // Each entry tries one rule: a title in capitals is shown as 'Tus datos', an invisible one is
  // left out, a known one can be pressed, and MiCarne is dropped because it isn't among the
  // screen's options.
  jest.replaceProperty(menu.validateOptions[0], 'submenu', [
    option('TUS DATOS', 'proteccionDatos'),
    option('Aviso', 'DerechosPrivacidad', false),
    option('Condiciones', 'Terminos'),
    option('Mi carné', 'MiCarne'),
  ]);
  open();
  expect(await screen.findByRole('button', { name: 'Tus datos' })).toBeOnTheScreen();
  expect(screen.queryByText(/Aviso|carné/)).toBeNull();
  // Once with the loader, once with the menu.
  expect(await eventsNamed('Normatividad')).toHaveLength(2);
  fireEvent.press(screen.getByRole('button', { name: 'Condiciones' }));
  expect(openRoutes()).toEqual(['inicioNormatividad', 'Terminos']);
});

test('the authority can be reached without the menu', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  // With the menu answering 500, the failure text and the link must stand on the screen together.
  await steer({ rule: { match: 'home/menu', do: 'status', status: 500, times: 0 } });
  open();
  expect(await screen.findByText('No pudimos cargar esta información.')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('link', { name: /Superintendencia/ }));
  expect(openURL).toHaveBeenCalledWith(settings.regulatorUrl);
});
