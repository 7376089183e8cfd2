import { act, renderHook } from '@testing-library/react-native';
import { byPhoneRules, byRules, ofName, useFields } from './use-fields';

const CHECKS = {
  phone: byPhoneRules({ required: true, onlynumbers: true, maxlength: 10 }),
  request: byRules({ required: true, onlynumbers: true }),
};

const open = (phone: string, request = '1') =>
  renderHook(() => useFields({ phone, request }, CHECKS)).result;

test.each([
  '+573105551234',
  '+57 (310) 555-1234',
  '310.555.12 34',
  '\u202a+57 310\u2011555 1234\u202c',
])('a telephone number may come as %j, from a record or from the keyboard', (written) => {
  expect(open(written).current.values.phone).toBe('3105551234');
  const fields = open('');
  act(() => fields.current.typed('phone').onChangeText(written));
  expect(fields.current.typed('phone')).toMatchObject({ value: written, errorText: null });
  expect(fields.current.values.phone).toBe('3105551234');
});

test('a name shows as it was typed, and is sent with the apostrophe that everybody knows', () => {
  const checks = { name: ofName(byRules({ letters: true })) };
  const fields = renderHook(() => useFields({ name: '' }, checks)).result;
  for (const written of ["O'Byrne", 'O’Byrne', 'O‘Byrne', 'O´Byrne ']) {
    act(() => fields.current.typed('name').onChangeText(written));
    expect(fields.current.typed('name')).toMatchObject({ value: written, errorText: null });
    expect(fields.current.values.name).toBe("O'Byrne");
  }
});

test("another country's number isn't made one of ours, and no other number loses its signs", () => {
  const fields = open('+1 305 555 1234', ' 12-3 ');
  expect(fields.current.values).toEqual({ phone: '+13055551234', request: '12-3' });
  act(() => expect(fields.current.areRight(['phone', 'request'])).toBe(false));
  expect(fields.current.hasErrors(['phone'])).toBe(true);
  expect(fields.current.hasErrors(['request'])).toBe(true);
});
