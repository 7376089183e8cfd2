import { configure } from '@testing-library/react-native';
import { resetPhone } from './device';

configure({ asyncUtilTimeout: 5000 });

beforeEach(resetPhone);
