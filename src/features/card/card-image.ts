import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractBeneficiary } from '@/session/records';
import { type CardRecord, generarImagenCarne } from './member-card';

/** Stands in a picture's place when the back end could not draw the card. */
const NOT_DRAWN = 'license.rest.users-error';

/** The person's card, or none when the contract has none for him. */
export async function drawCard(person: ContractBeneficiary): Promise<CardRecord[]> {
  const { data } = await generarImagenCarne({
    tipoDoc: person.tipoidentificacionbeneficiario,
    numDoc: person.numidentificacionbeneficiario,
    numContrato: ObserverContracts.contractSelected.numContrato,
  });
  const card = data[0].records.find(
    ({ identification }) => identification === person.numidentificacionbeneficiario,
  );
  if (card?.image.includes(NOT_DRAWN)) throw new Error('No se pudo dibujar el carné');
  return card?.image ? [card] : [];
}
