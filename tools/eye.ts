// npm run eye -- 29908: plays a level by hand, in pictures. What follows the number is done on top of what was done
// before: npm run eye -- 29908 tap 180 400. The number alone begins anew, "back" takes back the last deed. Without a number
// it says what can be done.

import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { DEEDS, deedsIn, Eye } from '../player/eye.ts';

const PHOTOS = join(import.meta.dirname, '../photos');

const [first, ...words] = process.argv.slice(2);
const level = Number(first);
if (!level) {
  console.error(`Which level? npm run eye -- 29908, and then what you do, one thing or several:
  ${[...Object.values(DEEDS), 'back (takes back the last deed)'].join('\n  ')}
Places are read off the last picture, whichever of its photos. Where something has words on it, these will do: tap 下一个`);
  process.exit(1);
}
const diary = join(PHOTOS, `${level}-eye.json`);
const done: string[] = words.length > 0 && existsSync(diary) ? JSON.parse(readFileSync(diary, 'utf8')) : [];
while (words[0] === 'back') {
  words.shift();
  done.pop();
}
try {
  const deeds = deedsIn(words);
  const eye = await Eye.open(level);
  if (done.length + deeds.length > 0) await eye.repeat(done);
  const isBack = done.length > 0 && deeds.length === 0;
  for (const deed of isBack ? ['wait 0.1'] : deeds) await eye.does(deed);
  mkdirSync(PHOTOS, { recursive: true });
  writeFileSync(diary, JSON.stringify([...done, ...deeds]));
  const file = join(PHOTOS, `${level}-eye.png`);
  writeFileSync(file, await eye.page());
  console.log([...eye.news(), relative(process.cwd(), file)].join('\n'));
  if (words.length === 0) console.log('What now? tap, double, hold, swipe, drag … "npm run eye" tells how.');
  process.exit();
} catch (error) {
  console.error(`✗ ${(error as Error).message}`);
  process.exit(1);
}
