import type { Play } from '../../../player/player.ts';
import type scene from './Level-29443.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.swipe('hand1', 'down');
  await player.drag('cloth', 'nan2');
  await player.drag('nvShoe', 'nan1');
  await player.swipe('hand2', 'down');
  await player.drag('book', 'nan2');
  await player.swipe('head', 'right');
  await player.drag('belt', 'nv1');
  await player.hold('fillLight');
  await player.doubleTap('camera');
};
