// Everything that is asked of a level: its walkthroughs, and that no fumbling breaks it.

import { fumble } from './fumble.ts';
import { findPlays } from './levels.ts';
import { playThrough, type Report } from './play.ts';

/** Each fumbler touches other things. */
const FUMBLERS = [1, 2];

/** One that does not exist fails. */
export async function playLevel(level: number): Promise<Report[]> {
  const plays = await findPlays(level);
  const failed = (problem: string): Report[] => [
    { level, name: 'open', passed: false, steps: [], notes: [], problem, seconds: 0 },
  ];
  if (!plays) return failed(`there is no level ${level}`);
  if (!plays.win) return failed('its .play.ts has no walkthrough "win"');
  const reports: Report[] = [];
  for (const [name, play] of Object.entries(plays)) reports.push(await playThrough(level, name, play));
  for (const chance of FUMBLERS) reports.push(await fumble(level, chance));
  return reports;
}
