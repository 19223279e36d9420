// For prefabs that were made in an editor and name this component. Here a level says in `boxes` what is touched.

import { Component } from '../../../engine/component.ts';
import { TOUCH_KINDS, type Touch } from '../../../engine/touch.ts';

/** A finger that moved less did not swipe. */
const SWIPE = 30;

/** Tells the level what fingers do on its node, through whichever of the calls the level fills in. */
export class TouchEvent extends Component {
  touchStart?: (touch: Touch) => void;
  touchMove?: (touch: Touch) => void;
  touchEnd?: (touch: Touch) => void;
  moveLeft?: () => void;
  moveRight?: () => void;
  moveUp?: () => void;
  moveDown?: () => void;

  override onEnable(): void {
    this.node.on('touchStart', touch => this.touchStart?.(touch), this);
    this.node.on('touchMove', touch => this.touchMove?.(touch), this);
    this.node.on('touchEnd', this.#end, this);
    this.node.on('touchCancel', this.#end, this);
  }
  override onDisable(): void {
    for (const kind of TOUCH_KINDS) this.node.off(kind, undefined, this);
  }

  /** A swipe may well leave the node before the finger is lifted. */
  #end(touch: Touch): void {
    this.touchEnd?.(touch);
    if (touch.kind === 'touchCancel' && !touch.lifted) return;
    const x = touch.at.x - touch.startAt.x;
    const y = touch.at.y - touch.startAt.y;
    if (Math.max(Math.abs(x), Math.abs(y)) < SWIPE) return;
    if (Math.abs(x) > Math.abs(y)) (x < 0 ? this.moveLeft : this.moveRight)?.();
    else (y < 0 ? this.moveDown : this.moveUp)?.();
  }
}
