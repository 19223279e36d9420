import { Component } from '../../engine/component.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { tween } from '../../engine/tween.ts';
import { shield } from '../common/shield.ts';

const URGENT_COLOR = '#f23d55';

/** A label that counts a level's own time down, second by second. */
export class Countdown extends Component {
  seconds = 150;
  /** The last seconds, which are red and beat. */
  urgentSeconds = 3;
  /** The text before the number. */
  caption = '时间:';
  onEnd: () => void = () => {};
  /** Whether time stands still at the moment, as in an ending. */
  waits: () => boolean = () => false;
  /** Whether a deed is still being told. `onEnd` waits for that. */
  isDeciding: () => boolean = () => false;
  /** The level's node, which takes no touches any more when the time is over. */
  level!: Node;
  #shield: Node | undefined;
  #counts = false;
  readonly #tick = () => this.#count();

  override onLoad(): void {
    this.#write();
  }

  /** Starts counting; a second call changes nothing. */
  begin(): void {
    if (this.#counts) return;
    this.#counts = true;
    this.every(1, this.#tick);
  }

  #count(): void {
    if (this.waits()) return;
    this.seconds = Math.max(0, this.seconds - 1);
    this.#write();
    if (this.seconds <= this.urgentSeconds) {
      this.node.color = URGENT_COLOR;
      tween(this.node).to(0.3, { scaleX: 1.2, scaleY: 1.2 }).to(0.3, { scaleX: 1, scaleY: 1 }).start();
    }
    if (this.seconds === 0) this.#shield ??= shield(this.level);
  }

  override update(): void {
    if (!this.#counts || !this.#shield || this.waits() || this.isDeciding()) return;
    this.cancel(this.#tick);
    this.#counts = false;
    this.onEnd();
  }

  /** Gives time, or takes it with a negative number. When none is left, the time is over at the next second. */
  change(seconds: number): void {
    this.seconds = Math.max(0, this.seconds + seconds);
    if (this.seconds > 0) {
      this.#shield?.destroy();
      this.#shield = undefined;
    }
    if (this.seconds > this.urgentSeconds) this.node.color = '#ffffff';
    this.#write();
  }

  #write(): void {
    this.node.get(Label)!.text = this.seconds > 0 ? `${this.caption}${this.seconds}` : '时间到了';
  }
}
