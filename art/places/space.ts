// The room that a backdrop fills, and the surfaces that fill it: walls, floors, ground and sky.
import {
  dark,
  dot,
  type Hex,
  light,
  mix,
  type Outline,
  oval,
  points,
  rect,
  repeat,
  type Svg,
  scatter,
  shape,
  star,
} from '../draw.ts';
import type { ViewBox } from '../render.ts';
import { moved } from '../things/forms.ts';

/** The design window is W × H with its upper left corner at 0,0. */
export const W = 750;
export const H = 1334;
/** Long phones show more above and below it. */
export const TOP = -233;
export const BOTTOM = 1567;
/** The area that every backdrop covers. */
export const COVERED: ViewBox = { x: 0, y: TOP, width: W, height: BOTTOM - TOP };

export interface Palette {
  /** The colour of the light that falls on everything. */
  readonly light?: Hex;
  /** Every colour but the lamps moves towards this one. */
  readonly tint: Hex;
  readonly share: number;
  readonly sky?: Hex;
  readonly dark?: boolean;
  readonly lightless?: boolean;
  readonly eerie?: boolean;
  readonly festive?: boolean;
  /** Furniture and lights that the level brings itself. */
  readonly without?: Pick<readonly Fixture[], 'includes'>;
}
/** What a backdrop can be without. */
export type Fixture = 'fridge' | 'clock' | 'sofa' | 'throne' | 'bed' | 'bathtub' | 'lamp' | 'sun' | 'moon';
/** A part that is left out where the level has its own. */
export const fixed = (p: Palette, what: Fixture, ...parts: readonly Svg[]): Svg =>
  p.without?.includes(what) ? '' : parts.join('');

/** Parts from back to front, in daylight colours. Colours in CAPITALS are lights: palettes leave them alone. */
export type Scenes = Readonly<Record<string, (p: Palette) => readonly Svg[]>>;

/** Paints from y down to the lower end. */
export const below = (y: number, c: Hex) => rect(0, y, W, BOTTOM - y, c);
/** Paints from the upper end down to y. */
export const above = (y: number, c: Hex) => rect(0, TOP, W, y - TOP, c);
export const fill = (c: Hex) => below(TOP, c);

type Edges = readonly [left: number, right: number];
/**
 * Something flat that runs towards the viewer: a path, a carpet. Its edges at the far end, and where it leaves the design window.
 */
export function runner(y: number, [left, right]: Edges, [nearLeft, nearRight]: Edges, c: Hex) {
  const further = (BOTTOM - y) / (H - y);
  const end = (far: number, near: number) => far + (near - far) * further;
  return shape(
    [
      [left, y, 0],
      [right, y, 0],
      [end(right, nearRight), BOTTOM, 0],
      [end(left, nearLeft), BOTTOM, 0],
    ],
    c,
  );
}

// ---- rooms ----------------------------------------------------------------------------------------
interface Wall {
  readonly stripe?: Hex;
  /** The lower part in its own colour. */
  readonly dado?: Hex;
  /** Where the floor begins. */
  readonly y?: number;
}
export const wall = (c: Hex, { stripe, dado, y = 880 }: Wall = {}) =>
  fill(c) + // beneath the floor too: no seam at any size
  (stripe ? repeat(8, i => rect(i * 94 + 20, TOP, 47, y - TOP, stripe)) : '') +
  (dado ? rect(0, y - 190, W, 190, dado) + rect(0, y - 196, W, 10, light(dado, 0.35)) : '') +
  rect(0, y - 22, W, 22, light(dado ?? c, 0.45));
export function floor(c: Hex, { y = 880, boards = true } = {}) {
  const board = (i: number) =>
    runner(y, [373 + (i - 3) * 100, 377 + (i - 3) * 100], [373 + (i - 3) * 190, 377 + (i - 3) * 190], dark(c, 0.07));
  return below(y, c) + (boards ? repeat(7, board) : '') + rect(0, y, W, 16, dark(c, 0.1));
}
export const tiles = (x: number, y: number, w: number, h: number, size: number, c: Hex) =>
  repeat(Math.floor(w / size) + 1, i => rect(x + i * size, y, 3, h, c)) +
  repeat(Math.floor(h / size) + 1, i => rect(x, y + i * size, w, 3, c));
export const tiledFloor = (size: number, c: Hex, y = 896) => tiles(0, y, W, BOTTOM - y, size, c);
export const rug = (c: Hex, y = 1120, rx = 300) => oval(375, y, rx, 92, c) + oval(375, y, rx - 26, 76, light(c, 0.25));

// ---- open air ---------------------------------------------------------------------------------------
export const hills = (y: number, h: number, c: Hex, n = 3, shift = 0) =>
  shape(
    [
      [-60, BOTTOM, 0],
      [-60, y],
      ...Array.from({ length: n * 2 + 1 }, (_, i) => [(i * W) / (n * 2) + shift, y + (i % 2 ? -h : h * 0.3)]),
      [W + 60, y],
      [W + 60, BOTTOM, 0],
    ],
    c,
  );
/** Ground with an edge of its own, from left to right. */
export const land = (edge: Outline, c: Hex) => shape([...points(edge), [W + 50, BOTTOM, 0], [-50, BOTTOM, 0]], c);
export const ground = (y: number, c: Hex, path?: Hex) =>
  hills(y, 16, c, 2) +
  (path
    ? shape(
        [
          [330, y + 8, 0],
          [420, y + 8, 0],
          [470, y + 140],
          [620, H],
          [672, BOTTOM, 0],
          [78, BOTTOM, 0],
          [130, H],
          [280, y + 140],
        ],
        path,
      )
    : '');

export const cloud = (x: number, y: number, s: number, c: Hex = '#ffffff') =>
  moved(x, y, dot(-38, 4, 24, c) + dot(-6, -12, 34, c) + dot(34, 0, 27, c) + rect(-60, 2, 120, 26, c, 13), s);
const moon =
  dot(590, 190, 96, '#FFF3C422') +
  dot(590, 190, 66, '#FFEFB0') +
  dot(570, 172, 12, '#F5DC8A') +
  dot(612, 208, 16, '#F5DC8A');
const night = (c: Hex) =>
  repeat(26, i => star((i * 211) % 740, ((i * 137) % 640) - 180, 5 + (i % 3) * 2, '#FFF6D6', 4, 0.35)) +
  scatter('170,250,1.1 480,-90,0.9', ([x, y, s]) => cloud(x, y, s, mix(c, '#8e9ad0', 0.3)));
const sun = dot(600, 190, 64, '#ffe08a');
const day = scatter('160,220,1.3 500,370,1 40,470,0.8 420,-40,1.1 120,-130,0.9', ([x, y, s]) => cloud(x, y, s));
export function sky(p: Palette, usual: Hex = '#bfe5f8') {
  const c = p.sky ?? usual;
  return (
    fill(c) +
    below(300, mix(c, '#ffffff', 0.25)) +
    below(560, mix(c, '#ffffff', 0.45)) +
    (p.lightless ? '' : p.dark ? fixed(p, 'moon', moon) : fixed(p, 'sun', sun)) +
    (p.dark ? night(c) : day)
  );
}
