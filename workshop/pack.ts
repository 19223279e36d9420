// Puts many small pictures on one sheet.

import type { Drawing } from '../art/index.ts';

/** In square units: a larger picture would take a cheap phone several frames to bring to its card, and is drawn less sharp. */
export const LARGEST = 880_000;

export interface Size {
  readonly width: number;
  readonly height: number;
}
export interface Placed {
  readonly x: number;
  readonly y: number;
}

/** Room between pictures, so that none bleeds into its neighbour, even where a small screen shows it at a quarter of its size. */
const GAP = 6;

/** A sheet's width, by that of a square which its pictures would fill: whichever leaves the least empty. */
const SHAPES = [1, 1.05, 1.1, 1.16, 1.23, 1.3];

/** The highest ones first, each as far up as it goes. Places are in the order of the sizes. */
function packInto(width: number, sizes: readonly Size[], order: readonly number[]): { places: Placed[]; sheet: Size } {
  /** How far down each column is taken. */
  const taken = new Uint16Array(width).fill(GAP);
  const places: Placed[] = new Array(sizes.length);
  for (const i of order) {
    const [across, down] = [Math.ceil(sizes[i]!.width) + GAP, Math.ceil(sizes[i]!.height) + GAP];
    let best = { x: GAP, y: Number.POSITIVE_INFINITY };
    for (let x = GAP; x + across <= width; x++) {
      if (x > GAP && taken[x] === taken[x - 1]) continue;
      const y = taken.subarray(x, x + across).reduce((low, y) => Math.max(low, y));
      if (y < best.y) best = { x, y };
    }
    places[i] = best;
    taken.fill(best.y + down, best.x, best.x + across);
  }
  return { places, sheet: { width, height: Math.max(...taken) } };
}

/** Finds places for pictures on a sheet that is about as wide as it is high. */
export function pack(sizes: readonly Size[]): { places: Placed[]; sheet: Size } {
  const surface = sizes.reduce((sum, { width, height }) => sum + (width + GAP) * (height + GAP), 0);
  const widest = Math.max(1, ...sizes.map(size => Math.ceil(size.width) + GAP * 2));
  const order = sizes.map((_, i) => i).sort((a, b) => sizes[b]!.height - sizes[a]!.height);
  const widths = new Set(SHAPES.map(shape => Math.max(widest, Math.ceil(Math.sqrt(surface) * shape))));
  return [...widths]
    .map(width => packInto(width, sizes, order))
    .reduce((one, other) =>
      other.sheet.width * other.sheet.height < one.sheet.width * one.sheet.height ? other : one,
    );
}

interface Sheet {
  readonly sheet: Size;
  /** By the pictures' names. */
  readonly areas: Readonly<Record<string, Size & Placed>>;
}
const sheets = new WeakMap<object, Sheet>();

/** The sheet of some pictures, and where on it each one lies. Its picture, its list and every play ask for it. */
export function sheetOf(frames: Readonly<Record<string, Drawing>>): Sheet {
  const known = sheets.get(frames);
  if (known) return known;
  const names = Object.keys(frames);
  const sizes = names.map(name => frames[name]!.box());
  const { places, sheet } = pack(sizes);
  const areas = names.map((name, i) => {
    const { width, height } = sizes[i]!;
    return [name, { ...places[i]!, width, height }] as const;
  });
  const made = { sheet, areas: Object.fromEntries(areas) };
  sheets.set(frames, made);
  return made;
}
