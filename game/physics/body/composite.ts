// Part of a physics engine that is meant to be whole, whatever the game calls of it.

import { Bound } from '../common/bound.ts';
import { Compose2 } from '../common/compose2.ts';
import type { Vector } from '../math/vector.ts';
import { Body, type BodyOptions, bodyType } from './body.ts';

export interface CompositeOptions extends BodyOptions {
  origin?: Vector;
  bodies: readonly Body[];
  /** The parts are made of what the composite is made of. Otherwise they keep what they weigh. */
  useParentProps?: boolean;
}

/** Several bodies that move as one. */
export class Composite extends Body {
  declare useParentProps: boolean;

  constructor(options: CompositeOptions) {
    super(options, bodyType.composite);
  }

  /**
   * Runs before the base constructor measures anything. A simple body lists itself as its part and
   * a composite lists its own, so nested composites dissolve into one flat list. The sum of the
   * weights replaces a mass from the options, unless the parts take their properties from the
   * composite.
   */
  protected override beforeInitializeProperties({ bodies, useParentProps = false }: CompositeOptions): void {
    this.parts = bodies.flatMap(({ parts }) => parts);
    this.useParentProps = useParentProps;
    if (!useParentProps) this.mass = Compose2.getMass(this.parts);
  }

  protected override afterInitializeProperties(): void {
    if (this.useParentProps) this.share();
    for (const part of this.parts) {
      // The same object, not a copy, so the parts turn around the right place wherever the
      // composite goes.
      part.rotateCenter = this.position;
      part.parent = this;
      part.static = this.static;
      part.kinetic = this.kinetic;
      part.mask = this.mask;
    }
  }
  /**
   * Spreads the mass by area: 4 over parts of area 1 and 3 is a density of 1, and they weigh 1 and
   * 3. The base constructor measured with the old weights, so the middle and the inertias are
   * worked out again, in this order.
   */
  private share(): void {
    for (const part of this.parts) {
      part.mass = part.area * this.density;
      part.friction = this.friction;
      part.restitution = this.restitution;
    }
    const { x, y } = this.getCentroid();
    this.position.set(x, y);
    for (const part of this.parts) part.inertia = part.getInertia(this.position);
    this.inertia = this.getInertia();
  }

  getArea(): number {
    return Compose2.getArea(this.parts);
  }
  getCentroid(): Vector {
    return Compose2.getCentroid(this.parts, this.mass);
  }
  getInertia(): number {
    return Compose2.getInertia(this.parts);
  }
  getBound(): Bound {
    const [first, ...others] = this.parts.map(({ bound }) => bound);
    return others.reduce((all, bound) => all.union(bound), new Bound(first?.min, first?.max));
  }

  translate(dx: number, dy: number): void {
    for (const part of this.parts) {
      // A part's translate moves its shape only, so its position has to be moved here.
      part.position.set(part.position.x + dx, part.position.y + dy);
      part.translate(dx, dy);
    }
    this.bound.translate(dx, dy);
  }
  rotate(angle: number): void {
    for (const part of this.parts) {
      part.rotation += angle;
      part.position.rot(angle, this.position, part.position);
      part.rotate(angle);
    }
    // Comes last, because it reads the boxes that the parts have just renewed.
    this.bound.updateByBounds(this.parts);
  }
  isContains(x: number, y: number): boolean {
    return this.parts.some(part => part.isContains(x, y));
  }
}
