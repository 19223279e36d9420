// Measures how a level opens and runs.

import { stage } from '../../engine/stage.ts';
import { type Play, Player } from '../../player/player.ts';
import { openLevel } from '../../player/room.ts';
import { filesArrive, handsWith, newWorld, view } from './theatre.ts';

/** The code's time counts. Where a processor draws in place of a graphics card, pixels would take far longer. */
const PIXELS = 0.1;

/** Milliseconds from the tap on a level until its first picture can be drawn. */
export async function timeToOpen(level: number): Promise<number> {
  newWorld(PIXELS);
  const tapped = performance.now();
  const room = await openLevel(level);
  stage.step(0);
  await filesArrive();
  stage.step(0);
  const taken = performance.now() - tapped;
  view.draw();
  room.leave();
  return taken;
}

/** Milliseconds that the code of each frame takes during a walkthrough. */
export async function timeOfFrames(level: number, play: Play): Promise<number[]> {
  newWorld(PIXELS);
  const times: number[] = [];
  const room = await openLevel(level);
  const hands = handsWith(seconds => {
    const begun = performance.now();
    stage.step(seconds);
    view.draw();
    times.push(performance.now() - begun);
  });
  const player = new Player(room, hands);
  await play(player);
  await player.outcome();
  room.leave();
  return times;
}
