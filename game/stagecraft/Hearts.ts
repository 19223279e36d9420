import { Component } from '../../engine/component.ts';
import type { Node } from '../../engine/node.ts';
import { tween } from '../../engine/tween.ts';

/** A row of hearts. It keeps no number of its own: a heart is left if its node is active, and so a revive brings it back. */
export class Hearts extends Component {
  #row(name: 'xuetiao1' | 'kouxue1'): readonly Node[] {
    return this.node.child(name)?.children ?? [];
  }

  get left(): number {
    return this.#row('xuetiao1').filter(heart => heart.active).length;
  }

  /** The last whole heart breaks. */
  break(): void {
    const index = this.left - 1;
    if (index < 0) return;
    this.#row('xuetiao1')[index]!.active = false;
    const broken = this.#row('kouxue1')[index]!;
    broken.active = true;
    tween(broken).to(0.12, { scaleX: 1.5, scaleY: 1.5 }).to(0.2, { scaleX: 1, scaleY: 1 }, 'backOut').start();
  }

  /** Breaks or refills hearts until so many are whole. */
  leave(count: number): void {
    if (count > this.left) this.refill();
    while (this.left > Math.max(0, count)) this.break();
  }

  refill(): void {
    for (const heart of this.#row('xuetiao1')) heart.active = true;
    for (const heart of this.#row('kouxue1')) heart.active = false;
  }
}
