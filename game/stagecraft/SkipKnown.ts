// Skips what the player has heard in an earlier play: it runs by as soon as the player touches anything, until something new is
// said or something can be done.

import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { runningTweens, type Tween } from '../../engine/tween.ts';
import { switches } from '../common/switches.ts';

const PACE = 12;

export class SkipKnown {
  /** How much faster than usual the tale goes now. */
  pace = 1;
  readonly #level: { readonly node: Node; readonly levelID: number };
  /** Lines told in earlier plays, or before the last revive. */
  #known: ReadonlySet<string> = new Set();
  #isKnown = false;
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

  /** Every frame: whether the player would like to go on. */
  update(isAsked: boolean): void {
    const pace = isAsked && this.#isKnown ? PACE : 1;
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
