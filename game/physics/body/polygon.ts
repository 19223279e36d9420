// Part of a physics engine that is meant to be whole, whatever the game calls of it.

import type { Bound } from '../common/bound.ts';
import { type Axis, Vertices } from '../common/vertices.ts';
import { _tempVector1, Vector } from '../math/vector.ts';
import { Body, type BodyOptions, bodyType } from './body.ts';

export interface PolygonOptions extends BodyOptions {
  origin: Vector;
  vertices?: Vector[];
}

const NOWHERE = new Vector();

/** A convex polygon. With fewer than three corners it is a point that touches nobody. */
export class Polygon extends Body {
  /** The corners as they were given, seen from the origin. */
  declare localVertexList: Vector[];
  /**
   * The corners in the world, in the order that gives a signed area of zero or more, whichever way
   * round they came.
   */
  declare vertexList: Vector[];
  /**
   * One for each side, in step with the corners: axesFilter takes axes i - 1 and i as the sides
   * that meet at corner i. Empty when the polygon has no area.
   */
  declare axes: Axis[];

  constructor(options: PolygonOptions) {
    super(options, bodyType.polygon);
  }
  /**
   * The order matters: the area needs the corners, and the axes need them already in their final
   * direction. The base constructor measures only afterwards.
   */
  protected override beforeInitializeProperties({ vertices = [] }: PolygonOptions): void {
    this.localVertexList = vertices;
    this.vertexList = this.getVertexList();
    if (Vertices.getArea(this.vertexList) < 0) this.vertexList.reverse();
    this.axes = this.getArea() === 0 ? [] : this.getAxes();
  }

  getVertexList(): Vector[] {
    return this.localVertexList.length < 3 ? [] : Vertices.transform2World(this.origin, this.localVertexList);
  }
  getArea(): number {
    return Math.abs(Vertices.getArea(this.vertexList));
  }
  getCentroid(): Vector {
    return this.vertexList.length > 0 ? Vertices.getCentroid(this.vertexList) : this.origin.col();
  }
  /**
   * A composite that shares out its mass passes its own middle here instead.
   */
  getInertia(centre: Vector = this.position): number {
    return Vertices.getInertia(this.vertexList, this.mass, centre);
  }
  getAxes(): Axis[] {
    return Vertices.getAxes(this.vertexList);
  }
  getBound(): Bound {
    // Without corners the box shrinks to the position, which the constructor has set by then.
    return Vertices.getBound(this.vertexList.length > 0 ? this.vertexList : [this.position]);
  }

  translate(dx: number, dy: number): void {
    this.origin.set(this.origin.x + dx, this.origin.y + dy);
    Vertices.translate(this.vertexList, dx, dy);
    this.bound.translate(dx, dy);
  }
  rotate(angle: number): void {
    if (this.vertexList.length === 0) return;
    Vertices.rotate(this.vertexList, angle, this.rotateCenter);
    // An axis is a direction, so it turns around zero; turning it around the centre of the body
    // would also shift it.
    for (const { value } of this.axes) value.rot(angle, NOWHERE, value);
    // The box is taken anew from the turned corners, since its size changes: a unit square turned
    // by 45 degrees is about 1.41 wide.
    this.bound.update(this.vertexList);
  }
  isContains(x: number, y: number): boolean {
    return Vertices.isContains(this.vertexList, _tempVector1.set(x, y));
  }
}
