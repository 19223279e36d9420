// Points, boxes, matrices and polygons. y grows upwards; angles are degrees, positive counter-clockwise.

export interface Point {
  x: number;
  y: number;
}

export interface Box extends Point {
  width: number;
  height: number;
}

/** [a, b, c, d, x, y]: (px, py) becomes (a·px + c·py + x, b·px + d·py + y). */
export type Matrix = readonly [number, number, number, number, number, number];

// Matrices are read by index: taking them apart is far slower, and they are asked for all the time.

export const times = (m: Matrix, n: Matrix): Matrix => [
  m[0] * n[0] + m[2] * n[1],
  m[1] * n[0] + m[3] * n[1],
  m[0] * n[2] + m[2] * n[3],
  m[1] * n[2] + m[3] * n[3],
  m[0] * n[4] + m[2] * n[5] + m[4],
  m[1] * n[4] + m[3] * n[5] + m[5],
];

export const apply = (m: Matrix, p: Point): Point => ({
  x: m[0] * p.x + m[2] * p.y + m[4],
  y: m[1] * p.x + m[3] * p.y + m[5],
});

/** The inverse; a node squeezed to nothing has none, and everything then lies at its anchor. */
export function inverse(m: Matrix): Matrix {
  const size = m[0] * m[3] - m[1] * m[2];
  if (size === 0) return [0, 0, 0, 0, 0, 0];
  return [
    m[3] / size,
    -m[1] / size,
    -m[2] / size,
    m[0] / size,
    (m[2] * m[5] - m[3] * m[4]) / size,
    (m[1] * m[4] - m[0] * m[5]) / size,
  ];
}

export const distance = (p: Point, q: Point) => Math.hypot(p.x - q.x, p.y - q.y);

// ---- boxes -------------------------------------------------------------------------------------

/** The upright box around some points. */
export function boxAround(points: readonly Point[]): Box {
  let [left, bottom, right, top] = [Infinity, Infinity, -Infinity, -Infinity];
  for (const { x, y } of points) {
    left = Math.min(left, x);
    bottom = Math.min(bottom, y);
    right = Math.max(right, x);
    top = Math.max(top, y);
  }
  return { x: left, y: bottom, width: right - left, height: top - bottom };
}

/** The upright box around a box that a matrix has moved and turned. */
export function boxUnder(m: Matrix, { x, y, width, height }: Box): Box {
  const [right, top] = [x + width, y + height];
  const left = Math.min(m[0] * x, m[0] * right) + Math.min(m[2] * y, m[2] * top) + m[4];
  const bottom = Math.min(m[1] * x, m[1] * right) + Math.min(m[3] * y, m[3] * top) + m[5];
  return {
    x: left,
    y: bottom,
    width: Math.max(m[0] * x, m[0] * right) + Math.max(m[2] * y, m[2] * top) + m[4] - left,
    height: Math.max(m[1] * x, m[1] * right) + Math.max(m[3] * y, m[3] * top) + m[5] - bottom,
  };
}

export function union(a: Box, b: Box): Box {
  const x = Math.min(a.x, b.x);
  const y = Math.min(a.y, b.y);
  return {
    x,
    y,
    width: Math.max(a.x + a.width, b.x + b.width) - x,
    height: Math.max(a.y + a.height, b.y + b.height) - y,
  };
}

/** Boxes that touch along an edge meet. */
export const boxesMeet = (a: Box, b: Box) =>
  a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;

export const boxHolds = (box: Box, p: Point) =>
  p.x >= box.x && p.x <= box.x + box.width && p.y >= box.y && p.y <= box.y + box.height;

/** From a point to the edge of a box, 0 within. */
export const distanceToBox = ({ x, y, width, height }: Box, p: Point): number =>
  Math.hypot(Math.max(x - p.x, 0, p.x - x - width), Math.max(y - p.y, 0, p.y - y - height));
export const middleOf = (box: Box): Point => ({ x: box.x + box.width / 2, y: box.y + box.height / 2 });

export const cornersOf = ({ x, y, width, height }: Box): Point[] => [
  { x, y },
  { x: x + width, y },
  { x: x + width, y: y + height },
  { x, y: y + height },
];

// ---- polygons (they may be concave) --------------------------------------------------------------

export function polygonHolds(polygon: readonly Point[], p: Point): boolean {
  let inside = false;
  for (let i = 0, j = polygon.length - 1; i < polygon.length; j = i++) {
    const a = polygon[i]!;
    const b = polygon[j]!;
    if (a.y > p.y !== b.y > p.y && p.x < ((b.x - a.x) * (p.y - a.y)) / (b.y - a.y) + a.x) inside = !inside;
  }
  return inside;
}

/** Which side of the line a→b the point lies on: the sign tells. */
const side = (a: Point, b: Point, p: Point) => Math.sign((b.x - a.x) * (p.y - a.y) - (b.y - a.y) * (p.x - a.x));
const between = (a: Point, b: Point, p: Point) =>
  Math.min(a.x, b.x) <= p.x && p.x <= Math.max(a.x, b.x) && Math.min(a.y, b.y) <= p.y && p.y <= Math.max(a.y, b.y);

/** Lines that only touch cross as well. */
function linesCross(a: Point, b: Point, c: Point, d: Point): boolean {
  const [c1, d1, a1, b1] = [side(a, b, c), side(a, b, d), side(c, d, a), side(c, d, b)];
  if (c1 !== d1 && a1 !== b1) return true;
  return (
    (c1 === 0 && between(a, b, c)) ||
    (d1 === 0 && between(a, b, d)) ||
    (a1 === 0 && between(c, d, a)) ||
    (b1 === 0 && between(c, d, b))
  );
}

export function polygonsMeet(p: readonly Point[], q: readonly Point[]): boolean {
  if (p.length === 0 || q.length === 0) return false;
  const edge = (polygon: readonly Point[], i: number) => [polygon[i]!, polygon[(i + 1) % polygon.length]!] as const;
  for (let i = 0; i < p.length; i++) {
    for (let j = 0; j < q.length; j++) if (linesCross(...edge(p, i), ...edge(q, j))) return true;
  }
  return polygonHolds(p, q[0]!) || polygonHolds(q, p[0]!);
}
