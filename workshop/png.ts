// Draws sheets: several pictures, each at its place.

import { Resvg } from '@resvg/resvg-js';
import type { Box } from '../art/render.ts';
import { PICTURE_SCALE } from '../engine/picture.ts';
import { kept } from './cache.ts';
import type { Placed, Size } from './pack.ts';

export interface Piece extends Placed {
  readonly svg: string;
  /** What of the drawing is shown, in its own coordinates. */
  readonly box: Box;
}

export function png({ width, height }: Size, pieces: readonly Piece[]): Promise<Uint8Array> {
  const drawn = pieces.map(
    ({ svg, box, x, y }) =>
      `<svg x="${x}" y="${y}" width="${box.width}" height="${box.height}" viewBox="${box.x} ${box.y} ${box.width} ${box.height}">${svg}</svg>`,
  );
  const size = `width="${Math.ceil(width * PICTURE_SCALE)}" height="${Math.ceil(height * PICTURE_SCALE)}"`;
  const sheet = `<svg xmlns="http://www.w3.org/2000/svg" ${size} viewBox="0 0 ${width} ${height}">${drawn.join('')}</svg>`;
  return kept(sheet, () => new Resvg(sheet, { font: { loadSystemFonts: false } }).render().asPng());
}
