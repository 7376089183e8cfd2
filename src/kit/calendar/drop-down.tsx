import { type ReactNode, useRef, useState } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { Button } from '../button/button';
import { useTheme } from '../context/quorvane-context';
import { Icon } from '../icon/icon';
import { useMediaQuery } from '../text/devices';
import { Text } from '../text/text';

type DropDownProps = {
  name: string;
  text: string | number;
  open: boolean;
  setOpen: (open: boolean) => void;
  maxHeight?: number;
  children: ReactNode;
};

/** A button with a list that opens right below it, over everything else. */
export function DropDown({ name, text, open, setOpen, maxHeight, children }: DropDownProps) {
  const { backgroundColors } = useTheme().colors;
  const window = useMediaQuery();
  const anchor = useRef<View>(null);
  const [place, setPlace] = useState<{ left: number; top: number; width: number }>();

  // Measured at every press: the calendar may stand in a sheet that has moved since.
  const toggle = () => {
    anchor.current?.measureInWindow((left, top, width) => setPlace({ left, top, width }));
    setOpen(!open);
  };
  const close = () => setOpen(false);
  const room = place && window.height - place.top - 8;

  return (
    <View>
      <Button
        variant="outlined"
        size="Little"
        text={text}
        aria-label={`${name}: ${text}`}
        aria-expanded={open}
        endIcon={<Icon type="regular" name={open ? 'ChevronUp' : 'ChevronDown'} />}
        onPress={toggle}
      />
      <View ref={anchor} collapsable={false} />
      <Modal
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        animationType="none"
        visible={open}
        onRequestClose={close}
      >
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={close}
          style={StyleSheet.absoluteFill}
        />
        <View
          accessibilityViewIsModal
          onAccessibilityEscape={close}
          style={[
            styles.list,
            { backgroundColor: backgroundColors.paper },
            place ?? styles.unplaced,
            { maxHeight: Math.min(maxHeight ?? Number.POSITIVE_INFINITY, room ?? window.height) },
          ]}
        >
          {children}
        </View>
      </Modal>
    </View>
  );
}

export const OPTION_HEIGHT = 44;

type OptionProps = { text: string | number; selected: boolean; onPress: () => void };

export function Option({ text, selected, onPress }: OptionProps) {
  return (
    <Pressable role="menuitem" aria-selected={selected} onPress={onPress} style={styles.option}>
      <Text bold={selected}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  list: {
    position: 'absolute',
    padding: 8,
    borderRadius: 8,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)',
  },
  unplaced: { opacity: 0 },
  option: { minHeight: OPTION_HEIGHT, justifyContent: 'center' },
});
