import { getDataFromStorageContractCover, holderDocument, identityOf, valueFor } from './cover';
import { ObserverContracts } from './observer-contracts';

const NUMBER = 'NUMERO_IDENTIFICACION';

/**
 * Whether somebody of the selected contract is a minor who acts for himself: its holder, when no
 * document number is given. Nothing when the cover service doesn't know him.
 */
export async function isEmancipated(documentNumber?: string): Promise<boolean | undefined> {
  const { numContrato, famUsr } = ObserverContracts.contractSelected;
  const covers = await getDataFromStorageContractCover();
  const cover = covers?.find((one) => {
    const { number, family } = identityOf(one);
    return number === numContrato && family === famUsr;
  });
  if (!cover) return undefined;
  const wanted = documentNumber ?? holderDocument(cover).numIdentificacion;
  const found = cover.contract.subject.patient.find(
    ({ identifier }) => wanted && valueFor(identifier, NUMBER) === wanted,
  );
  return found?.role.some(
    ({ type, value }) => type === 'DESC_TRAMITE_MENOR_DE_EDAD' && value === 'EMANCIPADO',
  );
}
