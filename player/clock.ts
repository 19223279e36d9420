// A clock is no trap: whoever wins, reads every line and takes his time needs no more than half of it.

import { sceneOf } from '../workshop/levels.ts';
import { judged } from './loss.ts';
import { newWorld, type Report } from './play.ts';
import { openLevel } from './room.ts';

/** From one deed to the next: to look, to think, to do it. */
const DEED_SECONDS = 2.5;

/** New levels have larger numbers. Of the others, those that are not listed were designed with their time, and may be a race. */
const FIRST_NEW = 32000;
const UNHURRIED = new Set([
  ...[23060, 24833, 25573, 25574, 25824, 26049, 27028, 27029, 27494, 27524, 27566, 27579, 27620, 27643, 27678, 27682],
  ...[27748, 27818, 27944, 28045, 28064, 28383, 28385, 29041, 29241, 29527, 30118, 30214, 30282, 30395, 31194],
]);

/** The time for it all, by the level's own clock or by the game's. */
async function timeFor(level: number): Promise<number | undefined> {
  const room = await openLevel(level);
  const { seconds } = judged(room).mistakes.rule;
  room.leave();
  return (await sceneOf(level))?.TimerNum || seconds;
}

/** Holds the clock against the walkthrough that wins, with all that was said on its way. */
export async function checkClock({ level, steps, heard }: Report): Promise<Report | undefined> {
  if (level < FIRST_NEW && !UNHURRIED.has(level)) return undefined;
  const problems = newWorld();
  const time = await timeFor(level);
  if (!time) return undefined;
  const lines = Object.entries((await sceneOf(level))?.lines ?? {});
  const talk = lines.reduce((sum, [name, { seconds }]) => sum + (heard?.has(name) ? seconds : 0), 0);
  const needed = Math.round(talk + DEED_SECONDS * steps.length);
  if (time < 2 * needed)
    problems.push(`the clock leaves ${time} s, but an unhurried player takes ${needed} s: double that`);
  const problem = problems.length > 0 ? { problem: problems.join('\n') } : {};
  return { level, name: 'clock', passed: problems.length === 0, steps: [], notes: [], seconds: time, ...problem };
}
