import { Alert } from 'react-native';

export const showSystemMessage = (title: string, message: string): void =>
  Alert.alert(title, message);
