// Drawing basics: colours, smooth shapes, and the few SVG elements everything is made of.
// Shapes are lists of points, never path strings: [x, y] is smooth, [x, y, 0] is a sharp corner. An outline without a
// computed number in it may be written in short: '0,-62 44,-50 66,-8,0'.

/** `[x, y]`, or with a third value: how round a corner is (0..1), or half the width of a limb there. */
export type Point = readonly number[];
export type Points = readonly Point[];
/** A point as its reader takes it apart: the third and fourth number are there if the outline has them. */
export type Spot = readonly [x: number, y: number, third: number, fourth: number];
/** Points, or the same in short. */
export type Outline = Points | string;
/** A `#rgb` or `#rrggbb` colour. */
export type Hex = string;
/** A piece of SVG, without the `<svg>` around it. */
export type Svg = string;

const round = (n: number) => Math.round(n * 10) / 10;

// ---- colours -------------------------------------------------------------------------------
/** The one dark used for lines in faces, as in the icon set. */
export const INK = '#402a32';

const rgb = (hex: Hex) => {
  const pairs = hex.length === 4 ? [...hex.slice(1)].map(c => c + c) : [1, 3, 5].map(i => hex.slice(i, i + 2));
  return pairs.map(c => Number.parseInt(c, 16));
};
export const mix = (a: Hex, b: Hex, share: number): `#${string}` => {
  const [p, q] = [rgb(a), rgb(b)];
  const blend = (v: number, i: number) => Math.round(v + (q[i]! - v) * share);
  return `#${p.map((v, i) => blend(v, i).toString(16).padStart(2, '0')).join('')}`;
};
/** Shadow side of a colour: towards warm purple, never towards grey. */
export const dark = (colour: Hex, share = 0.2) => mix(colour, '#4a1d52', share);
export const light = (colour: Hex, share = 0.3) => mix(colour, '#ffffff', share);

// ---- point lists ---------------------------------------------------------------------------
/** The points of an outline written in short. */
export function points(outline: Outline): readonly Spot[] {
  if (typeof outline !== 'string') return outline as readonly Spot[];
  const list = outline.split(' ').map(point => point.split(',').map(Number));
  if (list.some(point => point.length < 2 || point.some(Number.isNaN))) throw new Error(`not an outline: "${outline}"`);
  return list as unknown as readonly Spot[];
}

/** Smooth path through points. */
export function curve(outline: Outline, closed = true): string {
  const all = points(outline);
  const n = all.length;
  const at = (i: number) => all[closed ? (i + n) % n : Math.min(n - 1, Math.max(0, i))]!;
  const handle = (i: number, side: number, length: number) => {
    const [[ax, ay], [x, y, soft = 1], [bx, by]] = [at(i - 1), at(i), at(i + 1)];
    const k = (side * soft * length * 0.37) / (Math.hypot(bx - ax, by - ay) || 1);
    return `${round(x + (bx - ax) * k)} ${round(y + (by - ay) * k)}`;
  };
  let d = `M${round(at(0)[0])} ${round(at(0)[1])}`;
  for (let i = 0; i < (closed ? n : n - 1); i++) {
    const [a, b] = [at(i), at(i + 1)];
    const length = Math.hypot(b[0] - a[0], b[1] - a[1]);
    d += `C${handle(i, 1, length)} ${handle(i + 1, -1, length)} ${round(b[0])} ${round(b[1])}`;
  }
  return closed ? `${d}Z` : d;
}

export const flip = (outline: Outline, side = -1) => points(outline).map(([x, ...rest]): Spot => [x * side, ...rest]);
/** Right half of a symmetric outline, top to bottom, completed with its mirror image. */
export const both = (half: Outline) => [...points(half), ...[...flip(half)].reverse().filter(([x]) => x !== 0)];

/** Outline of a limb or sleeve; `axis` is a list of [x, y, halfWidth], `start` and `end` say how round the ends are. */
export function tube(axis: Points, { start = 1, end = 1 } = {}): Points {
  const all = points(axis);
  const sides = all.map(([x, y, w], i) => {
    const [a, b] = [all[Math.max(0, i - 1)]!, all[Math.min(all.length - 1, i + 1)]!];
    const length = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
    return { x, y, w, tx: (b[0] - a[0]) / length, ty: (b[1] - a[1]) / length };
  });
  type Side = (typeof sides)[number];
  const side =
    (sign: number) =>
    ({ x, y, w, tx, ty }: Side, i: number) => {
      const soft = i === 0 ? start : i === sides.length - 1 ? end : 1;
      return [x - ty * w * sign, y + tx * w * sign, soft];
    };
  const cap = ({ x, y, w, tx, ty }: Side, out: number, soft: number) =>
    soft ? [[x + tx * w * out * soft * 0.9, y + ty * w * out * soft * 0.9]] : [];
  return [
    ...cap(sides[0]!, -1, start),
    ...sides.map(side(-1)),
    ...cap(sides.at(-1)!, 1, end),
    ...sides.map(side(1)).reverse(),
  ];
}

