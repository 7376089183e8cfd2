import { getDataFromStorageContractCover } from './cover';
import { ObserverContracts } from './observer-contracts';

interface Entry {
  type: string;
  value: string;
}

const holds = (entries: readonly Entry[], type: string, value: string) =>
  entries.some((entry) => entry.type === type && String(entry.value) === value);

const NUMBER = 'NUMERO_IDENTIFICACION';

/**
 * Whether somebody of the selected contract is a minor who acts for himself: its holder, when no
 * document number is given. Nothing when the cover service doesn't know him.
 */
export async function isEmancipated(documentNumber?: string): Promise<boolean | undefined> {
  const { numContrato, famUsr } = ObserverContracts.contractSelected;
  const covers = await getDataFromStorageContractCover();
  const cover = covers?.find(
    ({ contract: { identifier } }) =>
      holds(identifier, 'CONTRATO', numContrato) && holds(identifier, 'FAMILIA', famUsr),
  );
  const { person, patient = [] } = cover?.contract.subject ?? {};
  const holder = person?.identifier.find(({ type }) => type === NUMBER)?.value;
  const wanted = String(documentNumber ?? holder);
  const found = patient.find(({ identifier }) => holds(identifier, NUMBER, wanted));
  return found && holds(found.role ?? [], 'DESC_TRAMITE_MENOR_DE_EDAD', 'EMANCIPADO');
}
