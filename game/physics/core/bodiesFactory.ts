// Part of a physics engine that is meant to be whole, whatever the game calls of it.

import type { Body, BodyOptions } from '../body/body.ts';
import { Circle } from '../body/circle.ts';
import { Composite, type CompositeOptions } from '../body/composite.ts';
import { Polygon } from '../body/polygon.ts';
import { Rect } from '../body/rect.ts';
import { Vertices } from '../common/vertices.ts';
import { Vector } from '../math/vector.ts';

/** Makes bodies. What the client says of them in `options` is completed in place. */
export const BodiesFactory = {
  Circle: (x: number, y: number, radius: number, options: BodyOptions = {}): Circle =>
    new Circle(Object.assign(options, { origin: new Vector(x, y), radius })),

  /** The first corner lies at (x, y). */
  Rect: (x: number, y: number, width: number, height: number, options: BodyOptions = {}): Rect =>
    new Rect(Object.assign(options, { origin: new Vector(x, y), width, height })),

  /** The points are seen from (x, y). A concave outline makes a composite of convex pieces. */
  Polygon(x: number, y: number, points: readonly (readonly [number, number])[], options: BodyOptions = {}): Body {
    const corners = points.map(([x, y]) => new Vector(x, y)).filter((point, i, all) => !all.at(i - 1)!.eql(point));
    const vertices = Vertices.filterCollinearVertex(corners);
    if (Vertices.getArea(vertices) < 0) vertices.reverse();
    const origin = new Vector(x, y);
    if (!Vertices.isConcave(Vertices.beginOutside(vertices)))
      return new Polygon(Object.assign(options, { origin, vertices }));
    const bodies = Vertices.split(vertices).map(piece => new Polygon({ origin, vertices: piece }));
    return new Composite({ ...options, origin, bodies, useParentProps: true });
  },

  Composite: (bodies: readonly Body[], options: Omit<CompositeOptions, 'bodies'> = {}): Composite =>
    new Composite(Object.assign(options, { bodies })),
};
