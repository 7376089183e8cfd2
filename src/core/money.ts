import { readNumber } from './read';

/** Services write "123456.78"; members pay whole pesos. */
export const wholePesos = (amount: unknown): number => Math.trunc(Number(amount)) || 0;

/** Whether a service says that nothing is owed, or less than one peso. */
export function isNothingOwed(amount: unknown): boolean {
  const total = readNumber(amount);
  return total !== undefined && total < 1;
}

/** A service has answered, but not with an amount that can be paid. */
export class UnknownAmount extends Error {}

/**
 * The total that a service says is to be paid. Throws when it names none, or nothing is owed: where that
 * may be, the caller asks `isNothingOwed` first.
 */
export function totalToPay(amount: unknown): number {
  const total = readNumber(amount);
  if (total === undefined || isNothingOwed(total)) {
    throw new UnknownAmount('El servicio no dice cuánto se paga');
  }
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
