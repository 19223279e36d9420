// Matrices as in SVG, [a, b, c, d, e, f]: how a drawing is turned, stretched and moved.

export type Matrix = readonly [a: number, b: number, c: number, d: number, e: number, f: number];
export type XY = readonly [x: number, y: number];

export const times = ([a, b, c, d, e, f]: Matrix, [g, h, i, j, k, l]: Matrix): Matrix => [
  a * g + c * h,
  b * g + d * h,
  a * i + c * j,
  b * i + d * j,
  a * k + c * l + e,
  b * k + d * l + f,
];
export const apply = ([a, b, c, d, e, f]: Matrix, [x, y]: readonly [number, number, ...number[]]): XY => [
  a * x + c * y + e,
  b * x + d * y + f,
];
/** The matrix as an SVG transform. */
export const matrix = (m: Matrix) => `matrix(${m.map(n => Math.round(n * 1e4) / 1e4).join(' ')})`;

export const scaling = (x: number, y = x): Matrix => [x, 0, 0, y, 0, 0];
export const rotation = (degrees: number): Matrix => {
  const r = (degrees * Math.PI) / 180;
  return [Math.cos(r), Math.sin(r), -Math.sin(r), Math.cos(r), 0, 0];
};
/** `turn`, moved so that the point `from` lands on `to`. */
export const pinned = (turn: Matrix, from: XY, to: XY): Matrix => {
  const [x, y] = apply(turn, from);
  const [a, b, c, d] = turn;
  return [a, b, c, d, to[0] - x, to[1] - y];
};
/** Where a line to x, y points, in degrees from straight down. */
export const degrees = (x: number, y: number) => (Math.atan2(x, y) * 180) / Math.PI;
