// Puts many small pictures on one sheet.

import type { Art } from './kit/art.ts';

export interface Size {
  readonly width: number;
  readonly height: number;
}
export interface Placed {
  readonly x: number;
  readonly y: number;
}

/** Room between pictures, so that none bleeds into its neighbour. */
const GAP = 3;

/** Rows of like heights, on a sheet about as wide as it is high. Places are in the order of the sizes. */
export function pack(sizes: readonly Size[]): { places: Placed[]; sheet: Size } {
  const surface = sizes.reduce((sum, { width, height }) => sum + (width + GAP) * (height + GAP), 0);
  const widest = Math.max(1, ...sizes.map(size => size.width + GAP * 2));
  const width = Math.ceil(Math.max(widest, Math.sqrt(surface) * 1.08));
  const places: Placed[] = new Array(sizes.length);
  let [x, y, row] = [GAP, GAP, 0];
  const order = sizes.map((_, i) => i).sort((a, b) => sizes[b]!.height - sizes[a]!.height);
  for (const i of order) {
    const size = sizes[i]!;
    if (x + size.width + GAP > width) [x, y, row] = [GAP, y + row + GAP, 0];
    places[i] = { x, y };
    x += Math.ceil(size.width) + GAP;
    row = Math.max(row, Math.ceil(size.height));
  }
  return { places, sheet: { width, height: Math.ceil(y + row + GAP) } };
}

/** The sheet of some pictures, and where on it each one lies. */
export function sheetOf(frames: Readonly<Record<string, Art>>) {
  const names = Object.keys(frames);
  const sizes = names.map(name => frames[name]!.box());
  const { places, sheet } = pack(sizes);
  const areas = names.map((name, i) => {
    const { width, height } = sizes[i]!;
    return [name, { ...places[i]!, width, height }] as const;
  });
  return { sheet, areas: Object.fromEntries(areas) };
}
