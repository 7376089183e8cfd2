import { generateKeyPairSync } from 'node:crypto';
import { compactDecrypt } from 'jose';
import { encryptWithoutScreen } from '../../../test/encryption';
