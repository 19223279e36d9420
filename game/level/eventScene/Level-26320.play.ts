import type { Play } from '../../../player/player.ts';
import type scene from './Level-26320.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('qian', 'nver');
  await player.drag('qian', 'lishu');
  await player.drag('after_1', 'mama');
  await player.drag('after_2', 'nainai');
  await player.drag('after_3', 'yeye');
  await player.drag('after_4', 'xiaopang');
  await player.drag('after_5', 'baba');
  await player.swipe('shou', 'right');
};
