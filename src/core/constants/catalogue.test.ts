import { encryptText } from '../aes';
import { builtInConstants } from './catalogue';

test('texts that are cut, joined or replaced at a number fit together', () => {
  const texts = builtInConstants;
  expect(texts.MSG_MAYORES_EDAD_COMPRA_VALES).toContain(texts.MSG_MAYORES_EDAD);
  for (const text of [
    texts.NEW_MSG_NO_ACTIVE_CONTRACT_BODY,
    texts.NEW_MSG_RESTRICCION_MENOR_EDAD,
  ]) {
    const number = text.match(/\d+/)?.[0];
    expect(number).toBe(texts.DEFAULT_TELEFONO_EMERGENCIA);
  }
});

test('a user name or password cannot change the form of the token request', () => {
  jest.isolateModules(() => {
    const { settings } = require('../settings');
    const enciphered = (text: string) => encryptText(text, settings.encryptionKeyBase64);
    settings.userToken = enciphered('app&grant_type=x');
    settings.passwordToken = enciphered('50% + 1');
    expect(require('./credentials').credentials.BODY_TOKEN_GENERAL).toBe(
      'grant_type=password&username=app%26grant_type%3Dx&password=50%25%20%2B%201',
    );
  });
});
