/*
 * Draws a labelled text field that can also serve as a picker which takes no typing. A pressable
 * area holds the label, the icons and the native input; a press on it goes to the caller's
 * container handler or, without one, puts the cursor in the field. The text isn't kept here:
 * `value` and its change handler travel in `rest` to the native input, and focus is the only
 * state. Label, required mark and error are also turned into plain text for screen readers.
 */
import { memo, type ReactNode, type RefObject, useEffect, useId, useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  TextInput,
  type TextInputProps,
  View,
} from 'react-native';
import { keepPlace } from '@/platform/reading-place';
import { AppDynamicsMannager, useTheme } from '../context/quorvane-context';
import { Icon } from '../icon/icon';
import type { InputModeOptions, OnPressDecoratorsTypes } from '../text/input-names';
import { Text } from '../text/text';
import { enlargeText, useTextScale } from '../text/text-scale';
import { ErrorText } from './error-text';
import { FieldIcon } from './field-icon';
import { FieldLabel } from './field-label';
import {
  type InputVariants,
  inputStyles,
  outlinedStyles,
  standardStyles,
  useWebStyles,
} from './input-styles';
import { pickerParts } from './picker-parts';

/**
 * The platform's own `inputMode` is left out because it has no 'password'. That mode is turned
 * into 'text' with hidden letters before it reaches the native input.
 */
export type InputProps = Omit<TextInputProps, 'inputMode'> & {
  label?: ReactNode;
  variant?: InputVariants;
  /** Any other text than "default" draws the field for a dark background. */
  inputStyle?: string;
  inputMode?: InputModeOptions;
  required?: boolean;
  /**
   * Stops typing as `editable` false does, and also silences the icons and applies the disabled
   * styles.
   */
  disabled?: boolean;
  /**
   * Gives way to `errorText` while there is one.
   */
  helperText?: ReactNode;
  errorText?: ReactNode;
  startIcon?: ReactNode;
  endIcon?: ReactNode;
  /** What a press on the end icon does, for screen readers; a password field knows it by itself. */
  endIconLabel?: string;
  onRef?: (holder: RefObject<TextInput | null>) => void;
  /** Takes every press on the field; with `editable` false the field opens a list or a sheet. */
  onPressContainer?: (event: GestureResponderEvent) => void;
  /**
   * Told which part was pressed. 'clearValue' is the cross of an outlined field with an error; the
   * field only reports it, and changing the value is up to the caller.
   */
  onPressDecorators?: (event: GestureResponderEvent, decoration: OnPressDecoratorsTypes) => void;
};

