import { AppBar, AppBarSelector, AppBarSelectorV2, AppBarTitle } from '../app-bar/app-bar';
import { BottomNavigation, BottomNavigationAction } from '../bottom-navigation/bottom-navigation';
import { BottomNavigationVariant } from '../bottom-navigation/navigation-styles';
import type { Section } from './section';

const contract = {
  title: 'Plan Esmeralda',
  subtitle: 'Contrato 1020304 - Familia 2',
  withIconMenu: true,
  onPress: () => {},
};

export const barSections: Section[] = [
  {
    title: 'AppBar',
    Example: () => (
      <>
        <AppBar>
          <AppBarSelector {...contract} informativeText />
        </AppBar>
        <AppBar variant="AppBarSelectorV2">
          <AppBarSelector {...contract} variant="AppBarSelectorV2" />
        </AppBar>
        <AppBar variant="AppBarSelectorV2">
          <AppBarSelectorV2 {...contract} />
        </AppBar>
        <AppBar>
          <AppBarTitle title="Mis datos" />
        </AppBar>
      </>
    ),
  },
  {
    title: 'BottomNavigation',
    Example: () =>
      Object.values(BottomNavigationVariant).map((variant) => (
        <Tabs key={variant} variant={variant} />
      )),
  },
];

function Tabs({ variant }: { variant: BottomNavigationVariant }) {
  return (
    <BottomNavigation selected="Home" variant={variant}>
      <BottomNavigationAction
        variant={variant}
        label="Inicio"
        value="Home"
        iconRegular="Home"
        iconSolid="Home"
      />
      <BottomNavigationAction
        variant={variant}
        label="Vales"
        value="Vales"
        iconRegular="Ticket"
        iconSolid="Ticket"
      />
      <BottomNavigationAction
        variant={variant}
        label="Directorio médico"
        value="Directorio"
        iconRegular="AddressBook"
        iconSolid="AddressBook"
      />
      <BottomNavigationAction
        variant={variant}
        label="Historial salud"
        value={['Historial', 'GenericWebView']}
        iconRegular="HeartPulse"
        iconSolid="HeartPulse"
      />
    </BottomNavigation>
  );
}
