// Tries everything in a level that `npm run play` demands: its walkthroughs, also in frames that stutter, wrong
// gestures, revives in a row, tips, its time, and wild touches.

import { levelFiles } from '../workshop/index.ts';
import { picturesOf } from '../workshop/kit/figure.ts';
import { cuesIn } from '../workshop/kit/names.ts';
import { sceneOf } from '../workshop/levels.ts';
import { mixUp } from './clumsy.ts';
import { fumble } from './fumble.ts';
import { findPlays } from './levels.ts';
import { touchAnywhere } from './otherPlaces.ts';
import { reviveOften } from './pace.ts';
import { playThrough, type Report } from './play.ts';
import type { Play } from './player.ts';
import { askForTips } from './stuck.ts';
import { playInStutter } from './stutter.ts';
import { checkClock, runLate, wasteTime } from './timeLimit.ts';

/** The chance of each player who touches anything. */
const FUMBLERS = [1, 2];
/** A stuck player asks for tips at once, or after so many deeds of his own. */
const OWN_DEEDS = [0, 3];

/** Draws all that people may hold and wear in the level: a word that the art kit does not know would first show in the game. */
async function drawingFaults(level: number): Promise<string | undefined> {
  try {
    for (const recipe of (await levelFiles(level))!.files.values()) {
      if (recipe.kind === 'figure') for (const { svg } of picturesOf(recipe.recipe).values()) svg.length;
    }
  } catch (error) {
    return (error as Error).message;
  }
}

/** Last lines ("win", "lose2") that no walkthrough hears: the level has forgotten them, or its walkthroughs have. */
async function endingsUnheard(level: number, reports: readonly Report[]): Promise<string[]> {
  const lines = Object.entries((await sceneOf(level))?.lines ?? {});
  return lines.flatMap(([name, { text }]) =>
    /^(win|lose)\d*$/.test(name) && !reports.some(({ heard }) => heard?.has(name))
      ? [`nobody says the line "${name}": ${text}`]
      : [],
  );
}

/**
 * Cues for which things or animations wait, such as "after_3", and to which no walkthrough comes. Those that go with a line are left
 * out: many belong to mistakes that no walkthrough makes.
 */
async function cuesMissed(level: number, reports: readonly Report[]): Promise<string[]> {
  const { game = {}, lines = {}, data } = (await sceneOf(level)) ?? {};
  const waiting = cuesIn(game, data?.rows?.map(({ id }) => `${id}`) ?? []);
  const told = new Set(reports.flatMap(({ heard = [] }) => [...heard]));
  return [...waiting].flatMap(([name, cue]) =>
    told.has(cue) || told.has(name) || cue in lines
      ? []
      : [`no walkthrough comes to "${cue}", for which "${name}" waits`],
  );
}

/** Lets the time be over in the middle of a play, and at its last deeds. */
async function runOutInTheMiddle(level: number, win: Play, steps: number): Promise<Report[]> {
  const reports: Report[] = [];
  for (const step of new Set([Math.ceil(steps / 2), Math.max(1, steps - 1), steps]))
    reports.push(await runLate(level, win, step));
  return reports;
}

/** Plays a level in all these ways. A level that does not exist fails. */
export async function playLevel(level: number): Promise<Report[]> {
  const plays = await findPlays(level);
  const failed = (problem: string): Report => ({ name: 'open', problem });
  if (!plays) return [failed(`there is no level ${level}`)];
  if (!plays.win) return [failed('its .play.ts has no walkthrough "win"')];
  const misdrawn = await drawingFaults(level);
  if (misdrawn) return [failed(misdrawn)];
  const reports: Report[] = [];
  for (const [name, play] of Object.entries(plays)) reports.push(await playThrough(level, name, play));
  const losses = reports.filter(({ name }) => name.startsWith('lose'));
  if (losses.length > 0 && !losses.some(({ losesByRule }) => losesByRule))
    reports.push(failed('its row says at which mistake it is lost, but no walkthrough "lose…" shows that'));
  const unheard = [...(await endingsUnheard(level, reports)), ...(await cuesMissed(level, reports))];
  if (unheard.length > 0) reports.push({ name: 'endings', notes: unheard });
  reports.push(await playInStutter(level, plays.win));
  const mixedUp = await mixUp(level, plays.win);
  if (mixedUp.problem) reports.push(mixedUp);
  const elsewhere = await touchAnywhere(level, plays.win);
  if (elsewhere.problem) reports.push(elsewhere);
  const lose = Object.keys(plays).find(name => /^lose(?!ForGood)/.test(name));
  const revived = lose && (await reviveOften(level, plays[lose]!));
  if (revived) reports.push(revived);
  const late = await wasteTime(level, plays.win);
  const won = reports.find(({ name }) => name === 'win')!;
  if (late) reports.push(late, ...(await runOutInTheMiddle(level, plays.win, won.steps!.length)));
  const clock = await checkClock(level, late?.seconds, won);
  if (clock) reports.push(clock);
  for (const ownDeeds of OWN_DEEDS) reports.push(await askForTips(level, ownDeeds));
  for (const chance of FUMBLERS) reports.push(await fumble(level, chance));
  return reports;
}
