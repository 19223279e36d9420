// Sheets of everything that has a name in a level, with that name: whoever reads them sees what isn't what it is called.

import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { everyLevel, levelsNamed } from '../player/levels.ts';
import type { Named } from '../player/named.ts';
import { png } from '../player/painter.ts';
import { onAllCores } from './cores.ts';
import { progress } from './progress.ts';

const ROOT = join(import.meta.dirname, '..');
const PHOTOS = join(ROOT, 'photos');
const [COLUMNS, ROWS] = [10, 10];
const [CELL, PICTURE, LABEL] = [100, 84, 18];

/** A thing with so many names is a plate on which they are written. */
const PLATE = 6;
/** So little tells two pictures of the same thing apart, on the average of their dots. */
const HAIR = 7;

const areAlike = (one: Named, other: Named) =>
  one.looks.reduce((sum, dot, i) => sum + Math.abs(dot - other.looks[i]!), 0) < HAIR * one.looks.length;

/** The same picture with the same name is shown once; what has the same name stands together. */
async function findNamed(levels: readonly number[]): Promise<Named[]> {
  const found = new Map<string, Named[]>();
  const goOn = progress(`Looking at ${levels.length} levels`, levels.length);
  await onAllCores<number, Named[]>({
    file: join(ROOT, 'player/named.ts'),
    does: 'namedIn',
    jobs: levels,
    tell(done) {
      goOn();
      if (done.problem !== undefined) console.error(`✗ ${done.job} ${done.problem}`);
      for (const one of done.problem === undefined ? done.result : []) {
        const known = found.get(one.name) ?? [];
        if (!known.some(other => areAlike(one, other))) found.set(one.name, [...known, one]);
      }
    },
  });
  const things = [...found.values()].flat();
  const names = new Map<string, number>();
  for (const { looks } of things) names.set(`${looks}`, (names.get(`${looks}`) ?? 0) + 1);
  return things
    .filter(({ looks }) => names.get(`${looks}`)! < PLATE)
    .sort((a, b) => a.name.localeCompare(b.name, 'zh') || a.level - b.level);
}

function sheetOf(named: readonly Named[]): Promise<Uint8Array> {
  const cells = named.map(({ name, level, picture }, i) => {
    const [x, y] = [(i % COLUMNS) * CELL, Math.floor(i / COLUMNS) * (CELL + LABEL)];
    return `<image x="${x + (CELL - PICTURE) / 2}" y="${y + 12}" width="${PICTURE}" height="${PICTURE}" href="data:image/png;base64,${picture}"/>
<text x="${x + CELL - 4}" y="${y + 10}" text-anchor="end" font-size="9" fill="#678">${level}</text>
<text x="${x + CELL / 2}" y="${y + CELL + 11}" text-anchor="middle" font-size="${Math.min(13, CELL / name.length)}" fill="#222">${name.replaceAll('&', '&amp;').replaceAll('<', '&lt;')}</text>`;
  });
  const [width, height] = [COLUMNS * CELL, Math.ceil(named.length / COLUMNS) * (CELL + LABEL)];
  return png(`<rect width="100%" height="100%" fill="#dfe6ee"/>${cells.join('')}`, width, height);
}

/** Of these levels or families, or of all. */
export async function showWords(wishes: readonly string[]): Promise<void> {
  const named = await findNamed(wishes.length > 0 ? wishes.flatMap(levelsNamed) : everyLevel());
  mkdirSync(PHOTOS, { recursive: true });
  for (const old of readdirSync(PHOTOS)) if (/^words-\d+\.png$/.test(old)) rmSync(join(PHOTOS, old));
  for (let at = 0, page = 1; at < named.length; at += COLUMNS * ROWS, page++) {
    const file = join(PHOTOS, `words-${page}.png`);
    writeFileSync(file, await sheetOf(named.slice(at, at + COLUMNS * ROWS)));
    console.log(relative(process.cwd(), file));
  }
}
