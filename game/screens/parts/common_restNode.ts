import { Component } from '../../../engine/component.ts';
import { events } from '../../../engine/events.ts';

/** After the last touch. */
const AWAKE_SECONDS = 8;

/** What moves here for ever stands still while nobody touches anything: each frame that is drawn costs power. */
export class common_restNode extends Component {
  #left = 0;

  override onEnable(): void {
    events.on('touched', this.#wake, this);
    this.#wake();
  }
  override onDisable(): void {
    events.off('touched', this.#wake, this);
  }

  #wake(): void {
    this.#left = AWAKE_SECONDS;
    this.node.still = false;
  }

  override update(seconds: number): void {
    this.#left -= seconds;
    if (this.#left <= 0) this.node.still = true;
  }
}
