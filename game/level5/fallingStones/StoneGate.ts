import { Component } from '../../../engine/component.ts';
import type { Node } from '../../../engine/node.ts';
import { isAt } from '../../stagecraft/shapes.ts';

/** Tells each stone that comes to its node, once. */
export class StoneGate extends Component {
  stones: readonly Node[] = [];
  onOutView: (stone: Node) => void = () => {};
  readonly #told = new Set<Node>();

  override lateUpdate(): void {
    for (const stone of this.stones) {
      if (this.#told.has(stone) || !isAt(stone.worldPosition, this.node)) continue;
      this.#told.add(stone);
      this.onOutView(stone);
    }
  }
}
