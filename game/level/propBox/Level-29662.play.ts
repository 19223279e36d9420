import type { Play } from '../../../player/player.ts';
import type scene from './Level-29662.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('pocket', 'up');
  await player.swipe('bush', 'left');
  await player.tap('bin');
  await player.swipe('slideBox_7', 'down');
  for (const id of [1, 2, 3, 4, 5, 6, 8] as const) await player.drag(`propBox_${id}`, 'area_role');
  await player.drag('propBox_9', 'area_9');
};

/** The cloud comes too early, and then the microphone has a battery. */
export const lose: Level = async player => {
  await player.drag('propBox_9', 'area_9');
  await player.drag('propBox_10', 'area_role');
  await player.revive();
  await win(player);
};
