// Cuts pictures to the shape that a figure shows them in.

import type { Shape } from '../figure/shape.ts';
import type { Patches } from './shapes.ts';

/** Twice the surface of a triangle; below 0 when its corners go round clockwise. */
const surface = (ax: number, ay: number, bx: number, by: number, cx: number, cy: number) =>
  (bx - ax) * (cy - ay) - (by - ay) * (cx - ax);

/** A polygon, x, y after x, y, as triangles whose corners go round counter-clockwise. */
export function trianglesOf(polygon: readonly number[]): number[][] {
  const at = (i: number) => [polygon[i * 2]!, polygon[i * 2 + 1]!] as const;
  let round = 0;
  const left = Array.from({ length: polygon.length / 2 }, (_, i) => i);
  for (const i of left) round += surface(0, 0, ...at(i), ...at((i + 1) % left.length));
  if (round < 0) left.reverse();
  const triangles: number[][] = [];
  while (left.length > 2) {
    const corners = left.map((_, i) => [left.at(i - 1)!, left[i]!, left[(i + 1) % left.length]!] as const);
    /** A corner that sticks out, with no other corner in its triangle. */
    const ear = corners.findIndex(([a, b, c]) => {
      const isInside = (i: number) =>
        surface(...at(a), ...at(b), ...at(i)) >= 0 &&
        surface(...at(b), ...at(c), ...at(i)) >= 0 &&
        surface(...at(c), ...at(a), ...at(i)) >= 0;
      return surface(...at(a), ...at(b), ...at(c)) > 0 && !left.some(i => i !== a && i !== b && i !== c && isInside(i));
    });
    if (ear >= 0) triangles.push(corners[ear]!.flatMap(i => at(i)));
    left.splice(Math.max(0, ear), 1); // without an ear the rest is flat
  }
  return triangles;
}

/** x, y, u, v. */
type Corner = readonly [number, number, number, number];

/** The part of a polygon to the left of an edge. */
function cutBy(polygon: readonly Corner[], ax: number, ay: number, bx: number, by: number): Corner[] {
  return polygon.flatMap((corner, i) => {
    const before = polygon.at(i - 1)!;
    const [from, to] = [surface(ax, ay, bx, by, before[0], before[1]), surface(ax, ay, bx, by, corner[0], corner[1])];
    const share = from / (from - to);
    const crossing = corner.map((value, k) => before[k]! + (value - before[k]!) * share) as unknown as Corner;
    return [...(from < 0 !== to < 0 ? [crossing] : []), ...(to >= 0 ? [corner] : [])];
  });
}

/** Lays the parts of a picture that show in the holes. */
export function cutTriangles(
  to: Patches,
  corners: readonly number[],
  { triangles, uvs }: Shape,
  holes: readonly (readonly number[])[],
): void {
  for (let i = 0; i + 2 < triangles.length; i += 3) {
    const whole = triangles
      .slice(i, i + 3)
      .map((k): Corner => [corners[k * 2]!, corners[k * 2 + 1]!, uvs[k * 2]!, uvs[k * 2 + 1]!]);
    for (const hole of holes) {
      const [ax, ay, bx, by, cx, cy] = hole as [number, number, number, number, number, number];
      const shown = cutBy(cutBy(cutBy(whole, ax, ay, bx, by), bx, by, cx, cy), cx, cy, ax, ay);
      for (let k = 2; k < shown.length; k++) {
        for (const [x, y, u, v] of [shown[0]!, shown[k - 1]!, shown[k]!, shown[k]!]) to.corner(x, -y, u, v);
      }
    }
  }
}
