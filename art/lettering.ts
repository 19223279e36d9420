// Words on things: signs, letters, notices. They are drawn as outlines of the game's own font, as pictures know no fonts.

import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { inflateSync } from 'node:zlib';
import { type Hex, path, type Svg } from './draw.ts';
import { lazy } from './things/drawing.ts';

const FONT = '@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-700-normal.woff';

interface Outlines {
  /** So many units are one letter high. */
  readonly unit: number;
  glyphOf(letter: string): number;
  widthOf(glyph: number): number;
  pathOf(glyph: number, x: number, y: number, scale: number): string;
}

/** Reads the tables of a WOFF file that tell letters, widths and outlines. */
function readFont(file: Buffer): Outlines {
  const tables = new Map<string, DataView>();
  for (let i = 0, at = 44; i < file.readUInt16BE(12); i++, at += 20) {
    const [start, packed, plain] = [4, 8, 12].map(next => file.readUInt32BE(at + next)) as [number, number, number];
    const name = file.toString('latin1', at, at + 4);
    if (!['head', 'hhea', 'hmtx', 'cmap', 'loca', 'glyf'].includes(name)) continue;
    const raw = file.subarray(start, start + packed);
    const bytes = packed < plain ? inflateSync(raw) : raw;
    tables.set(name, new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength));
  }
  const [head, hhea, hmtx, cmap, loca, glyf] = ['head', 'hhea', 'hmtx', 'cmap', 'loca', 'glyf'].map(
    name => tables.get(name)!,
  ) as [DataView, DataView, DataView, DataView, DataView, DataView];

  const glyphs = new Map<number, number>();
  for (let i = 0; i < cmap.getUint16(2); i++) {
    const at = cmap.getUint32(8 + i * 8);
    if (cmap.getUint16(at) !== 4) continue;
    const size = cmap.getUint16(at + 6);
    for (let part = 0; part < size; part += 2) {
      const [end, start, delta, offset] = [14, 16 + size, 16 + size * 2, 16 + size * 3].map(
        list => at + list + part,
      ) as [number, number, number, number];
      const shift = cmap.getUint16(offset);
      for (let code = cmap.getUint16(start); code <= cmap.getUint16(end) && code < 0xffff; code++) {
        const found = shift ? cmap.getUint16(offset + shift + (code - cmap.getUint16(start)) * 2) : code;
        if (found) glyphs.set(code, (found + cmap.getUint16(delta)) & 0xffff);
      }
    }
  }

  const startOf = (glyph: number) => (head.getInt16(50) ? loca.getUint32(glyph * 4) : loca.getUint16(glyph * 2) * 2);
  const widths = hhea.getUint16(34);

  function pathOf(glyph: number, x: number, y: number, scale: number): string {
    let at = startOf(glyph);
    if (at === startOf(glyph + 1)) return '';
    const contours = glyf.getInt16(at);
    at += 10;
    if (contours < 0) return ''; // made of other letters: accents, which no sign has
    const ends = Array.from({ length: contours }, (_, i) => glyf.getUint16(at + i * 2));
    at += contours * 2;
    at += 2 + glyf.getUint16(at);
    const count = ends.at(-1)! + 1;
    const flags: number[] = [];
    while (flags.length < count) {
      const flag = glyf.getUint8(at++);
      const times = flag & 8 ? glyf.getUint8(at++) : 0;
      for (let i = 0; i <= times; i++) flags.push(flag);
    }
    const read = (short: number, same: number) => {
      let value = 0;
      return flags.map(flag => {
        if (flag & short) value += flag & same ? glyf.getUint8(at++) : -glyf.getUint8(at++);
        else if (!(flag & same)) {
          value += glyf.getInt16(at);
          at += 2;
        }
        return value;
      });
    };
    const [xs, ys] = [read(2, 16), read(4, 32)];
    const points = flags.map((flag, i) => ({ on: (flag & 1) === 1, x: x + xs[i]! * scale, y: y - ys[i]! * scale }));
    type Point = (typeof points)[number];
    const middle = (a: Point, b: Point): Point => ({ on: true, x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });
    const say = (...all: Point[]) => all.map(point => `${point.x.toFixed(1)} ${point.y.toFixed(1)}`).join(' ');
    return ends
      .map((end, i) => {
        const ring = points.slice(i === 0 ? 0 : ends[i - 1]! + 1, end + 1);
        const first = ring.findIndex(({ on }) => on);
        const turned =
          first < 0 ? [middle(ring[0]!, ring.at(-1)!), ...ring] : [...ring.slice(first), ...ring.slice(0, first)];
        const begin = turned[0]!;
        let drawn = `M${say(begin)}`;
        for (let k = 1; k < turned.length; k++) {
          const point = turned[k]!;
          const next = turned[k + 1] ?? begin;
          if (point.on) drawn += `L${say(point)}`;
          else if (next.on) {
            drawn += `Q${say(point, next)}`;
            k++;
          } else drawn += `Q${say(point, middle(point, next))}`;
        }
        return `${drawn}Z`;
      })
      .join('');
  }
  return {
    unit: head.getUint16(18),
    glyphOf(letter) {
      const glyph = glyphs.get(letter.codePointAt(0)!);
      if (glyph === undefined) throw new Error(`the font has no "${letter}"`);
      return glyph;
    },
    widthOf: glyph => hmtx.getUint16(Math.min(glyph, widths - 1) * 4),
    pathOf,
  };
}
const font = lazy(() => readFont(readFileSync(createRequire(import.meta.url).resolve(FONT))));

/** How high a letter is above its line, and how far lines are apart, in letters. */
const [RISE, LINE] = [0.86, 1.16];

/** Words in the middle of a box, as large as it allows but never higher than `most`. "/" begins a new line. */
export function written(text: string, x: number, y: number, width: number, height: number, c: Hex, most = height): Svg {
  if (!text) return '';
  const { unit, glyphOf, widthOf, pathOf } = font();
  const lines = text.split('/').map(line => [...line].map(glyphOf));
  const long = (line: readonly number[]) => line.reduce((sum, glyph) => sum + widthOf(glyph), 0) / unit;
  const size = Math.min(most, height / (1 + (lines.length - 1) * LINE), width / Math.max(...lines.map(long)));
  const top = y + (height - size * (1 + (lines.length - 1) * LINE)) / 2;
  const drawn = lines.flatMap((line, i) => {
    let left = x + (width - long(line) * size) / 2;
    return line.map(glyph => {
      const at = left;
      left += (widthOf(glyph) / unit) * size;
      return pathOf(glyph, at, top + (i * LINE + RISE) * size, size / unit);
    });
  });
  return path(drawn.join(''), c);
}
