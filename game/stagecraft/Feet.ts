// Where somebody touches the ground. Most people stand or sit still with their feet, whatever else they do: once a whole
// round of it has shown that, nobody looks at them again until they do something else.

import type { Skeleton } from '../../engine/skeleton.ts';

/** Where something touches the ground, and how far above it is, in its own units. */
export type Contact = readonly [left: number, right: number, y: number, above: number];

/** What is so little higher than the lowest foot touches the ground as well. */
const TOUCH = 16;
/** Who jumps higher has no shadow any more. */
export const HIGHEST = 120;

export class Feet {
  readonly #figure: Skeleton;
  /** Where they stay all the time, by what he does. */
  readonly #known = new Map<string, Contact | undefined>();
  /** The look of his that is known, what he does, where his feet were when he began, and for how long they have been there. */
  #edition = 0;
  #deed: Skeleton['current'];
  #first: Contact | undefined;
  #stayed = 0;

  constructor(figure: Skeleton) {
    this.#figure = figure;
  }

  /** Nothing when he is in the air or can't be seen. So many seconds have passed since the last question. */
  contact(seconds: number): Contact | undefined {
    const { current, isTurned, edition, speed, moves } = this.#figure;
    if (edition !== this.#edition) {
      this.#edition = edition;
      this.#deed = undefined;
      this.#known.clear();
    }
    const deed = `${isTurned ? 'turned ' : ''}${current?.name}`;
    if (this.#known.has(deed)) return this.#known.get(deed);
    const contact = feetOf(this.#figure);
    if (!current || current !== this.#deed) {
      this.#deed = current;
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

const corners: number[] = [];
/** From where to where the parts of a figure reach, and how low: each has three numbers. */
const parts: number[] = [];

/** The feet of who stands, the whole length of who lies. Limbs of poses that he isn't in have no size. */
function feetOf(figure: Skeleton): Contact | undefined {
  const pose = figure.pose();
  if (!pose) return undefined;
  let [count, lowest] = [0, Number.POSITIVE_INFINITY];
  for (const slot of pose.slots) {
    if (slot.shape?.kind !== 'picture' || slot.bone.isFlat || figure.alphaOf(slot) === 0) continue;
    pose.corners(slot, corners);
    let [left, right, low] = [corners[0]!, corners[0]!, corners[1]!];
    for (let i = 2; i < corners.length; i += 2) {
      const [x, y] = [corners[i]!, corners[i + 1]!];
      if (x < left) left = x;
      else if (x > right) right = x;
      if (y < low) low = y;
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
