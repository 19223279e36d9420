import type { Node } from '../../../engine/node.ts';
import { Pool } from '../../../engine/pool.ts';
import { copy } from '../../../engine/prefab.ts';
import { type Tween, tween } from '../../../engine/tween.ts';
import { fisherYatesShuffle, getRandomValueInArray } from '../../common/LevelUtil.ts';

export const FALL = { to: -900, seconds: 3, restSeconds: 0.8 } as const;
/** Earlier things are in front of later ones. */
const IN_FRONT = 999;

/** The way from far off to the line where things are caught. */
export interface Way {
  /** Where things come from, how large they are there, and on which lanes. */
  readonly far: { readonly y: number; readonly scale: number; readonly lanes?: readonly number[] };
  readonly near: { readonly y: number; readonly scale: number; readonly lanes: readonly number[] };
}

/** Copies of good and bad things that fall one after the other, to be caught or let past. */
export class FallingThings {
  readonly #pools = new Map<Node, Pool>();
  readonly #kinds = new Map<Node, Node>();
  readonly #layer: Node;

  constructor(layer: Node) {
    this.#layer = layer;
  }

  /** Their ways, still to be started. Each `arrives` at the line; with the last one some are still falling out of sight. */
  fall(
    kinds: readonly Node[],
    way: Way,
    arrives: (item: Node, kind: Node, isLast: boolean) => void,
  ): readonly Tween<Node>[] {
    const falling = fisherYatesShuffle(kinds.map(kind => this.#take(kind, way)));
    let onTheWay = falling.length;
    return falling.map((item, k) => {
      const kind = this.#kinds.get(item)!;
      const { scale } = way.near;
      item.zIndex = IN_FRONT - k;
      return tween(item)
        .wait(k)
        .set({ opacity: 255 })
        .to(FALL.seconds, { x: this.#nearX(item, way), y: way.near.y, scaleX: scale, scaleY: scale })
        .call(() => arrives(item, kind, --onTheWay === 0))
        .to(FALL.restSeconds, { y: FALL.to })
        .call(() => this.#pools.get(kind)!.put(item));
    });
  }

  /** One that has fallen before, or a new one. */
  #take(kind: Node, { far, near }: Way): Node {
    const pool = this.#pools.get(kind) ?? new Pool();
    this.#pools.set(kind, pool);
    const item = pool.get() ?? copy(kind);
    this.#kinds.set(item, kind);
    const { y, scale, lanes = near.lanes } = far;
    Object.assign(item, { active: true, x: getRandomValueInArray(lanes), y, scale });
    item.opacity = 0; // until its turn comes
    return this.#layer.add(item);
  }

  /** Lanes that begin close together lead apart. */
  #nearX({ x }: Node, { far, near }: Way): number {
    const lane = far.lanes?.indexOf(x) ?? -1;
    return lane < 0 ? x : near.lanes[lane]!;
  }

  clear(): void {
    for (const pool of this.#pools.values()) pool.clear();
  }
}
