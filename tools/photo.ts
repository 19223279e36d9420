// npm run photo -- 29908: how a level is won, line by line and touch by touch, and how it is lost and revived, on pages in photos/.
// "… girl" above a photo: it was taken between two others, for the girl who came, went or turned there, or was at work.
// npm run photo -- 29908 lose 5: the whole of one walkthrough, from its fifth step on.
// npm run photo -- 29908 other: won in another order, and each wrong choice that loses nothing.
// npm run photo -- propBox: all levels of a family.
// npm run photo -- popup_gameWinView: a screen or popup, as the game shows it. A part of its name will do.

import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { film, filmLoss, listPicture, type Photo, pagesOf } from '../player/camera.ts';
import { findPlays, levelsNamed } from '../player/levels.ts';
import { photographScreen, SCREEN_SCALE } from '../player/shell.ts';
import { filmChoices, filmLastFirst } from '../player/wrongOrder.ts';
import { screenNames } from '../workshop/screens.ts';

const PHOTOS = join(import.meta.dirname, '../photos');
const SMALLEST_LEVEL = 10_000;

const words = process.argv.slice(2);
const from = Number(words.find(word => Number(word) < SMALLEST_LEVEL) ?? 0);
const levels = words.flatMap(levelsNamed).filter(level => level >= SMALLEST_LEVEL);
const named = words.filter(word => levelsNamed(word).length === 0);

function fail(problem: string): void {
  console.error(`✗ ${problem}`);
  process.exitCode = 1;
}

async function save(title: string, pages: readonly Promise<Uint8Array>[]): Promise<void> {
  for (const old of readdirSync(PHOTOS))
    if (old.startsWith(`${title}-`) && /^\d+\.png$/.test(old.slice(title.length + 1))) rmSync(join(PHOTOS, old));
  for (const [i, page] of pages.entries()) {
    const file = join(PHOTOS, `${title}-${i + 1}.png`);
    writeFileSync(file, await page);
    console.log(relative(process.cwd(), file));
  }
}

async function photographOther(level: number): Promise<void> {
  const { photos, told } = await filmChoices(level);
  await save(`${level}-wrong`, pagesOf(photos));
  for (const [words, deeds] of told) console.log(`“${words}” ${deeds.join(', ')}`);
  const order = await filmLastFirst(level);
  await save(`${level}-order`, pagesOf(order.photos));
  if (order.problem) fail(order.problem);
}

async function photographLevel(level: number): Promise<void> {
  if (named.includes('other')) return photographOther(level);
  const plays = (await findPlays(level)) ?? {};
  const usual = ['win', ...Object.keys(plays).filter(name => name.startsWith('lose'))];
  for (const name of named.length > 0 ? named : usual) {
    const play = plays[name];
    if (!play) {
      fail(`${level} has no walkthrough "${name}", only ${Object.keys(plays).join(', ') || 'none'}`);
      continue;
    }
    const isWhole = named.length > 0 || name === 'win';
    const { photos, problem } = await (isWhole ? film(level, play, from) : filmLoss(level, play));
    const first: readonly Photo[] = from === 0 && name === 'win' ? [await listPicture(level)] : [];
    await save(`${level}-${name}`, pagesOf([...first, ...photos]));
    if (problem) fail(problem);
  }
}

/** The game runs once in each process: one screen at a time. */
async function showScreen(word: string): Promise<void> {
  const names = await screenNames();
  const fitting = names.includes(word) ? [word] : names.filter(name => name.toLowerCase().includes(word.toLowerCase()));
  if (fitting.length !== 1) return fail(`which screen? ${(fitting.length > 0 ? fitting : names).join(' ')}`);
  await save(fitting[0]!, pagesOf(await photographScreen(fitting[0]!), 2, 1, SCREEN_SCALE));
}

mkdirSync(PHOTOS, { recursive: true });
try {
  for (const level of levels) await photographLevel(level);
  if (levels.length === 0 && named.length === 1) await showScreen(named[0]!);
  else if (levels.length === 0)
    fail('Which level or screen? npm run photo -- 29908, and if you like: lose, 5 (from that step on)');
} catch (error) {
  fail((error as Error).message);
}
process.exit();
