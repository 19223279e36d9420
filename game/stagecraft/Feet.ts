// Finds where a figure touches the ground, for its shadow (`Ground`). That takes time, so the answer is kept: for each moment of
// an animation, or for all of it once a whole round has shown that the feet stay where they are.

import type { Skeleton } from '../../engine/skeleton.ts';

/** From where to where something touches the ground, and how far above that it is, in its own units. */
export type Contact = readonly [left: number, right: number, y: number, above: number];

/** Parts that are less than this above the lowest one touch the ground as well. */
const TOUCH = 16;
/** A figure that is higher above the ground has no shadow. */
export const HIGHEST = 120;

/** The moments of a second that are told apart. */
const MOMENTS = 30;

export class Feet {
  readonly #figure: Skeleton;
  /** Where the feet stay all the time, by animation. */
  readonly #known = new Map<string, Contact | undefined>();
  /** Where they are at each moment of an animation, unless `#known` has all of it. */
  readonly #moments = new Map<string, Contact | undefined>();
  /** The figure's look that both lists are about. */
  #edition = 0;
  /** The animation of now, where the feet were when it began, and for how many seconds they have been there. */
  #current: Skeleton['current'];
  #first: Contact | undefined;
  #stayed = 0;

  constructor(figure: Skeleton) {
    this.#figure = figure;
  }

  /**
   * Where the figure touches the ground now. Nothing when it is in the air or can't be seen. `seconds` is the time since the last
   * call, for animations that go on.
   */
  contact(seconds: number): Contact | undefined {
    if (this.#figure.isHanging) return undefined;
    const { current, isTurned, edition, speed, moves } = this.#figure;
    if (edition !== this.#edition) {
      this.#edition = edition;
      this.#current = undefined;
      this.#known.clear();
      this.#moments.clear();
    }
    const deed = `${isTurned ? 'turned ' : ''}${current?.name}`;
    if (this.#known.has(deed)) return this.#known.get(deed);
    const moment = `${deed} ${Math.round((current?.time ?? 0) * MOMENTS)}`;
    const contact = this.#moments.has(moment) ? this.#moments.get(moment) : feetOf(this.#figure);
    this.#moments.set(moment, contact);
    if (!current || current !== this.#current) {
      this.#current = current;
      this.#first = contact;
      this.#stayed = 0;
    } else if (!isSame(contact, this.#first)) this.#stayed = Number.NEGATIVE_INFINITY;
    else if (moves) this.#stayed += seconds * speed;
    if (current && this.#stayed > current.seconds) this.#known.set(deed, contact);
    return contact;
  }
}

export const isSame = (one: Contact | undefined, other: Contact | undefined) =>
  one === other || (one !== undefined && other !== undefined && one.every((n, i) => n === other[i]));

/** Smoke round somebody. */
const PUFF = 'puff';

const corners: number[] = [];
/** Three numbers for each part of a figure: its left and right end, and its lowest point. */
const parts: number[] = [];

/**
 * Looks for the feet of a figure that stands, or the whole length of one that lies. Limbs of other poses have no size and don't
 * count.
 */
function feetOf(figure: Skeleton): Contact | undefined {
  const pose = figure.pose();
  if (!pose) return undefined;
  let count = 0;
  let lowest = Number.POSITIVE_INFINITY;
  for (const slot of pose.slots) {
    if (slot.shape?.kind !== 'picture' || slot.name === PUFF || slot.bone.isFlat || figure.alphaOf(slot) === 0)
      continue;
    pose.corners(slot, corners);
    let left = corners[0]!;
    let right = left;
    let low = corners[1]!;
    for (let i = 2; i < corners.length; i += 2) {
      left = Math.min(left, corners[i]!);
      right = Math.max(right, corners[i]!);
      low = Math.min(low, corners[i + 1]!);
    }
    if (right - left <= 1) continue;
    parts[count++] = left;
    parts[count++] = right;
    parts[count++] = low;
    if (low < lowest) lowest = low;
  }
  if (lowest > HIGHEST) return undefined;
  let [left, right] = [Number.POSITIVE_INFINITY, Number.NEGATIVE_INFINITY];
  for (let i = 0; i < count; i += 3) {
    if (parts[i + 2]! >= lowest + TOUCH) continue;
    left = Math.min(left, parts[i]!);
    right = Math.max(right, parts[i + 1]!);
  }
  return [Math.round(left), Math.round(right), 0, Math.max(0, Math.round(lowest))];
}
