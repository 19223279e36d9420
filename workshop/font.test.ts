import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { plainFont } from './font.ts';

/** The letters of a TrueType font, from the table of its segments. */
function lettersOf(font: Uint8Array): (letter: number) => boolean {
  const at = new DataView(font.buffer, font.byteOffset, font.byteLength);
  const tables = Array.from({ length: at.getUint16(4) }, (_, i) => 12 + i * 16);
  const cmap = at.getUint32(tables.find(table => at.getUint32(table) === 0x636d6170)! + 8);
  const maps = Array.from({ length: at.getUint16(cmap + 2) }, (_, i) => cmap + at.getUint32(cmap + 8 + i * 8));
  const map = maps.find(one => at.getUint16(one) === 4)!;
  const count = at.getUint16(map + 6) / 2;
  const [ends, starts] = [map + 14, map + 16 + count * 2];
  const segments = Array.from(
    { length: count },
    (_, i) => [at.getUint16(starts + i * 2), at.getUint16(ends + i * 2)] as const,
  );
  return letter => segments.some(([from, to]) => letter >= from && letter <= to);
}

test('the font has every Chinese letter that the game says', async () => {
  const root = join(import.meta.dirname, '../game');
  const files = readdirSync(root, { recursive: true, encoding: 'utf8' }).filter(file => file.endsWith('.ts'));
  const has = lettersOf(await plainFont());
  const missing = files.flatMap(file => {
    const letters = new Set(readFileSync(join(root, file), 'utf8').match(/[\u4e00-\u9fff]/g));
    const unknown = [...letters].filter(letter => !has(letter.codePointAt(0)!));
    return unknown.length > 0 ? [`${file}: ${unknown.join(' ')}`] : [];
  });
  expect(missing).toEqual([]);
});
