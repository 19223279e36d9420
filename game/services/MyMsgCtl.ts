import type { Message, Messages } from './messages.ts';

type Handler<M extends Message> = (...words: Messages[M]) => void;

interface Receiver {
  readonly caller: unknown;
  // biome-ignore lint/suspicious/noExplicitAny: `on` and `emit` see to it that the words fit
  readonly func: (...words: any[]) => void;
}

/** The line between screens that do not know each other. Everybody has heard a message when `emit` returns. */
export class MyMsgCtl {
  static #instance: MyMsgCtl | undefined;
  static GetInstance(): MyMsgCtl {
    MyMsgCtl.#instance ??= new MyMsgCtl();
    return MyMsgCtl.#instance;
  }

  /** Walking a set meets who comes during the walk and leaves out who goes. */
  readonly _msgMap = new Map<Message, Set<Receiver>>();

  on<M extends Message>(name: M, func: Handler<M>, caller?: unknown): void {
    if (!this._msgMap.has(name)) this._msgMap.set(name, new Set());
    this._msgMap.get(name)!.add({ caller, func });
  }

  /** Ends one registration with the same handler and caller. */
  off<M extends Message>(name: M, func: Handler<M>, caller?: unknown): void {
    const receivers = this._msgMap.get(name);
    for (const receiver of receivers ?? []) {
      if (receiver.func !== func || receiver.caller !== caller) continue;
      receivers!.delete(receiver);
      return;
    }
  }

  emit<M extends Message>(name: M, ...words: Messages[M]): void {
    for (const { caller, func } of this._msgMap.get(name) ?? []) func.apply(caller, words);
  }
}
