/*
 * Shows the components that frame or accompany content: cards with facts, avatars, a menu,
 * placeholders and tags. The samples hold no state of their own and every press goes to one empty
 * handler, so any reaction on screen comes from the components themselves.
 */
import { View } from 'react-native';
import { Avatar, SizesAvatar } from '../avatar/avatar';
import { Button } from '../button/button';
import { Card, CardActions, CardContent, CardHeader } from '../card/card';
import { Divider } from '../divider/divider';
import { Fact, FactText } from '../fact/fact';
import { Icon } from '../icon/icon';
import { IconButton } from '../icon-button/icon-button';
import { Menu } from '../menu/menu';
import { Skeleton } from '../skeleton/skeleton';
import { Tag } from '../tag/tag';
import { Text } from '../text/text';
import type { Section } from './section';

const press = () => {};
/**
 * A picture carried in the URI itself, so it needs no network: a green 9 by 9 square with a blue
 * circle at its centre. The encoding matters because the colours contain #, which would otherwise
 * begin a fragment and cut the markup short.
 */
const PORTRAIT = {
  uri: `data:image/svg+xml,${encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><path fill="#8CC63F" d="M0 0h9v9H0z"/><circle cx="4.500" cy="4.500" r="2" fill="#002F87"/></svg>',
  )}`,
};

export const panelSections: Section[] = [
  {
    title: 'Card, Fact, Divider',
    // The first card leaves pressing to the button in its actions; the second takes onPress
    // itself, so the press belongs to the card as a whole.
    Example: () => (
      <>
        <Card>
          <CardHeader
            title="Resumen del pago"
            tag={<Tag text="Pendiente" style={{ color: '#fff', borderColor: '#fff' }} />}
            action={<Icon name="Chevronright" fill="#fff" width={16} height={16} />}
          />
          <CardContent>
            <Fact boldLabel label="Contrato" value="1020304" />
            <Fact label="Valor" value="$ 320.500" variant="h4" bold />
            <Fact beside label="Vence" value="31/01/2027" />
            <Divider />
            <FactText label="Rol:" value="Titular" />
          </CardContent>
          <CardActions>
            <Button text="pagar" onPress={press} />
          </CardActions>
        </Card>
        <Card onPress={press}>
          <CardContent row>
            <Text>Certificados</Text>
            <Icon name="Chevronright" width={16} height={16} />
          </CardContent>
        </Card>
      </>
    ),
  },
  {
    title: 'Avatar',
    // One avatar for each size; the medium one alone carries the camera button.
    Example: () => (
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
        {Object.values(SizesAvatar).map((size) => (
          <Avatar
            key={size}
            size={size}
            src={PORTRAIT}
            alt="Foto de Ana"
            icon={
              size === 'medium' ? (
                <IconButton aria-label="Cambiar foto" name="Camera" onPress={press} />
              ) : undefined
            }
          />
        ))}
      </View>
    ),
  },
  {
    title: 'Menu, Skeleton, Tag',
    // The zIndex lifts the menu's row above the siblings that follow it; without it, anything the
    // menu draws below its row could be covered by the skeletons and the tag.
    Example: () => (
      <>
        <View style={{ flexDirection: 'row', justifyContent: 'flex-end', zIndex: 1 }}>
          <Menu
            items={[
              { title: 'Editar', onPress: press },
              { title: 'Eliminar', onPress: press },
            ]}
          />
        </View>
        <Skeleton />
        <Skeleton h={60} />
        <Tag text="Vigente" />
      </>
    ),
  },
];
