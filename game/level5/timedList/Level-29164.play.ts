/*
 * Two scripts for a player: one drags clothes to their places, the other lets the time run out.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29164.scene.ts';

type Level = Play<typeof scene>;

const ALL = [1, 2, 3, 4, 5, 6, 7, 8, 9] as const;

export const win: Level = async player => {
  for (const id of ALL) await player.drag(`item${id}`, `place${id}`);
};

/** The time runs from the first touch on. */
export const lose: Level = async player => {
  await player.wait(30);
  await player.drag('item1', 'place1');
  // Counted from the start, 30 + 55 = 85 would be past the 60 seconds; counted from the drag it is
  // 55, and the last wait makes it 65.
  await player.wait(55);
  if (player.isOver) throw new Error('the time ran before the first touch');
  await player.wait(10);
};
