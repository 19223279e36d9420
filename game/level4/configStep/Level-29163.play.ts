import type { Play } from '../../../player/player.ts';
import type scene from './Level-29163.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const area of [1, 2, 3, 4, 5, 6, 7] as const) await player.drag(`gold${area}`, `area_${area}`);
  await player.swipe('old_8', 'up');
  await player.drag('gold8', 'area_10'); // her eyes are still red
  await player.doubleTap('chouti');
  await player.drag('yanyao', 'mainSk');
  await player.drag('gold8', 'area_10');
  await player.drag('gold9', 'area_11');
  await player.drag('gold10', 'area_12');
  await player.drag('gold11', 'area_13');
  await player.drag('gold12', 'area_14');
};

/** The emperor remembers her, and his other duties. */
export const lose: Level = async player => {
  await player.drag('gold12', 'area_14');
  await player.revive();
  await win(player);
};
