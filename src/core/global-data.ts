import type { SpecialFeatures } from './build-modes';
import { builtInConstants, type StringConstantsMap } from './constants/catalogue';
import { specialFeatures } from './environment';
import { maskSecrets } from './secrets';

export interface RemoteParameterItem {
  name: string;
  value: string;
}

/** Names come from outside, so the record inherits none: "__proto__" is a name like any other. */
export function transformDataParams(
  items: readonly RemoteParameterItem[],
): Record<string, unknown> {
  const record: Record<string, unknown> = Object.create(null);
  for (const { name, value } of items) record[name] = value;
  return record;
}

class GlobalStorage {
  #constants: StringConstantsMap = frozenCopy(builtInConstants);
  #items = new Map<string, unknown>();
  readonly specialFeatures: SpecialFeatures = specialFeatures;
  readonly #observers: Record<string, Array<() => void>> = { StringConstants: [] };

  key(index: number): string | undefined {
    return [...this.#items.keys()][index];
  }

  getItem(key: string): unknown {
    return this.#items.get(key);
  }

  setItem(key: string, value: unknown): void {
    this.#items.set(key, value);
  }

  removeItem(key: string): void {
    this.#items.delete(key);
  }

  /** The constants and their subscribers stay. */
  clear(): void {
    this.#items = new Map();
  }

  getStorage(): Map<string, unknown> {
    return this.#items;
  }

  get length(): number {
    return this.#items.size;
  }

  viewInConsole(): void {
    // biome-ignore lint/suspicious/noConsole: this is what the developers' modal asks for
    console.log(maskSecrets(Object.fromEntries(this.#items)));
  }

  /** Read it at the moment of use: the remote lists replace it at start-up. */
  get StringConstants(): StringConstantsMap {
    return this.#constants;
  }

  set StringConstants(_: StringConstantsMap) {
    throw new Error('Las StringConstants no se pueden modificar de esta manera. revisar docs');
  }

  addStringConstants(values: Record<string, unknown>): void {
    this.#constants = frozenCopy(this.#constants, values);
    this.notifyObservers('StringConstants');
  }

  suscribeToStringConstants(callback: () => void): void {
    this.#observers.StringConstants.push(callback);
  }

  notifyObservers(channel: string): void {
    for (const callback of this.#observers[channel] ?? []) callback();
  }
}

function frozenCopy(current: StringConstantsMap, values: Record<string, unknown> = {}) {
  const copy = Object.create(null);
  for (const [name, value] of [...Object.entries(current), ...Object.entries(values)]) {
    copy[name] = value;
  }
  return Object.freeze(copy) as StringConstantsMap;
}

export const GlobalData = new GlobalStorage();

export type TextConstant = {
  [Name in keyof StringConstantsMap]-?: NonNullable<StringConstantsMap[Name]> extends string
    ? Name
    : never;
}[keyof StringConstantsMap];

/** A constant that an address is made of: one that has not arrived must not become "undefined". */
export function addressConstant(name: TextConstant): string {
  const value: unknown = GlobalData.StringConstants[name];
  if (typeof value !== 'string' || value === '') {
    throw new Error(`La constante ${String(name)} no ha llegado`);
  }
  return value;
}
