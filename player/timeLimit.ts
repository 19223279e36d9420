// Tries the clock of a level: it gives enough time, and loses the level once when that is over.

import { sceneOf } from '../workshop/levels.ts';
import { isLate } from './loss.ts';
import { newWorld, quickHands, type Report } from './play.ts';
import { type Play, Player } from './player.ts';
import { openLevel } from './room.ts';

/**
 * Does nothing until the time is over: that must lose. Plays until the clock runs, which some levels start with the first deed.
 */
export async function wasteTime(level: number, win: Play): Promise<Report | undefined> {
  const problems = newWorld();
  const room = await openLevel(level);
  const { component } = room;
  const { seconds, lateToo } = component.mistakes.rule;
  if (!seconds) {
    room.leave();
    return undefined;
  }
  const idle = new Error();
  const player = new Player(room, quickHands, () => {
    if ((component.clock?.seconds ?? seconds) < seconds) throw idle;
  });
  const meant = lateToo ? 'offered a revive' : 'lost';
  try {
    await win(player as never).catch(error => {
      if (error !== idle) throw error;
    });
    for (let left = seconds; left > 0 && !room.outcome(); left--) await quickHands.wait(1);
    const outcome = await player.outcome();
    if (outcome === 'won') problems.push(`the time should lose it, ${seconds} s, but it does not run`);
    else if (isLate(component) && outcome !== meant)
      problems.push(`who is late should be ${meant}, but was ${outcome}`); // otherwise something lost it before the time did
  } catch (error) {
    problems.push((error as Error).message);
  }
  room.leave();
  return { name: 'idle', problem: problems.join('\n') || undefined, steps: player.steps, seconds };
}

/** No closing scene takes longer. */
const ENDING_SECONDS = 20;

/**
 * Lets the time run out while somebody still talks about a step of the walkthrough. Only one end may follow, and a revive has to
 * work.
 */
export async function runLate(level: number, win: Play, step: number): Promise<Report> {
  const problems = newWorld();
  const room = await openLevel(level);
  const player = new Player(room, quickHands, () => {
    const { clock } = room.component;
    if (player.steps.length === step) clock?.change(2 - clock.seconds);
  });
  try {
    await win(player as never).catch(() => {}); // it can't go on after the end
    const outcome = await player.outcome();
    await quickHands.wait(ENDING_SECONDS);
    if (room.results() > 1) problems.push(`it has ended already (${outcome}), and ends again (${room.outcome()})`);
    else if (outcome === 'offered a revive') {
      await player.revive();
      // When no time is left, nothing that is touched hears of it.
      const goesOn = () => room.component.takesTouches && room.component.clock!.seconds > 0;
      await player.until(goesOn, 'nothing can be done after the revive');
    }
  } catch (error) {
    problems.push((error as Error).message);
  }
  room.leave();
  return { name: `late in step ${step}`, problem: problems.join('\n') || undefined, steps: player.steps };
}

/** An unhurried player needs so long for a deed: to look, to think, to do it. */
const DEED_SECONDS = 2.5;

/**
 * Levels whose clock is checked: new ones, which have larger numbers, and those that are listed. The others were designed with
 * their time, and may be a race.
 */
const FIRST_NEW = 32000;
const UNHURRIED = new Set([
  ...[23060, 24833, 25573, 25574, 25824, 26049, 27028, 27029, 27494, 27524, 27566, 27579, 27620, 27643, 27678, 27682],
  ...[27748, 27818, 27944, 28045, 28064, 28383, 28385, 29041, 29241, 29527, 30118, 30214, 30282, 30395, 31194],
]);

/** Complains when a player who reads every line and takes his time would need more than half of what the clock gives. */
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
