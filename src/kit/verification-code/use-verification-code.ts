import { createRef, useRef, useState } from 'react';
import {
  type NativeSyntheticEvent,
  StyleSheet,
  type TextInput,
  type TextInputKeyPressEventData,
} from 'react-native';
import { useTheme } from '../context/quorvane-context';
import { fontFace } from '../text/font-face';
import type { Theme } from '../theme/theme';

export function useVerificationCode(
  digits: number,
  onComplete?: (code: string[]) => void,
  onChange?: (text: string, index: number) => void,
) {
  const stylesTheme = codeStyles(useTheme());
  const [inputRefs] = useState(() => Array.from({ length: digits }, () => createRef<TextInput>()));
  const [code, setCode] = useState(() => inputRefs.map(() => ''));
  // The newest code: for a second key before the first is drawn, and for a `clear` kept for long.
  const latest = useRef(code);

  const replaceCode = (next: string[]) => {
    latest.current = next;
    setCode(next);
  };

  const handleCodeChange = (text: string, index: number) => {
    const next = latest.current.map((character, box) => (box === index ? text : character));
    replaceCode(next);
    if (text && index === next.length - 1) onComplete?.(next);
    if (text.length === 1) inputRefs[index + 1]?.current?.focus();
    onChange?.(text, index);
  };

  const handleKeyPress = (
    { nativeEvent }: NativeSyntheticEvent<TextInputKeyPressEventData>,
    index: number,
  ) => {
    if (nativeEvent.key === 'Backspace' && !latest.current[index]) {
      inputRefs[index - 1]?.current?.focus();
    }
  };

  const resetInputValidate = () => {
    replaceCode(inputRefs.map(() => ''));
    inputRefs[0]?.current?.focus();
  };

  return { stylesTheme, code, inputRefs, handleCodeChange, handleKeyPress, resetInputValidate };
}

const codeStyles = (theme: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-evenly', gap: 16 },
    box: {
      ...fontFace(theme, 700),
      flex: 1,
      minWidth: 0,
      minHeight: 45,
      paddingVertical: 0,
      borderWidth: 1,
      borderRadius: 4,
      borderColor: theme.colors.neutralColors[400],
      color: theme.colors.neutralColors[600],
      fontSize: 26,
      lineHeight: 22,
      textAlign: 'center',
      includeFontPadding: false,
    },
    error: { marginTop: 8, fontSize: 14, fontWeight: '400' },
  });
