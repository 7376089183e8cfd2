import { readNumber } from './read';

/** Services write "123456.78"; members pay whole pesos. */
export const wholePesos = (amount: unknown): number => Math.trunc(Number(amount)) || 0;

/**
 * What a service says is to be paid, as a number. Missing or unreadable it must never pass for a
 * payment of nothing: the service has failed.
 */
export function totalToPay(amount: unknown): number {
  const total = readNumber(amount);
  if (total === undefined) throw new Error('El servicio no dice cuánto se paga');
  return total;
}

/** $1.234.567: every amount on a screen is written here. What is no number counts as 0. */
export function formatMoney(
  amount: unknown,
  decimals = 0,
  decimalSeparator = '.',
  thousandsSeparator = '.',
): string {
  const value = Number(amount) || 0;
  const [whole, fraction] = Math.abs(value).toFixed(Math.abs(decimals)).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, thousandsSeparator);
  return `$${value < 0 ? '-' : ''}${grouped}${fraction ? decimalSeparator + fraction : ''}`;
}
