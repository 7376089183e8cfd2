/*
 * Tells which systems the application supports and which version is installed, the latter from
 * EnvironmentConfig. Each entry of SYSTEMS becomes a card, and the cards share a row or wrap
 * according to the text size the member has chosen.
 */
import { StyleSheet, View } from 'react-native';
import { EnvironmentConfig } from '@/core/environment';
import { Card, CardContent } from '@/kit/card/card';
import { useTheme } from '@/kit/context/quorvane-context';
import { Icon } from '@/kit/icon/icon';
import { Text } from '@/kit/text/text';
import { useTextScale } from '@/kit/text/text-scale';
import { Container } from '@/shell/container/container';
import { resetStackAndNavigate } from '@/shell/navigation';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { ABOUT_APP } from './configuracion';

/**
 * An entry needs icon when its icon isn't 'Android': the drawing code falls back to that name and
 * not to the entry's own. With as const the names stay literal types.
 */
const SYSTEMS = [
  { name: 'Android', since: 'desde la versión 7' },
  { name: 'iOS', icon: 'Apple', since: 'desde la versión 16.4' },
] as const;

/**
 * The starting width of a card at text scale 1, before it grows or shrinks.
 */
const NARROWEST_CARD = 120;

export function InfoApp() {
  const { main } = useTheme().colors.primaryColors;
  // The basis follows the text scale, so at 1.5 a card starts from 180 instead of 120. Two such
  // cards with their gap of 16 need 376, and on a narrower row the second moves below the first.
  const card = [styles.card, { flexBasis: NARROWEST_CARD * useTextScale() }];
  return (
    <Container
      subHeader={<ScreenTitle title="Información de la aplicación" text={ABOUT_APP} />}
      isButtom
      onPress={() => resetStackAndNavigate('Configuracion')}
    >
      <View style={styles.page}>
        <Text align="center">La aplicación móvil soporta el sistema operativo</Text>
        <View style={styles.cards}>
          {SYSTEMS.map(({ name, since, ...system }) => (
            <Card key={name} style={card}>
              <CardContent center style={styles.system}>
                <Icon
                  type="solid"
                  name={'icon' in system ? system.icon : 'Android'}
                  width={40}
                  height={40}
                  fill={main}
                />
                <Text variant="h4" bold align="center">
                  {name}
                </Text>
                <Text align="center">{since}</Text>
              </CardContent>
            </Card>
          ))}
        </View>
        <Text bold align="center">
          {EnvironmentConfig.VERSION_TEXT}
        </Text>
      </View>
    </Container>
  );
}

/**
 * flexWrap on the row works with the basis set in the component, and flexGrow lets the cards fill
 * whatever width is left.
 */
const styles = StyleSheet.create({
  page: { gap: 28, padding: 20, paddingTop: 32 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  card: { flexGrow: 1, flexShrink: 1 },
  system: { gap: 8 },
});
