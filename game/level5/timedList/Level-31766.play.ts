/*
 * Scripted playthroughs for this level, one to win and one to lose, revive and finish after all.
 * Both open the doors first, because a card let go on a closed door is only turned away.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-31766.scene.ts';

type Level = Play<typeof scene>;

const give: Level = async player => {
  for (let id = 1; id <= 13; id++) {
    await player.drag(`item${id}` as 'item1', `slot${id}` as 'slot1');
    await player.wait(0.5);
  }
};
const open: Level = async player => {
  for (const door of ['door1', 'door2', 'door3'] as const) await player.tap(door);
};

export const win: Level = async player => {
  await open(player);
  await give(player);
};

/** The princess gets whatever the tiger would like. */
export const lose: Level = async player => {
  await open(player);
  // Five wrong drops are what the scene's `loses.at` allows.
  for (let i = 0; i < 5; i++) {
    await player.drag('item5', 'room1');
    await player.wait(1);
  }
  await player.revive();
  await give(player);
};
