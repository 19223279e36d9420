// Draws pictures and sheets, in as few colours as look the same.

import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import type { Drawing } from '../art/index.ts';
import { PICTURE_SCALE } from '../engine/picture.ts';
import { kept } from './cache.ts';
import { type Placed, type Size, sheetOf } from './pack.ts';

/** A table of at most 256 colours: a third of the bytes. */
const COLOURS = { palette: true, quality: 100, dither: 0, compressionLevel: 9 } as const;
sharp.concurrency(1); // the build has a process for each core

/** Everything in an SVG. */
export const render = (svg: string): Uint8Array =>
  new Resvg(svg, { font: { loadSystemFonts: false } }).render().asPng();

/** Makes the PNG that `source` stands for, unless it lies on the disk already. */
export const coloured = (source: string, draw: () => Uint8Array): Promise<Uint8Array> =>
  kept(JSON.stringify(COLOURS) + source, () => sharp(draw()).png(COLOURS).toBuffer());

/** The same picture in fewer bytes. Photographs of levels, which lists show in small, lose what nobody sees there. */
export const webp = (picture: Uint8Array, isPhotograph: boolean): Promise<Uint8Array> => {
  const options = isPhotograph ? { quality: 58, smartSubsample: true } : { lossless: true };
  return kept(JSON.stringify(options) + Buffer.from(picture).toString('latin1'), () =>
    sharp(picture).webp(options).toBuffer(),
  );
};

function png({ width, height }: Size, pieces: readonly (readonly [Drawing, Placed])[]): Promise<Uint8Array> {
  const drawn = pieces.map(([art, { x, y }]) => {
    const box = art.box();
    return `<svg x="${x}" y="${y}" width="${box.width}" height="${box.height}" viewBox="${box.x} ${box.y} ${box.width} ${box.height}">${art.svg()}</svg>`;
  });
  const size = `width="${Math.ceil(width * PICTURE_SCALE)}" height="${Math.ceil(height * PICTURE_SCALE)}"`;
  const whole = `<svg xmlns="http://www.w3.org/2000/svg" ${size} viewBox="0 0 ${width} ${height}">${drawn.join('')}</svg>`;
  return coloured(whole, () => render(whole));
}

export const picturePng = (art: Drawing): Promise<Uint8Array> => png(art.box(), [[art, { x: 0, y: 0 }]]);

export function sheetPng(frames: Readonly<Record<string, Drawing>>): Promise<Uint8Array> {
  const { sheet, areas } = sheetOf(frames);
  return png(
    sheet,
    Object.entries(frames).map(([name, art]) => [art, areas[name]!]),
  );
}
