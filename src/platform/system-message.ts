import { Alert } from 'react-native';

export const showSystemMessage = (title: string, message: string): void =>
  Alert.alert(title, message);

/** A question that only its own two buttons answer. */
export const askBySystem = (title: string, message: string, onAccept: () => void): void =>
  Alert.alert(
    title,
    message,
    [
      { text: 'Cancelar', style: 'cancel' },
      { text: 'OK', onPress: onAccept },
    ],
    { cancelable: false },
  );
