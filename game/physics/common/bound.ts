// Part of a physics engine that is meant to be whole, whatever the game calls of it.

import { Vector } from '../math/vector.ts';

/** An upright box. Boxes that only touch meet, too. */
export class Bound {
  readonly min = new Vector();
  readonly max = new Vector();

  /**
   * With only one corner given, that one is ignored and the box stays as its fields begin.
   */
  constructor(min?: Vector, max?: Vector) {
    if (min && max) this.set(min, max);
  }

  /**
   * Copies the numbers, so the box never shares the caller's vectors; `union` relies on this to
   * leave its own box as it was.
   */
  set(min: Vector, max: Vector): this {
    this.min.set(min.x, min.y);
    this.max.set(max.x, max.y);
    return this;
  }

  translate(dx: number, dy: number): void {
    this.min.set(this.min.x + dx, this.min.y + dy);
    this.max.set(this.max.x + dx, this.max.y + dy);
  }

  /** Fits it to points. */
  update(points: readonly Vector[]): void {
    this.#clear();
    for (const point of points) this.#take(point, point);
  }
  updateByBounds(bodies: readonly { readonly bound: Bound }[]): void {
    this.#clear();
    for (const { bound } of bodies) this.#take(bound.min, bound.max);
  }
  /**
   * Turns the box inside out, so that the first `#take` replaces every infinity. Given an empty
   * list, it stays that way and meets no finite box.
   */
  #clear(): void {
    this.min.set(Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY);
    this.max.set(Number.NEGATIVE_INFINITY, Number.NEGATIVE_INFINITY);
  }
  #take(min: Vector, max: Vector): void {
    this.min.set(Math.min(this.min.x, min.x), Math.min(this.min.y, min.y));
    this.max.set(Math.max(this.max.x, max.x), Math.max(this.max.y, max.y));
  }

  union(b: Bound): Bound {
    const both = new Bound(this.min, this.max);
    both.#take(b.min, b.max);
    return both;
  }
  /**
   * Null only when there is a gap: spans 0 to 2 and 2 to 5 share 2 to 2, a box without width.
   */
  intersect(b: Bound): Bound | null {
    if (!this.isIntersect(b)) return null;
    const min = new Vector(Math.max(this.min.x, b.min.x), Math.max(this.min.y, b.min.y));
    return new Bound(min, new Vector(Math.min(this.max.x, b.max.x), Math.min(this.max.y, b.max.y)));
  }

  isIntersect({ min, max }: Bound): boolean {
    return this.min.x <= max.x && this.max.x >= min.x && this.min.y <= max.y && this.max.y >= min.y;
  }
  /**
   * Two corners are enough, since both boxes are upright; a box contains itself, because edges
   * count as inside.
   */
  isContains(b: Bound): boolean {
    return this.contains(b.min) && this.contains(b.max);
  }
  contains({ x, y }: Vector): boolean {
    return x >= this.min.x && x <= this.max.x && y >= this.min.y && y <= this.max.y;
  }
}
