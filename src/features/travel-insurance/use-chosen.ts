import { useState } from 'react';
import type { ContractBeneficiary } from '@/session/records';
import { keyOf } from './travellers';

/** Who of the list travels; nobody at first. */
export function useChosen(people: readonly ContractBeneficiary[]) {
  const [keys, setKeys] = useState<readonly string[]>([]);
  const isChosen = (person: ContractBeneficiary) => keys.includes(keyOf(person));
  return {
    chosen: people.filter(isChosen),
    isChosen,
    toggle(person: ContractBeneficiary) {
      const key = keyOf(person);
      setKeys(isChosen(person) ? keys.filter((held) => held !== key) : [...keys, key]);
    },
    clear: () => setKeys([]),
  };
}
