/*
 * Lists the settings options and passes the chosen one to goToMenuRoute.
 */
import { Container } from '@/shell/container/container';
import { ListButtons } from '@/shell/lists/list-buttons';
import { goToHome, goToMenuRoute } from '@/shell/navigation';
import { ScreenTitle } from '@/shell/screen/screen-title';

/**
 * The action is what takes the member on, here to InfoApp. The titulo is the text shown.
 */
const OPTIONS = [{ id: '1', titulo: 'Información de la aplicación', action: 'InfoApp' }];

/**
 * Exported because the InfoApp screen repeats it under its own title.
 */
export const ABOUT_APP = 'Descubre todo lo que necesitas saber sobre nuestra aplicación.';

export function Configuracion() {
  return (
    <Container
      subHeader={<ScreenTitle title="Configuración de la APP" text={ABOUT_APP} />}
      isButtom
      onPress={goToHome}
    >
      <ListButtons data={OPTIONS} callbackAction={goToMenuRoute} />
    </Container>
  );
}