/** The stretch from..to (0..1) of an axis, widened by `grow` at its start and `flare` at its end. */
export function stretch(axis: Points, from: number, to: number, grow = 0, flare = grow) {
  const sample = (t: number) => {
    const p = Math.min(0.9999, Math.max(0, t)) * (axis.length - 1);
    const i = Math.floor(p);
    const [a, b] = [axis[i]!, axis[i + 1]!];
    return a.map((v, k) => v + (b[k]! - v) * (p - i));
  };
  return [0, 0.33, 0.67, 1].map(f => {
    const [x, y, w] = sample(from + (to - from) * f) as [number, number, number];
    return [x, y, w + grow + (flare - grow) * f] as const;
  });
}

// ---- elements ------------------------------------------------------------------------------
// `more` is any further attributes, as they stand in the SVG.
export const path = (d: string, fill: Hex, more = ''): Svg => `<path d="${d}" fill="${fill}"${more && ` ${more}`}/>`;
export const shape = (outline: Outline, fill: Hex, more?: string) => path(curve(outline), fill, more);
export const mirrored = (half: Outline, fill: Hex, more?: string) => shape(both(half), fill, more);
export const line = (outline: Outline, colour: Hex, width = 3, more = 'stroke-linecap="round"') =>
  path(curve(outline, false), 'none', `stroke="${colour}" stroke-width="${width}" ${more}`);
export const oval = (x: number, y: number, rx: number, ry: number, fill: Hex, more = ''): Svg =>
  `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(rx)}" ry="${round(ry)}" fill="${fill}" ${more}/>`;
export const dot = (x: number, y: number, r: number, fill: Hex, more?: string) => oval(x, y, r, r, fill, more);
export const rect = (x: number, y: number, w: number, h: number, fill: Hex, rx = 0, more = ''): Svg =>
  `<rect x="${round(x)}" y="${round(y)}" width="${round(w)}" height="${round(h)}" rx="${rx}" fill="${fill}" ${more}/>`;
export const group = (transform: string, ...content: Svg[]): Svg =>
  `<g transform="${transform}">${content.join('')}</g>`;
/** Names for masks and filters, so that two pictures in one file never share one by mistake. */
export function idOf(text: string): string {
  let hash = 7;
  for (let i = 0; i < text.length; i++) hash = (hash * 31 + text.charCodeAt(i)) | 0;
  return `p${(hash >>> 0).toString(36)}`;
}

const filtered = (change: string, content: readonly Svg[]): Svg => {
  const id = idOf(change);
  return `<filter id="${id}">${change}</filter><g filter="url(#${id})">${content.join('')}</g>`;
};
/** In other colours: how much of red, green, blue and opacity makes the new red, and what is added, then the same for the others. */
export const recoloured = (matrix: string, ...content: Svg[]): Svg =>
  filtered(`<feColorMatrix values="${matrix}"/>`, content);
/** In few tones: the red, green and blue of what was dark, then lighter, and at last white. */
export const toned = (tones: readonly [red: string, green: string, blue: string], ...content: Svg[]): Svg => {
  const colours = ['R', 'G', 'B'].map((one, i) => `<feFunc${one} type="table" tableValues="${tones[i]}"/>`).join('');
  return filtered(
    `<feColorMatrix type="saturate" values="0"/><feComponentTransfer>${colours}</feComponentTransfer>`,
    content,
  );
};
/** Part of a filter that multiplies colours, as the game does with a node's own. */
export const tint = (colour: Hex): string => {
  const [r, g, b] = [1, 3, 5].map(at => Number.parseInt(colour.slice(at, at + 2), 16) / 255);
  return `<feColorMatrix values="${r} 0 0 0 0 0 ${g} 0 0 0 0 0 ${b} 0 0 0 0 0 1 0"/>`;
};

/** `draw` gets the number of the copy, and how far along the row it is (0..1). */
export const repeat = (n: number, draw: (i: number, share: number) => Svg): Svg =>
  Array.from({ length: n }, (_, i) => draw(i, n > 1 ? i / (n - 1) : 0)).join('');
/** The same drawing at many places, each [x, y] or [x, y, size]. */
export const scatter = (places: Outline, draw: (place: Spot) => Svg): Svg => points(places).map(draw).join('');
/** The same drawing left (-1) and right (1). */
export const pair = (draw: (side: -1 | 1) => Svg): Svg => draw(-1) + draw(1);

const HEART = points('0,-0.45,0 0.5,-0.85 1,-0.3 0,0.95,0 -1,-0.3 -0.5,-0.85');
const DROP = points('0,-1.7,0 1,0.2 0,1 -1,0.2');
/** An outline drawn in units, set down at x, y with size r. */
const stamp = (outline: Points, x: number, y: number, r: number, fill: Hex) =>
  shape(
    points(outline).map(([px, py, ...soft]) => [x + px * r, y + py * r, ...soft]),
    fill,
  );
export const heart = (x: number, y: number, r: number, fill: Hex) => stamp(HEART, x, y, r, fill);
export const drop = (x: number, y: number, r: number, fill: Hex) => stamp(DROP, x, y, r, fill);
export const star = (x: number, y: number, r: number, fill: Hex, points = 5, inner = 0.5) =>
  shape(
    Array.from({ length: points * 2 }, (_, i) => {
      const a = (i / points) * Math.PI - Math.PI / 2;
      const k = i % 2 ? r * inner : r;
      return [x + Math.cos(a) * k, y + Math.sin(a) * k, 0.25];
    }),
    fill,
  );
