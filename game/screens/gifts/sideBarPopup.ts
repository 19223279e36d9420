import { events } from '../../../engine/events.ts';
import { storage } from '../../../engine/storage.ts';
import type { Click } from '../../../engine/widgets/index.ts';
import { levelPopup } from '../levelPopup.ts';

/** A gift for players who come in by the host's side bar: first the way there, then the gift. */
export abstract class sideBarPopup extends levelPopup {
  /** Where the host's adapter notes that the player came that way. It tells so by an event, too. */
  protected abstract readonly entryKey: string;
  protected abstract readonly entryEvent: string;

  override start(): void {
    events.on(this.entryEvent, this.#look, this);
    this.#look();
  }

  #look(): void {
    const hasCome = Number(storage.getItem(this.entryKey)) === 1;
    this.named('btnGet').active = hasCome;
    this.named('btnGo').active = !hasCome;
  }

  protected abstract give(): void;
  protected abstract go(): void;

  btnClick_get(click: Click): void {
    if (!this.accepts(click)) return;
    this.give();
    this.close();
  }

  btnClick_go(click: Click): void {
    if (this.accepts(click)) this.go();
  }

  btnClick_cancel(click: Click): void {
    if (this.accepts(click)) this.close();
  }
}
