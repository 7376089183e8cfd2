import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { sleep } from '@/core/time';
import { Control } from '@/kit/control/control';
import { DoublePressShield } from '@/kit/control/double-press-shield';
import type { IconName, IconTypes } from '@/kit/icon/icon-names';
import { IconButton } from '@/kit/icon-button/icon-button';
import { Text } from '@/kit/text/text';
import { useTextScale } from '@/kit/text/text-scale';
import { roles } from '@/kit/theme/theme';
import { Window } from '@/kit/window/window';
import { press } from '@/shell/screen/press';

interface MenuOption {
  text: string;
  onPress: () => unknown;
  endIcon?: { name: IconName; type: IconTypes; action: () => void };
}

interface PaymentKebabMenuProps {
  /** Whose options they are. */
  name: string;
  /** Empty entries are skipped. */
  options: readonly (MenuOption | false | null | undefined)[];
}

/** How long the menu takes to go. What an option opens comes after that. */
const CLOSING_MS = 100;
/** The height of a menu with three options. */
const LEAST_HEIGHT = 180;

/** What can be done with one plan that a card pays. */
export function PaymentKebabMenu({ name, options }: PaymentKebabMenuProps) {
  const anchor = useRef<View>(null);
  const { height } = useWindowDimensions();
  const room = height - LEAST_HEIGHT * useTextScale();
  const [isOpen, setOpen] = useState(false);
  const [below, setBelow] = useState(0);
  const close = () => setOpen(false);
  // A plan at the window's end has no room below it.
  const top = Math.min(below, room);

  function open() {
    anchor.current?.measureInWindow((_left, y, _width, size) => setBelow(y + size + 5));
    setOpen(true);
  }

  async function choose({ onPress }: MenuOption) {
    close();
    await sleep(CLOSING_MS);
    await onPress();
  }

  return (
    <View ref={anchor} collapsable={false}>
      <IconButton
        aria-label={`Opciones de ${name}`}
        aria-expanded={isOpen}
        type="regular"
        name="Ellipsisvertical"
        variant="outlined"
        size="ExtraSmall"
        style={styles.button}
        onPress={open}
      />
      <Window
        aria-label={`Opciones de ${name}`}
        animationType="fade"
        visible={isOpen}
        onRequestClose={close}
      >
        <Control aria-label="Cerrar opciones" style={styles.layer} onPress={close} />
        <View role="menu" style={[styles.panel, { top }]}>
          {options.map(
            (option) =>
              option && (
                <View key={option.text} style={styles.option}>
                  <Control
                    role="menuitem"
                    style={styles.text}
                    onPress={press(() => choose(option))}
                  >
                    <Text>{option.text}</Text>
                  </Control>
                  {option.endIcon && (
                    <IconButton
                      role="menuitem"
                      aria-label={`Más sobre ${option.text}`}
                      type={option.endIcon.type}
                      name={option.endIcon.name}
                      size="ExtraSmall"
                      onPress={option.endIcon.action}
                    />
                  )}
                </View>
              ),
          )}
        </View>
        <DoublePressShield />
      </Window>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { width: 40, height: 40, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  layer: StyleSheet.absoluteFill,
  panel: {
    position: 'absolute',
    right: 40,
    maxWidth: 280,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: roles.paper,
    elevation: 5,
    shadowColor: '#000000',
    shadowOpacity: 0.25,
    shadowRadius: 4,
  },
  option: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, gap: 8 },
  text: { flexGrow: 1, flexShrink: 1, minHeight: 44, justifyContent: 'center' },
});