/** Drawn again only when a property changes, so typing in one field leaves the others alone. */
export const Input = memo(function Input({
  label,
  variant = 'standard',
  inputStyle = 'default',
  inputMode,
  required = false,
  disabled = false,
  editable = true,
  helperText,
  errorText,
  startIcon,
  endIcon,
  endIconLabel,
  onRef,
  onPressContainer,
  onPressDecorators,
  onPressIn,
  onFocus,
  onBlur,
  onSubmitEditing,
  secureTextEntry,
  'aria-expanded': expanded,
  ...rest
}: InputProps) {
  const theme = useTheme();
  const scale = useTextScale();
  const webStyles = useWebStyles();
  const errorId = useId();
  const area = useRef<View>(null);
  const field = useRef<TextInput>(null);
  // One half of the label's `isUp`. The other is a value or placeholder, so for an empty field
  // without a placeholder it holds only during focus.
  const [focused, setFocused] = useState(false);

  const outlined = variant === 'outlined';
  const shared = inputStyles(theme, inputStyle);
  const own = (outlined ? outlinedStyles : standardStyles)(theme, inputStyle);

  // A label made of elements gives no string, so the name falls back to the aria-label and then
  // the placeholder. `rest` is spread later on the input, where an aria-label of the caller's
  // replaces this name.
  const name = typeof label === 'string' ? label : (rest['aria-label'] ?? rest.placeholder);
  // Only strings pass the filter, so `false`, undefined and elements drop out. A required field
  // with the error 'Muy corto' gives 'Obligatorio. Muy corto'; without either note the hint is
  // undefined.
  const notes = [required && 'Obligatorio', errorText].filter((note) => typeof note === 'string');
  const hint = notes.join('. ') || undefined;
  const isPassword = inputMode === 'password';
  // A password stays hidden unless the caller passes exactly `false`, so leaving the property out
  // hides it. Other modes pass it on unchanged.
  const isHidden = isPassword ? secureTextEntry !== false : secureTextEntry;
  const takesText = editable && !disabled;
  const isPicker = !takesText && onPressContainer !== undefined;

  // Hands over the ref object, not the input, so the caller reads `current` when it needs it. An
  // `onRef` written inline is a new function at each render and is called again each time.
  useEffect(() => {
    onRef?.(field);
  }, [onRef]);

  // The container's handler takes the place of focusing. A field that takes no text and has no
  // such handler does nothing after keepPlace.
  const pressArea = (event: GestureResponderEvent) => {
    keepPlace(area.current);
    if (onPressContainer) onPressContainer(event);
    else if (takesText) field.current?.focus();
  };
  // Focuses only in the standard variant, and leaves that out when the container's handler takes
  // the press. The decorator hears of the press before the container does.
  const pressLabel = (event: GestureResponderEvent) => {
    if (!outlined && !onPressContainer && !disabled) field.current?.focus();
    onPressDecorators?.(event, 'label');
    onPressContainer?.(event);
  };
  // Gives undefined, not an empty handler, without `onPressDecorators` or while disabled.
  // Otherwise the decorator learns which icon it was, and the container's handler runs after it.
  const pressIcon = (icon: OnPressDecoratorsTypes) =>
    onPressDecorators && !disabled
      ? (event: GestureResponderEvent) => {
          onPressDecorators(event, icon);
          onPressContainer?.(event);
        }
      : undefined;
  // The notes stand outside the pressable area, so their presses go to the decorator alone and,
  // unlike those of icons, also while the field is disabled.
  const pressNote = (note: OnPressDecoratorsTypes) =>
    onPressDecorators && ((event: GestureResponderEvent) => onPressDecorators(event, note));

  // Three sets of properties come back: for the pressable area, for the view around the input and
  // for the input itself. A field that takes typing has none, and the spreads below then add
  // nothing.
  const picker = isPicker
    ? pickerParts({
        name,
        value: rest.value,
        hint,
        isOpen: expanded,
        isDisabled: disabled,
        open: onPressContainer,
      })
    : undefined;

  return (
    <View>
      <Pressable ref={area} accessible={false} tabIndex={-1} {...picker?.box} onPress={pressArea}>
        {/* An empty label would take a line on phones. */}
        {(label || required) && (
          <FieldLabel
            variant={variant}
            inputStyle={inputStyle}
            isUp={focused || Boolean(rest.value || rest.placeholder)}
            required={required}
            onPress={pressLabel}
          >
            {label}
          </FieldLabel>
        )}
        <View
          style={[
            own.inputContainer,
            disabled && shared.borderDisabled,
            Boolean(errorText) && shared.borderError,
          ]}
        >
          <View style={shared.inputInside}>
            {outlined && startIcon && (
              <FieldIcon style={shared.icon} onPress={pressIcon('startIcon')}>
                {startIcon}
              </FieldIcon>
            )}
            <View {...picker?.aroundText} style={{ flex: 1 }}>
              <TextInput
                ref={field}
                aria-label={name}
                {...{
                  'aria-required': required,
                  'aria-invalid': Boolean(errorText),
                  'aria-describedby': errorText ? errorId : undefined,
                }}
                accessibilityHint={hint}
                aria-disabled={disabled}
                editable={takesText}
                autoCapitalize={isPassword || inputMode === 'email' ? 'none' : undefined}
                // A password that is shown is a text like any other to the keyboard, which would learn it.
                {...(isPassword && { autoCorrect: false, spellCheck: false })}
                inputMode={isPassword ? 'text' : inputMode}
                // The phone offers the member's own address or number.
                autoComplete={inputMode === 'email' || inputMode === 'tel' ? inputMode : undefined}
                secureTextEntry={isHidden}
                placeholderTextColor={shared.placeholder.color}
                style={[
                  enlargeText(shared.input, scale),
                  own.input,
                  isPicker && rest.multiline && shared.pickedLines,
                  disabled && shared.inputDisabled,
                  !isPicker && webStyles,
                ]}
                onPressIn={(event) => {
                  // A native input takes touches for itself, so the container's handler is called
                  // from here too, ahead of the caller's `onPressIn`.
                  onPressContainer?.(event);
                  onPressIn?.(event);
                }}
                onFocus={(event) => {
                  // `onFocus` and `onBlur` are taken out of `rest` for this: left in, the later
                  // spread would replace these handlers and `focused` would never change.
                  setFocused(true);
                  AppDynamicsMannager.setSessionFrame(`NMB Input onFocus label: ${name}`);
                  onFocus?.(event);
                }}
                onBlur={(event) => {
                  setFocused(false);
                  onBlur?.(event);
                }}
                onSubmitEditing={
                  onSubmitEditing &&
                  ((event) => {
                    // Set before the caller's handler, so the frame is in place while that runs.
                    // It gets the field's name, not the typed text.
                    AppDynamicsMannager.setSessionFrame(`NMB Input onSubmitEditing label: ${name}`);
                    onSubmitEditing(event);
                  })
                }
                {...picker?.text}
                {...rest}
              />
            </View>
            {endIcon && (
              <FieldIcon
                name={
                  endIconLabel ??
                  (isPassword ? `${isHidden ? 'Mostrar' : 'Ocultar'} contraseña` : undefined)
                }
                style={shared.icon}
                onPress={pressIcon('endIcon')}
              >
                {endIcon}
              </FieldIcon>
            )}
          </View>
          {outlined && errorText && (
            <FieldIcon style={shared.rightIconError} onPress={pressIcon('clearValue')}>
              <Icon name="Close" width={10} height={10} fill="#fafafa" />
            </FieldIcon>
          )}
        </View>
      </Pressable>
      {errorText ? (
        <ErrorText
          id={errorId}
          style={[shared.errorText, own.errorText]}
          onPress={pressNote('errorText')}
        >
          {errorText}
        </ErrorText>
      ) : (
        helperText && (
          <Text role="none" style={shared.helperText} onPress={pressNote('helperText')}>
            {helperText}
          </Text>
        )
      )}
    </View>
  );
});
