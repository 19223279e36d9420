import type { Node } from './node.ts';

/** Nodes that wait for their next use, as they looked when they were put away. */
export class Pool {
  #nodes: Node[] = [];

  get size(): number {
    return this.#nodes.length;
  }

  put(node: Node): void {
    if (!node.valid || this.#nodes.includes(node)) return;
    node.setParent(undefined);
    this.#nodes.push(node);
  }

  get(): Node | undefined {
    return this.#nodes.pop();
  }

  clear(): void {
    for (const node of this.#nodes) node.destroy();
    this.#nodes = [];
  }
}
