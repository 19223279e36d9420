import { Component } from '../../../engine/component.ts';
import type { Node } from '../../../engine/node.ts';
import { type Tween, tween } from '../../../engine/tween.ts';

/** Keeps a thing gently moving for as long as it is shown: it floats, swings, beats or fades. */
export class NodeAnimation extends Component {
  motion: 'float' | 'swing' | 'beat' | 'fade' = 'float';
  /** Units, degrees or percent, to either side. */
  size = 8;
  /** There and back. */
  seconds = 2;
  #moving: Tween<Node> | undefined;
  #rest = {};

  get moving(): Tween<Node> | undefined {
    return this.#moving;
  }

  override onEnable(): void {
    const { y, angle, scaleX, scaleY, opacity } = this.node;
    const grown = 1 + this.size / 100;
    const [rest, away, back] = {
      float: [{ y }, { y: y + this.size }, { y: y - this.size }],
      swing: [{ angle }, { angle: angle + this.size }, { angle: angle - this.size }],
      beat: [
        { scaleX, scaleY },
        { scaleX: scaleX * grown, scaleY: scaleY * grown },
        { scaleX, scaleY },
      ],
      fade: [{ opacity }, { opacity: opacity * (1 - this.size / 100) }, { opacity }],
    }[this.motion] as [object, object, object];
    this.#rest = rest;
    const half = this.seconds / 2;
    this.#moving = tween(this.node).to(half, away, 'sineInOut').to(half, back, 'sineInOut').forever().start();
  }

  override onDisable(): void {
    this.#moving?.stop();
    Object.assign(this.node, this.#rest);
  }
}
