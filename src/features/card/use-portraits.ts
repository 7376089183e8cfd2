import { useEffect, useState } from 'react';
import { AsignarBase64, MapearIdentificacionUsuarios } from '@/core/beneficiaries';
import { consultarFotosUsuario } from '@/session/portraits';
import type { ContractBeneficiary } from '@/session/records';

/** The people at once, and with their portraits as soon as these have come. */
export function usePortraits(people: readonly ContractBeneficiary[]) {
  const [portraits, setPortraits] = useState<Parameters<typeof AsignarBase64>[0]>([]);
  useEffect(() => {
    if (people.length === 0) return;
    consultarFotosUsuario(MapearIdentificacionUsuarios(people)).then(
      ({ data }) => setPortraits(data ?? []),
      // The list is whole without them.
      () => {},
    );
  }, [people]);
  return AsignarBase64(portraits, people);
}
