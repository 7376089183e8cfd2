/*
 * Pins each score with at least one password, under a policy that only wants a digit.
 */
import { validarSeguridadPassword } from './password-score';

test.each([
  ['', 0],
  ['sin numero', -1],
  ['Ab1!xyz', 33],
  ['abcdefgh1', 66],
  ['Clave_nueva1', 66],
  ['Clave-nueva1', 100],
])('the password "%s" scores %i', (password, score) => {
  expect(validarSeguridadPassword(password, '\\d')).toBe(score);
});
