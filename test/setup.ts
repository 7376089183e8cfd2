import { configure } from '@testing-library/react-native';
import { resetPhone } from './device';

// A test outlives what it waits for, or nobody reads what was missing.
jest.setTimeout(40_000);
configure({ asyncUtilTimeout: 12_000 });

// The status bar clears with the real clock what it has set by a fake one. Node would count one too
// few from then on, and tests that come later in the same process would wait for ever.
const { clearImmediate } = global;
const { constructor: Immediate } = setImmediate(() => {});
global.clearImmediate = (immediate) => {
  if (immediate instanceof Immediate) clearImmediate(immediate);
};

/*
 * Node miscounts when it is to clear an immediate that isn't its own, and from then on a single one never
 * comes: tests hang at random. React Native's status bar hands it those of fake timers.
 */
const { clearImmediate: clear } = global;
global.clearImmediate = (immediate) => {
  if (immediate && '_onImmediate' in immediate) clear(immediate);
};

beforeEach(resetPhone);
