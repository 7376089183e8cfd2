/**
 * 0 for no password, -1 for one that the policy (a regular expression) refuses, else 33, 66 or 100.
 * An underscore is no special character here.
 */
export function validarSeguridadPassword(password: string, policy: string): number {
  if (!password) return 0;
  if (!new RegExp(policy).test(password)) return -1;
  const kinds = [/[A-Z]/, /[a-z]/, /\d/].filter((kind) => kind.test(password)).length;
  if (password.length < 8 || kinds < 2) return 33;
  return kinds === 3 && /\W/.test(password) ? 100 : 66;
}
