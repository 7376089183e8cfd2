import { useEffect, useState } from 'react';
import {
  AsignarBase64,
  type IdentifiedBeneficiary,
  MapearIdentificacionUsuarios,
} from '@/core/beneficiaries';
import { consultarFotosUsuario } from '@/session/portraits';

/** The people at once, and with their portraits as soon as these have come: nobody waits for them. */
export function usePortraits<Person extends IdentifiedBeneficiary>(people: readonly Person[]) {
  const [portraits, setPortraits] = useState<Parameters<typeof AsignarBase64>[0]>([]);
  const asked = MapearIdentificacionUsuarios(people);
  useEffect(() => {
    if (asked.length === 0) return;
    consultarFotosUsuario(asked).then(
      ({ data }) => setPortraits(data),
      // Without portraits, people still show.
      () => {},
    );
  }, [JSON.stringify(asked)]);
  return AsignarBase64(portraits, people);
}
