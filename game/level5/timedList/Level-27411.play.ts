/*
 * Wins by uncovering the three hidden signs and dragging the twelve numbers home, after one try
 * with the twelfth while it is still covered.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27411.scene.ts';

type Level = Play<typeof scene>;

const ALL = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12] as const;

export const win: Level = async player => {
  await player.tap('box');
  await player.swipe('parasol', 'up');
  await player.drag('item12', 'place12'); // she doesn't show it yet
  await player.hold('cloth', 0.9);
  for (const id of ALL) await player.drag(`item${id}`, `place${id}`);
};
