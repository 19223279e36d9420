// Answers to the commands that ask the page.

import type { Play } from '../../player/player.ts';
import { rest, timeOfCrowd, timeOfFrames, timeToOpen } from './stopwatch.ts';
import { openTheatre } from './theatre.ts';

const files = import.meta.glob<Readonly<Record<string, Play>>>('../../game/**/Level-*.play.ts');
const playsOf = async (level: number) =>
  (await Object.entries(files).find(([path]) => path.endsWith(`/Level-${level}.play.ts`))?.[1]()) ?? {};

const theatre = {
  /** The names of a level's walkthroughs. */
  plays: async (level: number) => Object.keys(await playsOf(level)),
  timeOfFrames: async (level: number, play: string) => timeOfFrames(level, (await playsOf(level))[play]!),
  timeToOpen,
  timeOfCrowd,
  rest,
};
export type Theatre = typeof theatre;

await openTheatre();
Object.assign(window, { theatre });
