import { readList, readRecord, readTexts } from '@/core/read';
import { readService, type ServiceCall } from './call-service';

interface Options {
  failure?: Parameters<typeof readService>[1];
  /** The application has entries of its own for an answer without the list. */
  isOptional?: boolean;
}

/**
 * One of the lists that the portal keeps by name, with these fields of its entries as texts. The
 * answer spells the name with capitals of its own.
 */
export async function readPortalList<Name extends string, Field extends string>(
  name: Name,
  fields: readonly Field[],
  call: ServiceCall,
  { failure, isOptional = false }: Options = {},
) {
  const answer = Object.entries(readRecord(await readService(call, failure)));
  const found = answer.find(([key]) => key.toLowerCase() === name.toLowerCase());
  if (!found && !isOptional) throw new Error(`The answer holds no ${name}`);
  const entries = readList(found?.[1]).map((entry) => readTexts(entry, ...fields));
  return { [name]: entries } as Record<Name, Record<Field, string>[]>;
}
