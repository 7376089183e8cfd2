import { desencriptarBase64, h45h1ngM3t40d, ntvtE241t5i2, onCipherKeyMissing } from './cipher';
import { GlobalData } from './global-data';

const KEY = 'MDEyMzQ1Njc4OWFiY2RlZg==';

beforeEach(() => GlobalData.setItem('SERVICES_EN', KEY));

test.each([
  [12, 'cqGj08+5OITsc9UGP/8TAg=='],
  ['María', '6LUTDJAIf5glsdlGg0Y0ew=='],
  ['1234567890123456', '1B9XgqmpIGWxw2V8SNuWEw=='],
  ['', ''],
])('%p travels as %p and comes back', async (plain, cipherText) => {
  expect(await ntvtE241t5i2(plain)).toBe(cipherText);
  expect(await h45h1ngM3t40d(cipherText)).toBe(String(plain));
});

test('seventeen digits need a second block', async () => {
  expect(await ntvtE241t5i2('12345678901234567')).toHaveLength(44);
});

test('the remote list is enciphered, and encoded once more', async () => {
  const list =
    'a0NVVGVTWG5KdS96RkdIOWhKUXVqSUEzOHJuMVZNQnRzQys2L3Q4c2d5QTJFY1IvV2dDMHo0aTJsVS85bVlyRA==';
  expect(await desencriptarBase64(list)).toEqual([{ name: 'TIME_INACTIVITY', value: '120000' }]);
});

test('a missing key is loaded first; another key fails instead of giving rubbish', async () => {
  GlobalData.clear();
  onCipherKeyMissing(async () => GlobalData.setItem('SERVICES_EN', KEY));
  expect(await ntvtE241t5i2(12)).toBe('cqGj08+5OITsc9UGP/8TAg==');

  GlobalData.setItem('SERVICES_EN', 'ZmVkY2JhOTg3NjU0MzIxMA==');
  await expect(h45h1ngM3t40d('6LUTDJAIf5glsdlGg0Y0ew==')).rejects.toThrow();
});
