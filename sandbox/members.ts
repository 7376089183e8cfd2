import { plain } from './cipher';
import { documentType } from './document-types';
import { type Contract, FAMILIES, PASSWORD, type Person, people } from './people';
import { kept } from './state';

export type { Contract, Person };
export { PASSWORD };

export const ONE_TIME_CODE = '123456';

const known = kept(people);

/** Everybody whom the back end knows, with or without an account. */
export const everybody = () => known.current;

/** Numbers come as text, as a number or enciphered, types as "CC", 1, "1" or "01". */
export function findPerson(type: unknown, number: unknown) {
  const code = documentType(plain(type))?.code;
  return everybody().find((one) => one.type === code && one.number === plain(number));
}

export const findByNumber = (number?: string) => everybody().find((one) => one.number === number);

/** The first person whose document number stands anywhere in these values. */
export function personNamedIn(value: unknown): Person | undefined {
  if (value && typeof value === 'object') {
    for (const item of Object.values(value)) {
      const found = personNamedIn(item);
      if (found) return found;
    }
    return undefined;
  }
  // Longer texts are files.
  return String(value).length > 50 ? undefined : findByNumber(plain(value));
}

/** The people of a contract, the holder first. */
export function familyOf({ number, family, to }: Contract, member: Person) {
  const relatives = FAMILIES[`${number}/${family}`] ?? [
    { document: member.number, kinship: 'T' } as const,
  ];
  return relatives.map(({ document, ...relative }, index) => ({
    person: findByNumber(document) ?? member,
    user: String(index + 1),
    state: 'ACTIVO',
    to,
    emancipated: false,
    ...relative,
  }));
}

/** A contract by its number and, when given, its family, with a person who has it. */
export function findContract(number: unknown, family?: unknown) {
  for (const member of everybody()) {
    const found = member.contracts.find(
      (one) =>
        one.number === String(number) && (family === undefined || one.family === String(family)),
    );
    if (found) return { contract: found, member };
  }
}

/** Every contract in whose family a person is, his own first. */
export function contractsCovering(person: Person) {
  const found = new Map<string, { contract: Contract; family: ReturnType<typeof familyOf> }>();
  for (const member of [person, ...everybody()]) {
    for (const contract of member.contracts) {
      const family = familyOf(contract, member);
      const id = `${contract.number}/${contract.family}`;
      const covered = contract.role !== '5' && family.some((one) => one.person === person);
      if (covered && !found.has(id)) found.set(id, { contract, family });
    }
  }
  return [...found.values()];
}
