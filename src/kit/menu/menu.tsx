import { useState } from 'react';
import { type GestureResponderEvent, StyleSheet, Text, View } from 'react-native';
import { Control } from '../control/control';
import { IconButton } from '../icon-button/icon-button';
import { enlargeText, useTextScale } from '../text/text-scale';

type MenuEntry = { title: string; onPress: (event: GestureResponderEvent) => void };

export function Menu({ items = [] }: { items?: MenuEntry[] }) {
  const [open, setOpen] = useState(false);
  const scale = useTextScale();
  return (
    <View style={styles.anchor}>
      <IconButton
        aria-label={open ? 'Cerrar menú' : 'Abrir menú'}
        aria-expanded={open}
        name="Close"
        size="ExtraSmall"
        bgColor="neutral"
        onPress={() => setOpen(!open)}
      />
      {open && (
        <View role="menu" style={styles.panel}>
          {items.map(({ title, onPress }, position) => (
            <Control
              // biome-ignore lint/suspicious/noArrayIndexKey: two entries may have one title.
              key={position}
              role="menuitem"
              style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
              onPress={onPress}
            >
              <Text style={enlargeText(styles.title, scale)}>{title}</Text>
            </Control>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  anchor: { zIndex: 1 },
  panel: {
    position: 'absolute',
    top: 30,
    right: 0,
    backgroundColor: '#fff',
    borderRadius: 5,
    padding: 10,
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 3.84,
    elevation: 5,
  },
  entry: { minHeight: 44, justifyContent: 'center', paddingVertical: 5, paddingHorizontal: 10 },
  pressed: { opacity: 0.2 },
  title: { fontSize: 16, color: '#333' },
});
