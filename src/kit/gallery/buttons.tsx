/*
 * Shows the button and the icon button in their variants, colours, sizes and disabled states. Most
 * rows come from the tables of names that the components export, so a name added there shows up
 * here without an edit. The elements are made when the gallery renders an Example, and every live
 * button shares one empty handler.
 */
import { StyleSheet, View } from 'react-native';
import { Button, ButtonVariants } from '../button/button';
import { Icon } from '../icon/icon';
import { BgColors } from '../icon-button/color-sets';
import { IconButton, IconButtonVariants } from '../icon-button/icon-button';
import { Text } from '../text/text';
import { IconSizes } from '../theme/theme';
import type { Section } from './section';

/**
 * Does nothing, yet has to be passed: IconButton gives its Control no handler when it receives
 * none.
 */
const press = () => {};

export const buttonSections: Section[] = [
  {
    title: 'Button',
    Example: () =>
      Object.values(ButtonVariants).map((variant) => (
        <View key={variant} style={styles.row}>
          <Button variant={variant} text="continuar" onPress={press} />
          <Button variant={variant} text="continuar" disabled />
          <Button variant={variant} text="continuar" size="Little" enablePressed onPress={press} />
          <Button
            variant={variant}
            text="pagar"
            startIcon={<Icon name="Creditcard" type="regular" />}
            endIcon={<Icon name="Chevronright" type="regular" />}
            onPress={press}
          />
        </View>
      )),
  },
  {
    title: 'IconButton',
    // One row per colour; inside it each variant is drawn enabled and then disabled, so contained
    // and outlined make four buttons. The key joins both values, as in outlinedtrue, because the
    // variant alone would occur twice.
    Example: () =>
      Object.values(BgColors).map((bgColor) => (
        <View key={bgColor} style={styles.row}>
          {Object.values(IconButtonVariants).map((variant) =>
            [false, true].map((disabled) => (
              <IconButton
                key={`${variant}${disabled}`}
                aria-label={`${bgColor} ${variant}`}
                name="Heart"
                size="Little"
                {...{ bgColor, variant, disabled }}
                onPress={press}
              />
            )),
          )}
          <Text>{bgColor}</Text>
        </View>
      )),
  },
  {
    title: 'IconButton: sizes',
    Example: () => (
      <View style={styles.row}>
        {Object.values(IconSizes).map((size) => (
          <IconButton key={size} aria-label={size} name="Home" size={size} onPress={press} />
        ))}
      </View>
    ),
  },
];

/**
 * Declared after the sections that read it, which works because the Example functions run at
 * render time, once the module has loaded.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
});
