import { useState } from 'react';
import { keyOf, type Traveller } from './travellers';

/** Who of the list travels; nobody at first. */
export function useChosen(people: readonly Traveller[]) {
  const [keys, setKeys] = useState<readonly string[]>([]);
  const isChosen = (person: Traveller) => keys.includes(keyOf(person));
  return {
    chosen: people.filter(isChosen),
    isChosen,
    toggle(person: Traveller) {
      const key = keyOf(person);
      setKeys(isChosen(person) ? keys.filter((held) => held !== key) : [...keys, key]);
    },
    clear: () => setKeys([]),
  };
}
