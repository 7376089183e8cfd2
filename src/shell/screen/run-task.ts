import type { GestureResponderEvent } from 'react-native';
import { press } from './press';

/** Being replaced by `press`, whose work may set off other work. */
export const runTask = (work: () => unknown, leave?: () => void) =>
  press(work, leave)({} as GestureResponderEvent);
