import type { Play } from '../../../player/player.ts';
import type scene from './Level-29768.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_4', 'area_dad');
  await player.tap('clickBox_1');
  await player.hold('longBox_2');
  await player.doubleTap('doubleBox_3');
  for (const id of [4, 5, 6, 7, 11, 13] as const) await player.drag(`propBox_${id}`, 'area_role');
  await player.swipe('slideBox_8', 'left');
  await player.tap('clickBox_9');
};

export const lose: Level = player => player.tap('clickBox_12');
