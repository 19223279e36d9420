// Forms that many props share. A prop stands on 0,0: x = 0 is its middle, the ground is y = 0, up is negative.
import {
  curve,
  dark,
  dot,
  flip,
  group,
  type Hex,
  light,
  line,
  type Outline,
  pair,
  path,
  points,
  rect,
  repeat,
  type Svg,
  scatter,
  shape,
} from '../draw.ts';

export const WOOD = '#c9824c';
export const STEEL = '#b4acbc';
export const PALE = '#ece8f4';
export const NIGHT = '#433b6b';
export const SKY = '#8fdcff';
export const GOLD = '#fcb62e';
export const PAPER = '#fff6e3';
export const RED = '#f2455f';
export const GREEN = '#3fbf7f';

/** Draws another picture by any word, fitted into a square whose top left corner is x, y. */
export type Put = (word: string, x: number, y: number, size: number) => Svg;

const sharp = (outline: Outline) => points(outline).map(([x, y]) => [x, y, 0]);

/** A box standing on x, y. */
export const block = (w: number, h: number, c: Hex, x = 0, y = 0, r = 8) => rect(x - w / 2, y - h, w, h, c, r);
export const poly = (outline: Outline, c: Hex, more?: string) => shape(sharp(outline), c, more);
export const ring = (x: number, y: number, r: number, c: Hex, width = 8) => hoop(x, y, r, r, c, width);
export const hoop = (x: number, y: number, rx: number, ry: number, c: Hex, width: number, more = ''): Svg =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="none" stroke="${c}" stroke-width="${width}" ${more}/>`;
export const turned = (degrees: number, svg: Svg, x = 0, y = 0) =>
  group(`translate(${x} ${y}) rotate(${degrees})`, svg);
export const moved = (x: number, y: number, svg: Svg, scale = 1) => group(`translate(${x} ${y}) scale(${scale})`, svg);
/** Polyline with round joints: handles, wires, strokes of writing. */
export const stroke = (outline: Outline, c: Hex, width = 8) =>
  line(outline, c, width, 'stroke-linecap="round" stroke-linejoin="round"');
export const straight = (outline: Outline, c: Hex, width = 8) => stroke(sharp(outline), c, width);
export const shine = (x: number, y: number, h: number, w = 8) => rect(x, y, w, h, '#ffffff', w / 2, 'opacity=".5"');
/** Round blobs, each [x, y, radius]: clouds, leaves, foam. */
export const puffs = (places: Outline, c: Hex) => scatter(places, ([x, y, r]) => dot(x, y, r, c));
export const knob = (x: number, y: number, c: Hex = GOLD, r = 7) => dot(x, y + 2, r, dark(c, 0.35)) + dot(x, y, r, c);
/** Short feet below something w wide. */
export const legs = (w: number, c: Hex, h = 16) => pair(s => block(18, h, dark(c, 0.45), s * (w / 2 - 22), 0, 3));

/** A door hinged at x, swung towards the viewer: side -1 to the left, 1 to the right. */
export const swung = (x: number, y: number, w: number, h: number, c: Hex, side: number) => {
  const out = x + side * w * 0.46;
  const edge = out + side * 9;
  const [top, bottom] = [y - h - w * 0.1, y + w * 0.1];
  const leaf = [
    [x, y - h],
    [out, top],
    [out, bottom],
    [x, y],
  ];
  return poly(leaf, light(c, 0.12)) + rect(Math.min(out, edge), top, 9, bottom - top, dark(c, 0.3));
};

/** Things on shelves. Fills a w × h space standing on x, y. */
export function shelved(
  x: number,
  y: number,
  w: number,
  h: number,
  rows: number,
  things: readonly string[],
  put: Put,
  c: Hex,
) {
  const high = h / rows;
  const perRow = Math.max(1, Math.ceil(things.length / rows));
  const wide = w / perRow;
  const size = Math.min(high * 0.84, wide * 0.94);
  const placed = things.map((thing, i) => {
    const row = Math.floor(i / perRow);
    const inRow = Math.min(perRow, things.length - row * perRow);
    const left = x + ((i % perRow) + 0.5 - inRow / 2) * wide - size / 2;
    return put(thing, left, y - h + (row + 1) * high - size - (row < rows - 1 ? 5 : 2), size);
  });
  return placed.join('') + repeat(rows - 1, i => rect(x - w / 2, y - h + (i + 1) * high - 5, w, 9, c));
}

/** Things side by side around x, standing on y. */
export const lineUp = (put: Put, things: readonly string[] = [], x: number, y: number, size: number, step = size) =>
  things.map((thing, i) => put(thing, x + (i - (things.length - 1) / 2) * step - size / 2, y - size, size)).join('');

/** Straight tool, drawn upright from its grip at 0,0 and shown slanting like the icons. */
export const slanting = (svg: Svg, degrees = 38) => turned(degrees, svg, -50, -8);
export const handle = (length: number, c: Hex = WOOD, w = 11) =>
  rect(-w / 2, -length, w, length, c, w / 2) + rect(-w / 2, -length, w * 0.4, length, dark(c, 0.2), w / 4);
/** Long tool: a handle and a head. */
export const tool = (head: Svg, length = 130, grip?: Hex) => slanting(handle(length, grip) + moved(0, -length, head));

/** The measures of a bottle, jar or flask. */
export interface Measures {
  readonly w?: number;
  readonly h?: number;
  readonly neck?: number;
  /** How far the shoulder reaches down, as a share of the height. */
  readonly shoulder?: number;
  /** Its colour, or '' for an open neck. */
  readonly cap?: Hex;
  readonly capHeight?: number;
  readonly label?: Hex;
  /** The contents show through. */
  readonly glass?: boolean;
  readonly full?: boolean | number;
}
export function bottle(c: Hex, measures: Measures) {
  const { w = 46, h = 100, neck = 18, shoulder = 0.3, cap = NIGHT, capHeight = 14, label, glass, full = 1 } = measures;
  const top = capHeight - h;
  const bend = top + h * shoulder;
  const half = [
    [neck / 2, top, 0],
    [neck / 2, top + (bend - top) * 0.35, 0.4],
    [w / 2, bend + 6, 0.6],
    [w / 2, -8, 0.2],
    [w / 2 - 6, 0, 0.4],
  ];
  const outline = [...half, ...flip(half).reverse()];
  return (
    shape(outline, glass ? light(c, 0.62) : c) +
    (glass && full ? rect(5 - w / 2, bend + 10, w - 10, -bend - 15, c, 6) : '') +
    (label ? rect(-w / 2, bend + 16, w, -bend * 0.5, label) : '') +
    shine(7 - w / 2, bend + 10, -bend * 0.5, 5) +
    (cap ? rect(-neck / 2 - 4, -h, neck + 8, capHeight + 2, cap, 4) : '')
  );
}

/** One 喜 as strokes: the build needs no fonts. */
const JOY = [
  '4,16 46,16',
  '25,8 25,28',
  '10,28 40,28',
  '12,37 38,37 38,49 12,49 12,37',
  '16,56 20,63',
  '34,56 30,63',
  '2,66 48,66',
  '11,75 39,75 39,92 11,92 11,75',
];
/** 囍, the double happiness of weddings, with its middle at x, y. */
export const happiness = (x: number, y: number, size: number, c: Hex) => {
  const joy = JOY.map(strokes => straight(strokes, c, 6.5)).join('');
  return moved(x - size / 2, y - size / 2, joy + moved(50, 0, joy), size / 100);
};

/** A shape with real holes, so that people behind it show: windows, cage doors, arches. */
export const holed = (outer: Outline, holes: readonly Outline[], c: Hex) =>
  path([outer, ...holes].map(outline => curve(outline)).join(''), c, 'fill-rule="evenodd"');
/** A wheel with spokes, standing on the ground. */
export const spoked = (x: number, r: number, c: Hex) =>
  ring(x, -r, r - 6, c, 12) +
  repeat(6, i => turned(i * 30, rect(-3, 8 - r, 6, r * 2 - 16, c), x, -r)) +
  dot(x, -r, 13, GOLD);
