/*
 * Lists the legal pages that the remote menu allows, with the regulator's seal below. The menu
 * document is loaded, validateMenuItems matches it against OPTIONS, and the resulting entries
 * become buttons that go through goToMenuRoute.
 */
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { Container } from '@/shell/container/container';
import { ListButtons } from '@/shell/lists/list-buttons';
import { getFirestoreDataValidate } from '@/shell/menus/menu-document';
import { type MenuItem, validateMenuItems } from '@/shell/menus/menu-items';
import { goTo, goToMenuRoute } from '@/shell/navigation';
import { Loaded } from '@/shell/screen/loaded';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useDrawnEvent } from '@/shell/screen/use-drawn-event';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { RegulatorSeal } from './regulator-seal';

/** The remote menu says which of these show, in what order and under what titles. */
const OPTIONS: readonly MenuItem[] = [
  { id: '1', titulo: 'Términos y condiciones', action: 'Terminos' },
  { id: '2', titulo: 'Aviso de privacidad', action: 'DerechosPrivacidad' },
  { id: '3', titulo: 'Ley de protección de datos', action: 'proteccionDatos' },
];

/**
 * The seal stands outside Loaded, so it is there while the menu loads and also when loading fails.
 */
export function InicioNormatividad() {
  // No access checks are passed, only the loader.
  const menu = useScreenData({
    load: async () => validateMenuItems(await getFirestoreDataValidate(), OPTIONS),
  });
  // Reported for drawings and not just for mounting: a normal visit gives two events, one with the
  // loader and one with the menu.
  useDrawnEvent(FIREBASE_EVENTS.NORMATIVITY, { description: 'Ingresa a normatividad' });
  return (
    <Container
      subHeader={<ScreenTitle title="Normatividad" />}
      isButtom
      onPress={() => goTo('Microfront')}
    >
      <Loaded from={menu}>
        {(options) => <ListButtons data={options} callbackAction={goToMenuRoute} />}
      </Loaded>
      <RegulatorSeal />
    </Container>
  );
}
