import { Component } from '../../engine/component.ts';
import { Sprite } from '../../engine/sprite.ts';
import { stage } from '../../engine/stage.ts';
import type { Contact } from './Feet.ts';

/** The share of a small thing's width, on each side, that touches the ground. */
const LYING = 0.4;

/** Marks a thing that stands or lies on the ground, and so has a shadow (`Ground`). Away from its place it has none. */
export class Foot extends Component {
  /** From where to where it touches the ground. Small things don't tell it: they lie about, or are held by somebody. */
  reach: readonly [left: number, right: number] | undefined;
  #home: readonly [number, number] | undefined;

  contact(): Contact | undefined {
    const { worldPosition, width, anchorY, height } = this.node;
    const { x, y } = stage.root.toLocal(worldPosition); // from the middle of the screen, whose size may change
    const [homeX, homeY] = (this.#home ??= [x, y]);
    const isHome = (x - homeX) ** 2 + (y - homeY) ** 2 < 36 && this.node.get(Sprite)?.fill === 'stretched';
    const [left, right] = this.reach ?? [-LYING * width, LYING * width];
    return isHome ? [left, right, -anchorY * height, 0] : undefined;
  }
}
