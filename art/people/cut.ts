// Cuts of skin and cloth: sleeves and legs round the limbs, and cloth that hangs from the waist.
import { dot, type Hex, type Points, type Svg, shape, stretch, tube } from '../draw.ts';
import { type Figure, type Measures, type Piece, SIDES } from './body.ts';
import { apply, type XY } from './matrix.ts';

/** The same drawing on the left and on the right limb. */
export const limbs = (bone: string, z: number, svg: Svg): Piece[] => SIDES.map(side => ({ bone: bone + side, z, svg }));

const JOINTS = { arm: ['arm', 'foreArm'], leg: ['leg', 'shin'] } as const;
type Limb = keyof typeof JOINTS;
/**
 * Skin or cloth around both limbs, from..to (0 trunk, 0.5 elbow or knee, 1 wrist or ankle), `grow` px wider at its start
 * and `flare` at its end. Where the limb bends it is cut in two, with round ends that turn in each other. `start` rounds
 * its upper end; a `shadow` peeps out px wide on the inner side of another piece.
 */
export function around(
  m: Measures,
  limb: Limb,
  z: number,
  [from, to]: readonly [number, number],
  [grow, flare = grow]: readonly [number, number?],
  fill: Hex,
  { start = 0, shadow = 0 } = {},
): Piece[] {
  const axis = m[`${limb}Axis`].map(([x, y, w], i) => [x - shadow * [0.3, 0.8, 1][i]!, y, w] as const);
  const [x, y, w] = axis[1]!;
  const wide = (t: number) => grow + ((flare - grow) * (t - from)) / (to - from);
  const joint = from < 0.45 && to > 0.55 ? dot(x, y, w + wide(0.5), fill) : '';
  const [upper, lower] = JOINTS[limb];
  const piece = (bone: string, a: number, b: number, soft: number, end: Svg) =>
    a < b
      ? limbs(bone, z, shape(tube(stretch(axis, a, b, wide(a), wide(b)), { start: soft, end: 0 }), fill) + end)
      : [];
  return [
    ...piece(upper, from, Math.min(0.5, to), start, joint),
    ...piece(lower, Math.max(0.5, from), to, 0, shadow ? '' : joint),
  ];
}

export type Row = keyof Measures['rows'];
/** Right half of the trunk from shoulder to hip, `ease` px away from the skin. */
export const trunk = (m: Measures, ease = 0, rows: readonly Row[] = ['shoulder', 'chest', 'waist', 'hip']): Points =>
  rows.map(r => [m.rows[r].w + ease, m.rows[r].y]);

/** A point on draped cloth. */
export type Cloth = (across: number, down: number, px?: number) => XY;
/**
 * Cloth that hangs from the waist and follows the legs, whatever they do. at(across, down, px) is a point on it: across
 * -1..1 is its width, down 0..1 its length to the hem, and px go on from there. `bulge` widens it at the hip.
 */
export function drape(m: Figure, hemY: number, hemWidth: number, { ease = 3, bulge = 0 } = {}) {
  const { waist, hip } = m.rows;
  const [[x, hipY], [, kneeY]] = m.legAxis;
  const { frames, above, floor } = m.rig;
  const rows = [
    [waist.y, waist.w + ease],
    [hip.y - 4, Math.max(hip.w, waist.w) + ease + bulge],
    [hemY, hemWidth],
  ] as const;
  const width = (y: number) => {
    const [[y1, w1], [y2, w2]] = y < rows[1][0] ? rows : [rows[1], rows[2]];
    return w1 + ((w2 - w1) * (y - y1)) / (y2 - y1);
  };
  const legs = (y: number) =>
    SIDES.map((s): XY => (y < hipY ? [0, y] : apply(frames[(y < kneeY ? 'leg' : 'shin') + s]!, [x, y])));
  const middle = (y: number): XY => {
    // between both legs, the bends rounded
    const near = [-24, -12, 0, 12, 24].flatMap(d => legs(y + d));
    const mean = (i: 0 | 1) => near.reduce((sum, point) => sum + point[i], 0) / near.length;
    return [mean(0), mean(1)];
  };
  const direction = (y: number): XY => {
    // straight across the cloth
    const [[x1, y1], [x2, y2]] = [middle(y - 14), middle(y + 14)];
    const l = Math.hypot(x2 - x1, y2 - y1) || 1;
    return m.side ? [(y2 - y1) / l, (x1 - x2) / l] : [1, 0];
  };
  const at: Cloth = (across, down, px = 0) => {
    const y = waist.y + (hemY - waist.y) * down + px;
    const [cx, cy] = middle(y);
    const [nx, ny] = direction(y);
    const [a, b] = legs(y) as [XY, XY];
    const apart =
      y < hipY ? 0 : Math.abs((b[0] - a[0]) * nx + (b[1] - a[1]) * ny) / 2 + m.thigh * (y < kneeY ? 1 : 0.7) + ease;
    const free = Math.max(width(y), apart);
    const w = free + (m.thigh + 5 - free) * Math.max(0, -ny * Math.sign(across)); // close on top of a leg
    const ahead = across + (m.side ? 0.28 * Math.max(0, 1 - across * across) : 0); // from the side its front looks ahead
    const out = (wide: number): XY => [cx + nx * ahead * wide, cy + ny * ahead * wide];
    const sunk = Math.max(0, -above(out(w)));
    return floor(out(Math.max(w * 0.84, w - sunk))); // on the ground it folds under
  };
  return { at, width };
}
