// Part of a physics engine that is meant to be whole, whatever the game calls of it.

import { Vector } from '../math/vector.ts';
import { Polygon, type PolygonOptions } from './polygon.ts';

interface RectOptions extends PolygonOptions {
  width: number;
  height: number;
}

/** A rectangle, which has its origin in the first corner. */
export class Rect extends Polygon {
  declare width: number;
  declare height: number;

  protected override beforeInitializeProperties(options: RectOptions): void {
    this.width = options.width;
    this.height = options.height;
    super.beforeInitializeProperties(options);
  }

  override getVertexList(): Vector[] {
    const { origin, width, height } = this;
    const corner = (x: number, y: number) => new Vector(origin.x + x, origin.y + y);
    return [corner(0, 0), corner(width, 0), corner(width, height), corner(0, height)];
  }
  override getArea(): number {
    return Math.abs(this.width * this.height);
  }
  override getCentroid(): Vector {
    return new Vector(this.origin.x + this.width / 2, this.origin.y + this.height / 2);
  }
  override getInertia(): number {
    return (this.mass * (this.width ** 2 + this.height ** 2)) / 12;
  }
}
