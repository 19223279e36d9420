// The one font of the game, whose licence allows it to be cut to size.

import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import subset from 'subset-font';

const FOLDER = dirname(createRequire(import.meta.url).resolve('@fontsource/noto-sans-sc/package.json'));
/** Nearly 8000 letters: simplified Chinese, Latin and the signs between them. */
const BOLD = join(FOLDER, 'files/noto-sans-sc-chinese-simplified-700-normal.woff2');

const range = (from: number, to: number) => Array.from({ length: to - from }, (_, i) => from + i);

/** The game's font as a file for programs other than browsers. */
export async function plainFont(): Promise<Uint8Array> {
  const letters = [...range(0x20, 0xd800), ...range(0xf900, 0x10000)].map(code => String.fromCodePoint(code)).join('');
  return subset(await readFile(BOLD), letters, { targetFormat: 'truetype' });
}

/** The game's font, with all its letters or only with those of a text. */
export async function gameFont(letters?: string): Promise<Uint8Array> {
  const font = await readFile(BOLD);
  return letters === undefined ? font : subset(font, letters, { targetFormat: 'woff2' });
}

/** Goes wherever the font goes. */
export const fontLicence = (): Promise<string> => readFile(join(FOLDER, 'LICENSE'), 'utf8');
