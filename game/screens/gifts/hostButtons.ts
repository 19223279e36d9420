import { Component } from '../../../engine/component.ts';
import type { Node } from '../../../engine/node.ts';

const FIRST_LAYOUT_SECONDS = 0.1;

/** Moves buttons out of the way of a host's own, once they have found their places. */
export abstract class hostButtons extends Component {
  btns: readonly Node[] = [];
  moveX = 100;
  moveY = -50;

  protected abstract isThere(): boolean;

  override start(): void {
    if (!this.isThere()) return;
    this.after(FIRST_LAYOUT_SECONDS, () => {
      for (const button of this.btns) [button.x, button.y] = [button.x + this.moveX, button.y + this.moveY];
    });
  }
}
