import { Component } from '../../../engine/component.ts';
import { events } from '../../../engine/events.ts';
import type { Touch } from '../../../engine/touch.ts';

/** Strokes to the left and right, and taps: VITE_INFO_GESTURE. It begins with a stroke and never has two taps in a row. */
const GESTURE: string = import.meta.env?.VITE_INFO_GESTURE ?? 'RDLRDL';
const TAPS_THAT_FORGET = 5;

/** Listens all the time for a gesture that nobody makes by chance. What lies beneath gets its touches. */
export class myTouchNode2 extends Component {
  #strokes = '';
  #taps = 0;

  override start(): void {
    this.node.touchThrough = true;
    this.node.on('touchEnd', this.touchEnd, this);
    this.node.on('touchCancel', this.touchCancel, this);
    Object.assign(globalThis, { debugTest2: this });
  }

  /** A tap counts after a stroke, and only once. */
  touchEnd(): void {
    this.#taps++;
    if (this.#taps === TAPS_THAT_FORGET) [this.#taps, this.#strokes] = [0, ''];
    if (this.#taps !== 1 || !this.#strokes) return;
    this.#strokes += 'D';
    this.gotoCheck();
  }

  /** The finger has left the node: far enough to a side it is a stroke. */
  touchCancel({ at, startAt }: Touch): void {
    const { width, height } = this.node;
    const [dx, dy] = [at.x - startAt.x, at.y - startAt.y];
    this.#taps = 0;
    if (Math.abs(dx) < width / 2 || Math.abs(dy) > height || this.#strokes.length >= GESTURE.length) return;
    this.#strokes += dx > 0 ? 'R' : 'L';
  }

  gotoCheck(): void {
    if (this.#strokes.length < GESTURE.length) return;
    if (this.#strokes.startsWith(GESTURE)) this.open();
    this.#strokes = '';
  }

  open(): void {
    events.emit('showDebugView2');
  }
}
