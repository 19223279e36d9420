// Everything that is asked of a level: its walkthroughs, and that no fumbling breaks it.

import { levelFiles } from '../workshop/index.ts';
import { picturesOf } from '../workshop/kit/figure.ts';
import { fumble } from './fumble.ts';
import { findPlays } from './levels.ts';
import { playThrough, type Report } from './play.ts';

/** Each fumbler touches other things. */
const FUMBLERS = [1, 2];

/** What people hold and wear is drawn late: a word that the art kit does not know would first show in the game. */
async function drawingFaults(level: number): Promise<string | undefined> {
  try {
    for (const recipe of (await levelFiles(level))!.files.values()) {
      if (recipe.kind === 'figure') for (const { svg } of picturesOf(recipe.recipe).values()) svg.length;
    }
  } catch (error) {
    return (error as Error).message;
  }
}

/** One that does not exist fails. */
export async function playLevel(level: number): Promise<Report[]> {
  const plays = await findPlays(level);
  const failed = (problem: string): Report[] => [
    { level, name: 'open', passed: false, steps: [], notes: [], problem, seconds: 0 },
  ];
  if (!plays) return failed(`there is no level ${level}`);
  if (!plays.win) return failed('its .play.ts has no walkthrough "win"');
  const misdrawn = await drawingFaults(level);
  if (misdrawn) return failed(misdrawn);
  const reports: Report[] = [];
  for (const [name, play] of Object.entries(plays)) reports.push(await playThrough(level, name, play));
  const counts = reports.flatMap(({ mistakes }) => (mistakes ? [mistakes] : []));
  if (counts.length > 0 && counts.every(([made, at]) => at > 1 && made !== at))
    reports.push(...failed(`the mistake number ${counts[0]![1]} loses it, but no walkthrough "lose" makes so many`));
  for (const chance of FUMBLERS) reports.push(await fumble(level, chance));
  return reports;
}
