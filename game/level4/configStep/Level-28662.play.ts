import type { Play } from '../../../player/player.ts';
import type scene from './Level-28662.scene.ts';

type Level = Play<typeof scene>;

const haunted: Level = async player => {
  for (const area of [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const) await player.drag(`gold${area}`, `area_${area}`);
  await player.swipe('old_11', 'up');
  await player.drag('shoupa', 'mainSk');
};

export const win: Level = async player => {
  await haunted(player);
  await player.swipe('chouti', 'down');
  await player.drag('kouhong', 'mainSk');
  await player.drag('gold11', 'area_14');
};

/** One look at her face is missing, and the rival runs away. */
export const lose: Level = async player => {
  await haunted(player);
  await player.drag('gold11', 'area_14');
  await player.revive();
  await player.swipe('chouti', 'down');
  await player.drag('kouhong', 'mainSk');
  await player.drag('gold11', 'area_14');
};
