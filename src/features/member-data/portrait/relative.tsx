import { usePortraits } from '@/shell/lists/use-portraits';
import type { ListedPerson } from '../listed-person';
import { Person } from './person';

interface RelativeProps {
  person: ListedPerson;
  name: string;
  kinship?: string;
}

/** Somebody of the contract, with a portrait that isn't the member's to change. */
export function Relative({ person, ...shown }: RelativeProps) {
  const [{ urlPhoto }] = usePortraits([
    {
      tipoidentificacionbeneficiario: person.tipoId,
      numidentificacionbeneficiario: String(person.id),
    },
  ]);
  return <Person {...shown} photo={urlPhoto} />;
}
