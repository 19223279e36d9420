import type { Play } from '../../../player/player.ts';
import { dawdling } from './guests.play.ts';
import type scene from './Level-28063.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_1', 'area_man');
  for (const id of [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const) await player.drag(`propBox_${id}`, 'area_role');
};

export const lose: Level = async player => {
  await player.drag('propBox_11', 'area_role');
  await player.revive();
  await win(player);
};

export const loseTime = dawdling(win as Play) as Level;
