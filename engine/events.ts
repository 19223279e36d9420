// Messages by name. Handlers run at once, in the order in which they came; they may come and go meanwhile.

import { attempt } from './errors.ts';

// biome-ignore lint/suspicious/noExplicitAny: senders and receivers agree on the arguments
export type Handler = (...args: any[]) => void;

interface Listener {
  readonly event: string;
  readonly handler: Handler;
  readonly receiver: unknown;
}

export class Events {
  #listeners: Listener[] = [];

  on(event: string, handler: Handler, receiver?: unknown): void {
    this.#listeners = [...this.#listeners, { event, handler, receiver }];
  }

  /** Hears the event one time only. */
  once(event: string, handler: Handler, receiver?: unknown): void {
    const first: Handler = (...args) => {
      this.off(event, first, receiver);
      handler.apply(receiver, args);
    };
    this.on(event, first, receiver);
  }

  /** Without a handler, all of the receiver's handlers of the event go. */
  off(event: string, handler?: Handler, receiver?: unknown): void {
    this.#listeners = this.#listeners.filter(
      l =>
        l.event !== event || (handler && l.handler !== handler) || (receiver !== undefined && l.receiver !== receiver),
    );
  }

  /** All of the receiver's handlers go. Those of a component do when it is destroyed. */
  forget(receiver: object): void {
    this.#listeners = this.#listeners.filter(listener => listener.receiver !== receiver);
  }

  emit(event: string, ...args: unknown[]): void {
    for (const listener of this.#listeners) {
      if (listener.event !== event || !this.#listeners.includes(listener)) continue;
      attempt(() => listener.handler.apply(listener.receiver, args));
    }
  }

  hears(event: string): boolean {
    for (const listener of this.#listeners) if (listener.event === event) return true;
    return false;
  }

  count(): number {
    return this.#listeners.length;
  }

  clear(): void {
    this.#listeners = [];
  }
}

/** The engine-wide channel. */
export const events = new Events();
