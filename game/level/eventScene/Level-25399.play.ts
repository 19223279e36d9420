import type { Play } from '../../../player/player.ts';
import type scene from './Level-25399.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.swipe('caocong', 'left');
  for (const id of [28, 27, 30, 31, 24, 26, 25, 29, 32, 33] as const) await player.tap(`before_${id}`);
};
