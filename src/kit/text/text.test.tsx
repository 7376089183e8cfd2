/*
 * Checks the look of Text by platform and window width, and the changes of case. Looks are drawn
 * through one helper that fakes platform and window before it renders.
 */
import { render, screen } from '@testing-library/react-native';
import { Dimensions, Platform } from 'react-native';
import { type CaseTypes, getCaseType } from './case-types';
import { Text } from './text';

/**
 * The fakes must stand before the render, which reads them. A `fontScale` of 1 keeps enlargement
 * out of the expected sizes. `screen` answers for the latest render, so a test may draw twice.
 */
function draw(width: number, os: typeof Platform.OS, text: React.ReactElement) {
  jest.replaceProperty(Platform, 'OS', os);
  const window = { width, height: 900, scale: 2, fontScale: 1 };
  jest.spyOn(Dimensions, 'get').mockReturnValue(window);
  render(text);
  return screen.getByText('Hola');
}

// Without this, a faked platform or window would reach the next test.
afterEach(() => jest.restoreAllMocks());

test('a window wider than 720 points gets the larger letters', () => {
  expect(draw(720, 'ios', <Text>Hola</Text>)).toHaveStyle({ fontSize: 14, lineHeight: 16 });
  expect(draw(721, 'ios', <Text>Hola</Text>)).toHaveStyle({ fontSize: 16, lineHeight: 19 });
});

// What is left of a row after `os` and `bold` is the expected style.
test.each([
  { os: 'android', bold: true, fontFamily: 'Figtree-Bold', fontWeight: 'normal' },
  { os: 'ios', bold: true, fontFamily: 'Figtree-Bold', fontWeight: 'bold' },
  { os: 'ios', bold: false, fontFamily: 'Figtree-Regular', fontWeight: 'normal' },
  { os: 'web', bold: true, fontFamily: 'Figtree', fontWeight: 'bold' },
] as const)('$os finds the face, bold: $bold', ({ os, bold, ...face }) => {
  expect(draw(360, os, <Text bold={bold}>Hola</Text>)).toHaveStyle(face);
});

test('the letters of a button are bold unasked, and the caller has the last word', () => {
  const text = draw(
    360,
    'ios',
    <Text variant="button" decorationLine style={{ color: 'red' }}>
      Hola
    </Text>,
  );
  expect(text).toHaveStyle({
    fontFamily: 'Figtree-Bold',
    textDecorationLine: 'underline',
    color: 'red',
  });
});

// Double spaces and line breaks survive, and a hyphen starts no word. In '(hola)' the bracket is
// the character that gets raised, so the h stays small.
test.each<[CaseTypes | undefined, string, string]>([
  ['UpperCase', 'médico', 'MÉDICO'],
  ['LowerCase', 'ÁREA', 'área'],
  ['Capitalize', 'hOLA mUNDO', 'Hola mundo'],
  ['Capitalize', '', ''],
  ['Title Case', 'hOLA  mUNDO\nÁREA', 'Hola  Mundo\nÁrea'],
  ['Title Case', 'josé-maría (hola)', 'José-maría (hola)'],
  ['noChange', 'hOLA', 'hOLA'],
  [undefined, 'hOLA', 'hOLA'],
])('%s of "%s"', (caseType, text, expected) => {
  expect(getCaseType(text, caseType)).toBe(expected);
});

// These children form an array, not a string, so getCaseType hands them back and 'dos' stays
// small.
test('only a single text changes its case', () => {
  render(
    <Text caseType="UpperCase" testID="list">
      {1} de {'dos'}
    </Text>,
  );
  expect(screen.getByTestId('list')).toHaveTextContent('1 de dos');
});
