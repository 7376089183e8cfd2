import { configure } from '@testing-library/react-native';
import { resetPhone } from './device';

// A test outlives what it waits for, or nobody reads what was missing.
jest.setTimeout(40_000);
configure({ asyncUtilTimeout: 12_000 });

beforeEach(resetPhone);
