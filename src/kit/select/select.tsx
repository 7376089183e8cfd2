import { useId, useState } from 'react';
import { type GestureResponderEvent, ScrollView, StyleSheet } from 'react-native';
import { Card, CardContent } from '../card/card';
import { useTheme } from '../context/quorvane-context';
import { Control } from '../control/control';
import { Icon } from '../icon/icon';
import { useFollowedState } from '../state/followed-state';
import type { InputModeOptions } from '../text/input-names';
import { Text } from '../text/text';
import { Input } from '../text-input/text-input';

export type SelectProps = {
  value?: string;
  label?: string;
  options?: string[];
  inputMode?: InputModeOptions;
  onChange?: (event: GestureResponderEvent, option: string) => void;
  onPressContainer?: (event: GestureResponderEvent) => void;
};

/** A field whose options open right under it. */
export function Select({
  value,
  label,
  options = [],
  inputMode = 'text',
  onChange,
  onPressContainer,
}: SelectProps) {
  const { colors, sizes } = useTheme();
  const listId = useId();
  const [collapsed, setCollapsed] = useState(true);
  const [selected, setSelected] = useFollowedState(value);
  return (
    <>
      <Input
        variant="outlined"
        editable={false}
        label={label}
        value={selected}
        inputMode={inputMode}
        aria-expanded={!collapsed}
        {...{ 'aria-controls': collapsed ? undefined : listId }}
        endIcon={
          <Icon
            type="regular"
            name={collapsed ? 'ChevronDown' : 'ChevronUp'}
            {...sizes.icon.ExtraSmall}
          />
        }
        onPressContainer={(event) => {
          onPressContainer?.(event);
          setCollapsed(!collapsed);
        }}
      />
      {!collapsed && (
        <Card style={styles.card}>
          <CardContent style={styles.content}>
            <ScrollView id={listId} role="radiogroup" nestedScrollEnabled style={styles.list}>
              {options.map((option, index) => (
                <Control
                  // biome-ignore lint/suspicious/noArrayIndexKey: two options may be equal.
                  key={`${option}-${index}`}
                  role="radio"
                  aria-checked={option === selected}
                  onPress={(event) => {
                    onChange?.(event, option);
                    setSelected(option);
                    setCollapsed(true);
                  }}
                  style={({ pressed }) => [
                    styles.option,
                    (pressed || option === selected) && {
                      backgroundColor: colors.neutralColors[300],
                    },
                    pressed && styles.pressed,
                  ]}
                >
                  <Text>{option}</Text>
                </Control>
              ))}
            </ScrollView>
          </CardContent>
        </Card>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 5 },
  content: { padding: 0 },
  list: { maxHeight: 150 },
  option: { minHeight: 44, justifyContent: 'center', padding: 8 },
  pressed: { opacity: 0.6 },
});
