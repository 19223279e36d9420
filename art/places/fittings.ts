// Fittings that stand and hang in the rooms of backdrops, paler than the props that people use.
import {
  dark,
  dot,
  group,
  type Hex,
  light,
  line,
  mix,
  oval,
  pair,
  rect,
  repeat,
  type Svg,
  shape,
  star,
} from '../draw.ts';
import { moved, turned } from '../things/forms.ts';
import { type PropName, type PropOptions, prop } from '../things/props.ts';
import { cloud, type Palette, TOP } from './space.ts';

/** Any prop as part of a backdrop: washed out, so that people and things in front of it stand out. */
export const furnish = (name: PropName, x: number, y: number, s = 1, options?: PropOptions, wash = 0.42) =>
  moved(
    x,
    y,
    prop(name, options).replace(/#[0-9a-f]{6}(?=")/gi, c => mix(c.toLowerCase(), '#f6ece4', wash)),
    s,
  );

// ---- windows and walls ------------------------------------------------------------------------------
export const pane = (p: Palette, x: number, y: number, w: number, h: number) =>
  rect(x, y, w, h, p.dark ? '#5b6bb5' : '#c4e8f8') +
  (p.dark
    ? dot(x + w * 0.7, y + h * 0.3, 17, '#FFEFB0') + star(x + w * 0.25, y + h * 0.25, 5, '#FFF6D6', 4, 0.35)
    : cloud(x + w * 0.5, y + h * 0.38, w / 260));
const drapes = (x: number, y: number, w: number, h: number, c: Hex) =>
  rect(x - 60, y - 36, w + 120, 10, dark(c, 0.3), 5) +
  pair(s =>
    group(
      `translate(${x + w / 2} ${y}) scale(${s} 1)`,
      shape(
        [
          [w * 0.24, -30, 0],
          [w / 2 + 50, -30, 0],
          [w / 2 + 52, h + 56, 0],
          [w / 2 + 6, h + 56, 0],
          [w / 2 - 2, h * 0.55],
        ],
        c,
      ),
      line(
        [
          [w / 2 + 24, -20],
          [w / 2 + 28, h + 50],
        ],
        dark(c, 0.12),
        5,
      ),
    ),
  );
export const window = (
  p: Palette,
  x: number,
  y: number,
  w: number,
  h: number,
  { curtain = '', frame = '#fffaf0' } = {},
) =>
  rect(x - 12, y - 12, w + 24, h + 24, frame, 8) +
  pane(p, x, y, w, h) +
  rect(x + w / 2 - 5, y, 10, h, frame) +
  rect(x, y + h * 0.55, w, 8, frame) +
  rect(x - 24, y + h + 8, w + 48, 14, dark(frame, 0.08), 5) +
  (curtain && drapes(x, y, w, h, curtain));
export const frame = (x: number, y: number, w: number, h: number, c: Hex = '#e7c08a') =>
  rect(x, y, w, h, c, 5) +
  rect(x + 10, y + 10, w - 20, h - 20, '#d9eef0') +
  shape(
    [
      [x + 10, y + h - 10, 0],
      [x + w * 0.35, y + h * 0.45, 0.3],
      [x + w * 0.6, y + h * 0.7],
      [x + w * 0.75, y + h * 0.55, 0.3],
      [x + w - 10, y + h - 10, 0],
    ],
    '#a8cdb0',
  );

// ---- furniture ----------------------------------------------------------------------------------------
export const cabinet = (x: number, y: number, w: number, h: number, c: Hex, cols = 2, rows = 1) =>
  rect(x, y, w, h, c, 8) +
  repeat(cols * rows, i => {
    const [cw, ch] = [w / cols, h / rows];
    const [cx, cy] = [x + (i % cols) * cw, y + Math.floor(i / cols) * ch];
    return (
      rect(cx + 8, cy + 8, cw - 16, ch - 16, light(c, 0.18), 6) +
      rect(cx + cw / 2 - 14, cy + 18, 28, 6, dark(c, 0.25), 3)
    );
  });
export const table = (x: number, y: number, w: number, h: number, c: Hex) =>
  rect(x + 16, y + 10, 16, h, dark(c, 0.15)) + rect(x + w - 32, y + 10, 16, h, dark(c, 0.15)) + rect(x, y, w, 20, c, 8);
export const sofa = (x: number, y: number, w: number, c: Hex) =>
  rect(x + 16, y + 176, 18, 26, dark(c, 0.45)) +
  rect(x + w - 34, y + 176, 18, 26, dark(c, 0.45)) +
  rect(x + 20, y, w - 40, 150, c, 30) +
  rect(x + 40, y + 88, w - 80, 66, light(c, 0.16), 16) +
  rect(x + w / 2 - 2, y + 92, 4, 58, dark(c, 0.08)) +
  rect(x + 20, y + 140, w - 40, 48, dark(c, 0.1), 10) +
  pair(s => rect(x + w / 2 + s * (w / 2 - 32) - 32, y + 62, 64, 126, light(c, 0.08), 26));
export const bed = (x: number, y: number, w: number, c: Hex, wood: Hex = '#c58f66') =>
  rect(x, y, 26, 230, wood, 10) +
  rect(x + w - 24, y + 90, 24, 140, wood, 10) +
  rect(x + 12, y + 112, w - 24, 86, '#fbf3ea', 12) +
  rect(x + 30, y + 76, 110, 54, '#ffffff', 24) +
  shape(
    [
      [x + 150, y + 100, 0.4],
      [x + w - 20, y + 96, 0.4],
      [x + w - 14, y + 186, 0],
      [x + 130, y + 186, 0],
    ],
    c,
  ) +
  rect(x + 150, y + 100, 26, 86, light(c, 0.3)) +
  rect(x + 12, y + 184, w - 24, 24, dark(wood, 0.1));

/** Things that fill a shelf that is w wide, standing on y. */
type Stock = (x: number, y: number, w: number, seed: number) => Svg;
const COVERS = ['#e9a08d', '#9cc5c9', '#f0cd84', '#b7a3cf', '#a9cba0'];
export const goods: Stock = (x, y, w, seed) =>
  repeat(Math.floor(w / 46), i => {
    const c = COVERS[(i + seed) % 5]!;
    const left = x + i * 46;
    return (i + seed) % 3 ? rect(left, y - 52, 34, 52, c, (i + seed) % 2 ? 14 : 4) : dot(left + 17, y - 19, 19, c);
  });
export const shelf = (x: number, y: number, w: number, rows: number, c: Hex, stock: Stock) =>
  rect(x, y, w, rows * 92 + 14, dark(c, 0.16), 6) +
  repeat(
    rows,
    i => rect(x + 10, y + 12 + i * 92, w - 20, 80, dark(c, 0.3)) + stock(x + 18, y + 92 + i * 92, w - 36, i * 2 + 1),
  ) +
  repeat(rows + 1, i => rect(x, y + i * 92, w, 14, c, 4));
export const plant = (x: number, y: number, s = 1, pot: Hex = '#e0a184') => {
  const leaf = (i: number) => shape('0,0,0 20,-50 0,-118,0 -20,-50', i % 2 ? '#8cbf8f' : '#79b184');
  const leaves = [-58, -30, 0, 30, 58].map((a, i) => turned(a, leaf(i), 0, -60)).join('');
  return moved(
    x,
    y,
    leaves + shape('-38,-66,0 38,-66,0 28,0,0.2 -28,0,0.2', pot) + rect(-42, -74, 84, 18, light(pot, 0.2), 5),
    s,
  );
};

// ---- lights and decoration --------------------------------------------------------------------------------
/** Shows at night only. */
export const glow = (p: Palette, x: number, y: number, r: number) =>
  p.dark ? dot(x, y, r, '#FFE7A81C') + dot(x, y, r * 0.66, '#FFE7A826') : '';
export const hanging = (p: Palette, x: number, y: number, c: Hex = '#f2c879') =>
  glow(p, x, y + 60, 210) +
  rect(x - 2, TOP, 4, y - TOP, '#9a8a8a') +
  moved(x, y, shape('-22,0,0.2 22,0,0.2 62,54,0 -62,54,0', c) + oval(0, 56, 34, 9, '#FFF3C4'));
/** Hangs from the ceiling unless it has a shorter `cord`. */
export const lantern = (x: number, y: number, s = 1, cord = (y - TOP) / s) =>
  moved(
    x,
    y,
    rect(-2, -36 - cord, 4, cord, '#b58a4a') +
      oval(0, 0, 46, 38, '#e2564e') +
      oval(0, 0, 24, 38, '#ee7a66') +
      rect(-20, -42, 40, 9, '#f2c05c', 3) +
      rect(-20, 33, 40, 9, '#f2c05c', 3) +
      rect(-3, 42, 6, 36, '#f2c05c', 3),
    s,
  );
/** Cloth that hangs down from the ceiling to a round tip. */
export const swag = (x: number, w: number, tip: number, c: Hex) =>
  shape(
    [
      [x, TOP, 0],
      [x + w, TOP, 0],
      [x + w, -10, 0],
      [x + w / 2, tip],
      [x, -10, 0],
    ],
    c,
  );
/** Flags on a string from one side to the other. */
export const bunting = (y: number) => {
  const sag = (x: number) => y + Math.sin((x / 750) * Math.PI) * 34;
  const string = Array.from({ length: 11 }, (_, i) => [i * 75, sag(i * 75)]);
  const flag = (i: number) => shape('0,0,0 62,0,0 31,60,0', ['#f7a08f', '#f9d27c', '#9fd3c7'][i % 3]!);
  return repeat(9, i => moved(i * 83 + 10, sag(i * 83 + 41), flag(i))) + line(string, '#c79a6c', 5);
};
/** A quarter of a cobweb; a negative size hangs it into the other corner. */
export const web = (x: number, y: number, s: number) => {
  const thread = (a: number) => turned(a, rect(0, -1, 170, 2.5, '#E6EDF680'));
  const ring = (r: number) =>
    line(
      [
        [r, 0],
        [r * 0.8, r * 0.33],
        [r * 0.62, r * 0.62],
        [r * 0.33, r * 0.8],
        [0, r],
      ],
      '#E6EDF680',
      2.5,
    );
  return group(
    `translate(${x} ${y}) scale(${s} ${Math.abs(s)})`,
    ...[0, 22, 45, 68, 90].map(thread),
    ...[60, 105, 150].map(ring),
  );
};
export const column = (x: number, c: Hex, y = 900) =>
  rect(x - 34, 70, 68, y - 70, c) +
  rect(x - 22, 70, 14, y - 70, light(c, 0.18)) +
  rect(x - 48, y - 34, 96, 34, '#e9cf9a', 6) +
  rect(x - 46, 60, 92, 34, '#e9c06a', 6);
