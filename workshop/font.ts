// The one font of the game, whose licence allows it to be cut to size.

import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import subset from 'subset-font';

const FOLDER = dirname(createRequire(import.meta.url).resolve('@fontsource/noto-sans-sc/package.json'));
/** Nearly 8000 letters: simplified Chinese, Latin and the signs between them. */
const EXTRA_BOLD = join(FOLDER, 'files/noto-sans-sc-chinese-simplified-800-normal.woff2');
/** Left out are tables for spaces between letters and for writing downwards: the game gives each letter its own width. */
const LEAN = { dropTables: ['GPOS', 'GSUB', 'GDEF', 'BASE', 'vhea', 'vmtx', 'STAT'] };

const range = (from: number, to: number) => Array.from({ length: to - from }, (_, i) => from + i);
const everyLetter = () =>
  [...range(0x20, 0xd800), ...range(0xf900, 0x10000)].map(code => String.fromCodePoint(code)).join('');

/** The game's font as a file for programs other than browsers. */
export const plainFont = async (letters = everyLetter()): Promise<Uint8Array> =>
  subset(await readFile(EXTRA_BOLD), letters, { ...LEAN, targetFormat: 'truetype' });

/** Its files on a page, and the sheet that tells the browser which of them has a letter. */
export const FONT = {
  first: 'font/GameFont.woff2',
  next: 'font/GameFont-next.woff2',
  rest: 'font/GameFont-rest.woff2',
  faces: 'font/GameFont.css',
} as const;

const face = (file: string, more = '') =>
  `@font-face{font-family:GameFont;src:url(${file.slice('font/'.length)}) format('woff2');${more}}`;
const codesOf = (letters: string) => [...letters].map(letter => `U+${letter.codePointAt(0)!.toString(16)}`).join();

/** Where a player needs only some letters at first, the others come with his first touch. The last fitting face counts. */
export const fontFaces = (first?: string, next = ''): string =>
  first === undefined
    ? face(FONT.first)
    : face(FONT.rest) +
      face(FONT.next, `unicode-range:${codesOf(next)}`) +
      face(FONT.first, `unicode-range:${codesOf(first)}`);

/** The game's font, with all its letters or only with those of a text. */
export async function gameFont(letters?: string): Promise<Uint8Array> {
  const font = await readFile(EXTRA_BOLD);
  return letters === undefined ? font : subset(font, letters, { ...LEAN, targetFormat: 'woff2' });
}

/** Goes wherever the font goes. */
export const fontLicence = (): Promise<string> => readFile(join(FOLDER, 'LICENSE'), 'utf8');
