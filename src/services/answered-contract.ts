import { readNumber } from '@/core/read';

/**
 * Fails for an answer about another contract than was asked for. Services write the same number with and
 * without zeros in front. An answer that names no contract passes.
 */
export function checkAnsweredContract(asked: unknown, answered: unknown): void {
  const named = readNumber(answered);
  if (named && named !== readNumber(asked)) {
    throw new Error(`La respuesta es del contrato ${named}`);
  }
}
