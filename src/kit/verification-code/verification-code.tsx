import { useEffect } from 'react';
import { TextInput, View } from 'react-native';
import { enlargeText, useTextScale } from '../text/text-scale';
import { ErrorText } from '../text-input/error-text';
import { useVerificationCode } from './use-verification-code';

/** `clear` empties all boxes and starts again in the first. */
export type VerificationCodeHandle = { clear: () => void };

export type VerificationCodeProps = {
  digits?: number;
  errorText?: string;
  onRef?: (handle: VerificationCodeHandle) => void;
  /** Comes when the last box is filled, even if others are still empty. */
  onComplete?: (code: string[]) => void;
  onSubmitEditing?: () => void;
  onChange?: (text: string, index: number) => void;
};

export function VerificationCode({
  digits = 6,
  errorText,
  onRef,
  onComplete,
  onSubmitEditing,
  onChange,
}: VerificationCodeProps) {
  const { stylesTheme, code, inputRefs, handleCodeChange, handleKeyPress, resetInputValidate } =
    useVerificationCode(digits, onComplete, onChange);
  const scale = useTextScale();

  useEffect(() => {
    onRef?.({ clear: resetInputValidate });
  }, []);

  return (
    <View>
      <View style={stylesTheme.row}>
        {code.map((character, index) => (
          <TextInput
            // biome-ignore lint/suspicious/noArrayIndexKey: a box is its place.
            key={index}
            ref={inputRefs[index]}
            aria-label={`Carácter ${index + 1} de ${code.length} del código`}
            value={character}
            maxLength={1}
            keyboardType="numeric"
            placeholder="-"
            placeholderTextColor="#B4B4B4"
            submitBehavior={index + 1 === digits ? undefined : 'submit'}
            onChangeText={(text) => handleCodeChange(text, index)}
            onKeyPress={(event) => handleKeyPress(event, index)}
            onSubmitEditing={index + 1 === digits ? () => onSubmitEditing?.() : undefined}
            style={enlargeText(stylesTheme.box, scale)}
          />
        ))}
      </View>
      {errorText ? <ErrorText style={stylesTheme.error}>{errorText}</ErrorText> : null}
    </View>
  );
}
