import { DevSettings } from 'react-native';

/** The menu that a shaken phone opens. A shipped build has none. */
export const addDeveloperMenuItem = (title: string, onChoose: () => void): void =>
  DevSettings.addMenuItem(title, onChoose);
