import { Component } from '../../../engine/component.ts';
import type { Node } from '../../../engine/node.ts';

/** Tells once when its stone has fallen out of the play area. */
export class StoneOutWatcher extends Component {
  /** The lower end of the area, in the space of the stones. */
  edge = 0;
  onOutView: (stone: Node) => void = () => {};

  override lateUpdate(): void {
    if (this.node.y > this.edge) return;
    this.enabled = false;
    this.onOutView(this.node);
  }
}
