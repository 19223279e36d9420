import { Component } from '../../engine/component.ts';
import { Sprite } from '../../engine/sprite.ts';

/** The foot of a thing that stands or lies on the ground. Taken from its place, it has none. */
export class Foot extends Component {
  /** From where to where it touches the ground. Small things have none: they lie about, or are held by somebody. */
  reach: readonly [left: number, right: number] | undefined;
  #home: readonly [number, number] | undefined;

  get isHome(): boolean {
    const { x, y } = this.node.worldPosition;
    const [homeX, homeY] = (this.#home ??= [x, y]);
    return Math.hypot(x - homeX, y - homeY) < 6 && this.node.get(Sprite)?.fill === 'stretched';
  }
}
