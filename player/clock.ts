// A clock is no trap: whoever wins, reads every line and takes his time needs no more than half of it.

import { sceneOf } from '../workshop/levels.ts';
import type { Report } from './play.ts';

/** From one deed to the next: to look, to think, to do it. */
const DEED_SECONDS = 2.5;

/** New levels have larger numbers. Of the others, those that are not listed were designed with their time, and may be a race. */
const FIRST_NEW = 32000;
const UNHURRIED = new Set([
  ...[23060, 24833, 25573, 25574, 25824, 26049, 27028, 27029, 27494, 27524, 27566, 27579, 27620, 27643, 27678, 27682],
  ...[27748, 27818, 27944, 28045, 28064, 28383, 28385, 29041, 29241, 29527, 30118, 30214, 30282, 30395, 31194],
]);

/** Holds the time for it all against the walkthrough that wins, with all that was said on its way. */
export async function checkClock(
  level: number,
  ownSeconds: number | undefined,
  won: Report,
): Promise<Report | undefined> {
  if (level < FIRST_NEW && !UNHURRIED.has(level)) return undefined;
  const { TimerNum, lines = {} } = (await sceneOf(level)) ?? {};
  const seconds = TimerNum || ownSeconds;
  if (!seconds) return undefined;
  const heard = Object.entries(lines).filter(([name]) => won.heard?.has(name));
  const talk = heard.reduce((sum, [, line]) => sum + line.seconds, 0);
  const needed = Math.round(talk + DEED_SECONDS * won.steps!.length);
  const isShort = seconds < 2 * needed;
  const problem = `the clock leaves ${seconds} s, but an unhurried player takes ${needed} s: double that`;
  return { name: 'clock', seconds, ...(isShort && { problem }) };
}
