/*
 * Drives the level to its win and to its loss: win offers the teeth to the wrong person once and
 * still finishes, while lose hands the bottle to three wrong ones, as many as there are hearts.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29572.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.doubleTap('zuoGui');
  await player.doubleTap('youGui');
  await player.drag('jiaya', 'baSk'); // one heart
  await player.drag('jiaya', 'yeSk');
  await player.drag('yanjing', 'yeSk');
  await player.swipe('old_4', 'up');
  await player.drag('naiping', 'baoSk');
  await player.drag('chongdian', 'baSk');
  await player.drag('yugan', 'maoSk');
};

export const lose: Level = async player => {
  await player.doubleTap('youGui');
  for (const who of ['baSk', 'yeSk', 'maoSk'] as const) await player.drag('naiping', who);
};
