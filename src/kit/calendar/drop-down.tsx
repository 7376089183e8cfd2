import { type ReactNode, useContext, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Button } from '../button/button';
import { useTheme } from '../context/quorvane-context';
import { Control } from '../control/control';
import { Icon } from '../icon/icon';
import { useMediaQuery } from '../text/devices';
import { Text } from '../text/text';
import { Backdrop } from '../window/backdrop';
import { Window } from '../window/window';

const LEAST_HEIGHT = 200;
const MARGIN = 8;

type DropDownProps = {
  name: string;
  text: string | number;
  open: boolean;
  setOpen: (open: boolean) => void;
  maxHeight?: number;
  children: ReactNode;
};

/** A button with a list that opens right below it, over everything else. */
export function DropDown({
  name,
  text,
  open,
  setOpen,
  maxHeight = Number.POSITIVE_INFINITY,
  children,
}: DropDownProps) {
  const { backgroundColors } = useTheme().colors;
  const { height } = useMediaQuery();
  const end = height - (useContext(SafeAreaInsetsContext)?.bottom ?? 0) - MARGIN;
  const anchor = useRef<View>(null);
  const [place, setPlace] = useState<{ left: number; top: number; width: number }>();

  // Measured at every press: the calendar may stand in a sheet that has moved since.
  const toggle = () => {
    anchor.current?.measureInWindow((left, top, width) => setPlace({ left, top, width }));
    setOpen(!open);
  };
  const close = () => setOpen(false);
  // Near the window's end the list moves up over the button, to stay in sight.
  const top = Math.min(place?.top ?? 0, end - LEAST_HEIGHT);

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
        style={styles.button}
      />
      <View ref={anchor} collapsable={false} />
      <Window aria-label={name} animationType="none" visible={open} onRequestClose={close}>
        <Backdrop onPress={close} />
        <View
          role="radiogroup"
          aria-label={name}
          style={[
            styles.list,
            { backgroundColor: backgroundColors.paper },
            place ?? styles.unplaced,
            { top, maxHeight: Math.min(maxHeight, end - top) },
          ]}
        >
          {children}
        </View>
      </Window>
    </View>
  );
}

export const OPTION_HEIGHT = 44;

type OptionProps = { text: string | number; selected: boolean; onPress: () => void };

export function Option({ text, selected, onPress }: OptionProps) {
  return (
    <Control role="radio" aria-checked={selected} onPress={onPress} style={styles.option}>
      <Text bold={selected}>{text}</Text>
    </Control>
  );
}

const styles = StyleSheet.create({
  // The longest month still fits beside the year on a narrow phone.
  button: { paddingHorizontal: 10 },
  list: {
    position: 'absolute',
    padding: 8,
    borderRadius: 8,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)',
  },
  unplaced: { opacity: 0 },
  option: { minHeight: OPTION_HEIGHT, justifyContent: 'center' },
});
