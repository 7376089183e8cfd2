import { GlobalData } from '@/core/global-data';
import { deepFreeze, isObjEmpty } from '@/core/objects';
import { getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import { setUserData } from '@/platform/monitoring';
import type { ContractRecord } from './records';

type Listener = (contract: ContractRecord) => void;

const { KEY_CONTRATO_SELECCIONADO, KEY_CONTRATOS_LOGIN } = GlobalData.StringConstants;

/** The member's contracts and the one that he is navigating. Callers get read-only records. */
class ObservableContracts {
  contracts: readonly ContractRecord[] = [];
  #selected = {} as ContractRecord;
  readonly #observers = new Map<string, Listener>();
  #rebuild: () => void = () => {};

  constructor() {
    this.getStateContracts();
  }

  /** Registered by the navigation: a change made natively re-targets the open screens. */
  onNativeChange(rebuild: () => void): void {
    this.#rebuild = rebuild;
  }

  get contractSelected(): ContractRecord {
    return deepFreeze(this.#selected);
  }

  set contractSelected(contract: ContractRecord) {
    if (!isObjEmpty(contract)) this.#selected = contract;
  }

  async getStateContracts(): Promise<void> {
    try {
      const stored = await getValueFromAsyncStorage<ContractRecord>(KEY_CONTRATO_SELECCIONADO);
      const contracts = await getValueFromAsyncStorage<ContractRecord[]>(KEY_CONTRATOS_LOGIN);
      if (contracts === null) return;
      const selected = stored ?? contracts[0];
      this.contractSelected = selected;
      this.contracts = deepFreeze(contracts);
      await setValueFromAsyncStorage(KEY_CONTRATO_SELECCIONADO, selected);
      this.notify(selected);
    } catch {
      // the screens find no contract and say so
    }
  }

  /** For the login of another member: if his own can't be read, he must not go on with these. */
  forget(): void {
    this.#selected = {} as ContractRecord;
    this.contracts = [];
    this.#tell(this.#selected);
  }

  subscribe(callback: Listener, key: string): void {
    this.#observers.set(key, callback);
  }

  unsubscribe(key: string): void {
    this.#observers.delete(key);
  }

  async #select(contract: ContractRecord): Promise<void> {
    await setValueFromAsyncStorage(KEY_CONTRATO_SELECCIONADO, contract);
    this.contractSelected = contract;
    setUserData('numContrato.contractSelected', contract.numContrato);
    setUserData('famUsr.contractSelected', contract.famUsr);
  }

  #tell(contract: ContractRecord): void {
    for (const callback of this.#observers.values()) callback(contract);
  }

  async notify(contract: ContractRecord): Promise<void> {
    try {
      await this.#select(contract);
      if (this.#selected === contract) this.#rebuild();
      this.#tell(contract);
    } catch {
      // the selection stays as it was
    }
  }

  /** For the private web application, which leads the navigation itself. */
  async notifyWithIdContract(numContrato: string, famUsr: string): Promise<void> {
    const contract = this.contracts.find(
      (held) => held.numContrato === numContrato && held.famUsr === famUsr,
    );
    if (!contract) throw new Error('contract not found');
    await this.#select(contract);
    this.#tell(contract);
  }
}

export const ObserverContracts = new ObservableContracts();
