import { sleep } from '@/core/time';
import { createErrorFactory } from './errors';

/** One attempt to have a request encrypted, as the page reads it. */
export interface JweBatchItem {
  key: string;
  endpoint: string;
  method: string;
  headers: Record<string, string | number>;
  payload: object | string;
  jwe_st: string;
  jwe_headers: object;
}

interface Failure {
  name: string;
  message: string;
}

/** What an encryption page tells: `key` names an item, or is "GeneralError" for the page itself. */
export type JwePageMessage =
  | { event: 'success'; data: { key: string; jwe?: string } }
  | { event: 'error'; data: { key: string; error: Failure } }
  | { event: 'info'; data: { message: string } };

interface JweContainer {
  containerKey: string;
  /** Loads a fresh page, for the batch that is being collected. */
  prepare?: () => void;
  /** Has the web view's page encrypt a batch. */
  callback: (batch: JweBatchItem[]) => void;
  batch: JweBatchItem[];
  /** An open batch takes items, also while it is collecting; a sent one waits for the page. */
  state: 'open' | 'collecting' | 'sent';
}

type Delivery = (result: string | Error) => void;

/** Failures that concern every request of the batch. */
const BATCH_FAILURES = [
  'onError',
  'ParseErrorData',
  'GeneralError',
  'ImportError',
  'FetchPemError',
];

/** Shares the requests out among the encryption web views, and brings back what they answer. */
class JWEGenerator {
  /** How long a batch waits for further requests, in milliseconds. */
  collectionWindow = 100;
  #containers: JweContainer[] = [];
  readonly #observers = new Map<string, Delivery>();
  /** The items that found no web view, or every one busy. */
  #pending: JweBatchItem[] = [];

  subscribeToRequest(view: Pick<JweContainer, 'containerKey' | 'prepare' | 'callback'>) {
    const container: JweContainer = { ...view, batch: [], state: 'open' };
    this.#containers.push(container);
    this.#renew(container);
  }

  /** What its page hasn't encrypted goes to the others, or waits for the next one. */
  unsuscribeToRequest(containerKey: string): void {
    const ended = this.#find(containerKey);
    this.#containers = this.#containers.filter((each) => each !== ended);
    for (const item of ended?.batch.splice(0) ?? []) this.generateJwe(item);
  }

  subscribeToResponse({ key, func }: { key: string; func: Delivery }): void {
    this.#observers.set(key, func);
  }

  generateJwe(item: JweBatchItem): void {
    const container = this.#containers.find(({ state }) => state !== 'sent');
    if (container) this.#collect(container, [item]);
    else this.#pending.push(item);
  }

  /** Nobody waits for this item any more. */
  withdraw(key: string): void {
    this.#observers.delete(key);
    this.#pending = this.#pending.filter((item) => item.key !== key);
    const container = this.#containers.find(({ batch }) => batch.some((item) => item.key === key));
    if (container) this.#take(container, key);
  }

  handleMessage(containerKey: string, text: string): void {
    const { event, data }: JwePageMessage = JSON.parse(text);
    if (event === 'success') {
      this.notifyJweReady({ containerKey, reqKey: data.key, jwe: data.jwe });
    } else if (event === 'error') {
      this.notifyError({ containerKey, reqKey: data.key, error: data.error });
    } else if (data.message === 'NO HAY DATA') {
      // The page was not there yet when its batch left, or the system has ended and reloaded it.
      const container = this.#find(containerKey);
      if (container?.state === 'sent') container.callback([...container.batch]);
    }
  }

  /** Without `jwe` the page could not encrypt the item. */
  async notifyJweReady(answer: { containerKey: string; reqKey: string; jwe?: string }) {
    const { containerKey, reqKey, jwe } = answer;
    const container = this.#find(containerKey);
    // A page may still answer for a batch that was given up.
    if (!container?.batch.some(({ key }) => key === reqKey)) return;
    await this.#take(container, reqKey);
    const NoEnvelope = createErrorFactory('GeneralError');
    this.#observers.get(reqKey)?.(jwe ?? new NoEnvelope('The page gave no envelope'));
    this.#observers.delete(reqKey);
  }

  notifyError(report: { containerKey: string; reqKey: string; error: Failure }): void {
    const { containerKey, reqKey, error } = report;
    const container = this.#find(containerKey);
    const isWholePage = reqKey === 'GeneralError';
    if (container?.state !== 'sent') return;
    if (!isWholePage && !container.batch.some(({ key }) => key === reqKey)) return;
    const ReportedError = createErrorFactory(error.name);
    const keys = BATCH_FAILURES.includes(error.name)
      ? container.batch.map(({ key }) => key)
      : [reqKey];
    for (const key of keys) this.#observers.get(key)?.(new ReportedError(error.message));
    if (isWholePage) this.#renew(container);
  }

  #find(containerKey: string): JweContainer | undefined {
    return this.#containers.find((container) => container.containerKey === containerKey);
  }

  /** Removes an item from its batch. After the last one, ends only when the waiting items have left. */
  async #take(container: JweContainer, key: string): Promise<void> {
    container.batch = container.batch.filter((item) => item.key !== key);
    if (container.batch.length === 0 && container.state === 'sent') await this.#renew(container);
  }

  /** A fresh batch, with whatever found no place until now. */
  async #renew(container: JweContainer): Promise<void> {
    container.batch = [];
    container.state = 'open';
    const pending = this.#pending;
    this.#pending = [];
    if (pending.length > 0) await this.#collect(container, pending);
  }

  async #collect(container: JweContainer, items: JweBatchItem[]): Promise<void> {
    container.batch.push(...items);
    if (container.state === 'collecting') return;
    container.state = 'collecting';
    container.prepare?.();
    if (this.collectionWindow > 0) await sleep(this.collectionWindow);
    container.state = container.batch.length > 0 ? 'sent' : 'open';
    if (container.state === 'sent') container.callback([...container.batch]);
  }
}

export const JweActions = new JWEGenerator();
