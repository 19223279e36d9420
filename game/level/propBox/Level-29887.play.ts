import type { Play } from '../../../player/player.ts';
import type scene from './Level-29887.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_1', 'area_lf');
  for (const id of [1, 2, 5, 7, 9] as const) await player.drag(`propBox_${id}`, 'area_role');
  await player.drag('propBox_4', 'area_4');
  await player.tap('clickBox_3');
  await player.doubleTap('doubleBox_6');
  await player.hold('longBox_8');
};

export const lose: Level = player => player.drag('propBox_10', 'area_role');
