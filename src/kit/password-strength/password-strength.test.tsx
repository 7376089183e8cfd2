import { render, screen } from '@testing-library/react-native';
import { PasswordLabels } from './password-labels';
import { PasswordStrength } from './password-strength';

test.each([
  ['', []],
  ['ÁÑ ,#', []],
  ['Abcdefgh1!', ['Mayúsculas', 'Minúsculas', 'Número', 'Carácter', 'Al menos']],
  ['123456789\n', ['Número']],
  ['-', ['Carácter']],
])('%j meets %j', (password, met) => {
  render(<PasswordLabels passwordString={password} />);
  const rows = screen.queryAllByRole('img', { name: /: cumplido$/ });
  expect(rows.map((row) => row.props['aria-label'])).toEqual(
    met.map((rule) => expect.stringMatching(`^${rule}`)),
  );
});

test.each([
  [0, 'Fortaleza de contraseña', null],
  [3, 'Fortaleza de contraseña:', 'Alta'],
] as const)('strength %i', (level, title, name) => {
  render(<PasswordStrength stateStrong={level} />);
  expect(screen.getByRole('button', { name: title })).toBeOnTheScreen();
  expect(screen.queryByText(/^(Baja|Media|Alta)$/)?.props.children ?? null).toBe(name);
});
