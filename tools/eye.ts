// npm run eye -- 29908: plays a level by hand, in pictures. What follows the number is done on top of what was done
// before: tap 180 400, double 180 400, hold 180 400 2, drag 60 580 200 300, swipe 60 580 60 300, wait 3, tip, revive.
// Places are read off the last picture. The number alone begins anew, "back" takes back the last deed. After "quick" the
// next deed is not watched until all is quiet: quick tap 90 300 wait 1. A fifth number keeps the finger down at the end
// of a drag for so many seconds: drag 180 540 90 540 3.

import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { Eye } from '../player/eye.ts';

const PHOTOS = join(import.meta.dirname, '../photos');

const [first, ...words] = process.argv.slice(2);
const level = Number(first);
if (!level) {
  console.error('Which level? npm run eye -- 29908, and then what you do: tap 180 400');
  process.exit(1);
}
const diary = join(PHOTOS, `${level}-eye.json`);
const done: string[] = words.length > 0 && existsSync(diary) ? JSON.parse(readFileSync(diary, 'utf8')) : [];
const deeds =
  words
    .join(' ')
    .match(/[a-z]+[^a-z]*/g)
    ?.map(deed => deed.trim()) ?? [];
if (deeds[0] === 'back') {
  deeds.shift();
  done.pop();
}
try {
  const eye = await Eye.open(level);
  if (words.length > 0) await eye.repeat(done);
  for (const deed of deeds) await eye.does(deed);
  mkdirSync(PHOTOS, { recursive: true });
  writeFileSync(diary, JSON.stringify([...done, ...deeds]));
  const file = join(PHOTOS, `${level}-eye.png`);
  writeFileSync(file, await eye.page());
  console.log([...eye.news(), relative(process.cwd(), file)].join('\n'));
  process.exit();
} catch (error) {
  console.error(`✗ ${(error as Error).message}`);
  process.exit(1);
}
