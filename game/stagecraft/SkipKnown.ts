// Lets known talk run fast: after a touch, the lines that the player has heard in an earlier play go by at `PACE`, until something
// new is said or something can be done.

import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { runningTweens, type Tween } from '../../engine/tween.ts';
import { switches } from '../common/switches.ts';

/** How many times faster than usual. */
const PACE = 12;

export class SkipKnown {
  /** How many times faster than usual the story runs now: 1 or `PACE`. */
  pace = 1;
  readonly #level: { readonly node: Node; readonly levelID: number };
  /** Lines heard in earlier plays, or before the last revive. */
  #known: ReadonlySet<string> = new Set();
  /** The line that is said now is one of them. */
  #isKnown = false;
  /** Movements and figures that were made faster. */
  #hurried: (Tween<object> | Skeleton)[] = [];

  constructor(level: { readonly node: Node; readonly levelID: number }) {
    this.#level = level;
  }

  /** The level begins, or goes on after a revive. */
  begin(): void {
    this.#known = new Set(switches.tales.get(this.#level.levelID));
    this.#isKnown = this.#known.size > 0;
  }

  /** A line begins. */
  hear(line: string): void {
    const { levelID } = this.#level;
    this.#isKnown = this.#known.has(line);
    switches.tales.set(levelID, (switches.tales.get(levelID) ?? new Set()).add(line));
  }

  /** Every frame. `isUrged`: the player has tapped while nothing can be done. */
  update(isUrged: boolean): void {
    const pace = isUrged && this.#isKnown ? PACE : 1;
    if (pace === 1 && this.pace === 1) return;
    this.pace = pace;
    for (const one of this.#hurried) if (one.speed === PACE) one.speed = 1;
    this.#hurried = pace === 1 ? [] : this.#moving.filter(({ speed }) => speed === 1);
    for (const one of this.#hurried) one.speed = PACE;
  }

  get #moving(): (Tween<object> | Skeleton)[] {
    const tweens = runningTweens();
    return [...this.#level.node.all()].flatMap(node => [...(tweens.get(node) ?? []), ...node.getAll(Skeleton)]);
  }
}
