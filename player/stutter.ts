// The player whose phone stutters: now and then a frame takes long, while his fingers keep their own pace. The level must be won as
// on any other phone.

import { clock } from '../engine/clock.ts';
import { chances } from '../engine/random.ts';
import { frame, newWorld, pass, promisesKept, quickHands, type Report } from './play.ts';
import { type Hands, type Play, Player } from './player.ts';
import { openLevel } from './room.ts';

/** Most frames take so long. */
const FRAME_SECONDS = 1 / 60;
/** One in so many frames takes long: between these times. */
const [RARE, LONG_SECONDS, LONGEST_SECONDS] = [80, 0.1, 0.25];

/** Hands whose touches come at their own time, however many fall into that of one frame. */
function stutteringHands(chance: number): Required<Hands> {
  const next = chances(chance);
  const length = () => (next() < 1 / RARE ? LONG_SECONDS + next() * (LONGEST_SECONDS - LONG_SECONDS) : FRAME_SECONDS);
  let date = clock.now();
  let seconds = length();
  let end = date + seconds * 1000;
  clock.device = () => date;
  const wait = async (time: number) => {
    const until = date + time * 1000;
    while (end <= until) {
      date = end;
      await frame(seconds);
      seconds = length();
      end += seconds * 1000;
    }
    date = until;
    await promisesKept(); // also where no frame has passed
  };
  return { ...quickHands, wait };
}

/** Plays a walkthrough that wins. The same `chance` gives the same frames. */
export async function playInStutter(level: number, win: Play, chance = level): Promise<Report> {
  const problems = newWorld();
  const room = await openLevel(level);
  const player = new Player(room, stutteringHands(chance));
  try {
    await win(player as never);
    const outcome = await player.outcome();
    if (outcome !== 'won') problems.push(`the level is ${outcome}`);
  } catch (error) {
    problems.push((error as Error).message);
  }
  room.leave();
  clock.device = undefined;
  await pass(0.1);
  return { name: 'in frames that stutter', problem: problems.join('\n') || undefined, steps: player.steps };
}
