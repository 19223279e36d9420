import type { Play } from '../../../player/player.ts';
import type scene from './Level-29218.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const area of [1, 2, 3] as const) await player.drag(`gold${area}`, `area_${area}`);
  await player.doubleTap('yushi');
  await player.drag('gold4', 'area_4');
  await player.drag('lingshi', 'area_5');
  for (const area of [6, 7, 8, 9, 10, 11, 12, 13] as const) await player.drag(`gold${(area - 1) as 5}`, `area_${area}`);
};

/** They find the same fairy as ever. */
export const lose: Level = async player => {
  await player.drag('gold12', 'area_13');
  await player.revive();
  await win(player);
};
