// Part of a physics engine that is meant to be whole, whatever the game calls of it.

import { Arcs } from '../common/arcs.ts';
import type { Bound } from '../common/bound.ts';
import { _tempVector1, type Vector } from '../math/vector.ts';
import { Body, type BodyOptions, bodyType } from './body.ts';

interface CircleOptions extends BodyOptions {
  origin: Vector;
  radius: number;
}

export class Circle extends Body {
  /**
   * Only declared: a real field could be set back to undefined once super() returns, after the
   * hook below has filled it.
   */
  declare radius: number;

  constructor(options: CircleOptions) {
    super(options, bodyType.circle);
  }
  protected override beforeInitializeProperties({ radius }: CircleOptions): void {
    this.radius = radius;
  }

  getArea(): number {
    return Math.PI * this.radius ** 2;
  }
  getCentroid(): Vector {
    return this.origin.col();
  }
  /** The same around any centre. */
  getInertia(): number {
    return (this.mass * this.radius ** 2) / 2;
  }
  getBound(): Bound {
    return Arcs.getBound(this.position, this.radius);
  }

  /**
   * The position is not touched here: whoever calls this has already moved it.
   */
  translate(dx: number, dy: number): void {
    this.origin.set(this.origin.x + dx, this.origin.y + dy);
    this.bound.translate(dx, dy);
  }
  rotate(angle: number): void {
    // Compares the objects, not their numbers. Alone, a circle turns around its own position and
    // nothing changes; in a composite the centre is the position of the composite, and the circle
    // travels around it.
    if (this.rotateCenter === this.position) return;
    const { x, y } = this.origin;
    this.origin.rot(angle, this.rotateCenter, this.origin);
    // Turning leaves the box of a circle as large as it was, so it only follows the origin.
    this.bound.translate(this.origin.x - x, this.origin.y - y);
  }
  isContains(x: number, y: number): boolean {
    return Arcs.isContains(this, _tempVector1.set(x, y));
  }
}
