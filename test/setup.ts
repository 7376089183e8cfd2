import { configure } from '@testing-library/react-native';
import { resetPhone } from './device';

// A test's limit is longer than a search's: otherwise it would end without saying what was missing.
jest.setTimeout(120_000);
configure({ asyncUtilTimeout: 12_000 });

// React Native's status bar clears with the real clock what it has set by a fake one. Node would count
// one too few from then on, and later tests of the same process would wait for what never comes.
const { clearImmediate } = global;
const { constructor: Immediate } = setImmediate(() => {});
global.clearImmediate = (immediate) => {
  if (immediate instanceof Immediate) clearImmediate(immediate);
};

// Screens also change between a test's steps: React would complain of each change outside `act`.
beforeAll(() => Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }));

beforeEach(resetPhone);

// React Native's own frames ask Jest for the time, which complains once the last test is over.
global.requestAnimationFrame = (draw) => Number(setTimeout(() => draw(Date.now()), 0));
