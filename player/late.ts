// Every level that has a time for it all is lost when that is over: once, and whoever is revived can go on.

import { isLate } from './loss.ts';
import { newWorld, quickHands, type Report } from './play.ts';
import { type Play, Player } from './player.ts';
import { openLevel } from './room.ts';

/** The clock of some levels starts with the first deed: whoever wins begins, and does nothing more as soon as it runs. */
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

/** The time runs out while somebody still talks about this step of the walkthrough: one end follows, and a revive works. */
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
      await player.until(() => room.component.takesTouches, 'nothing can be done after the revive');
    }
  } catch (error) {
    problems.push((error as Error).message);
  }
  room.leave();
  return { name: `late in step ${step}`, problem: problems.join('\n') || undefined, steps: player.steps };
}
