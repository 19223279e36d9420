import type { Play } from '../../../player/player.ts';
import type scene from './Level-27375.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('xn_move', 'xl'); // his hand isn't free
  await player.tap('list');
  await player.drag('xn_move', 'xl');
  await player.wait(0.5);
  await player.swipe('hat', 'up');
  await player.tap('xl_face');
  await player.drag('veil', 'xn');
  await player.drag('flowers', 'xn');
  await player.swipe('bn_face', 'right');
  await player.swipe('mop', 'left');
  await player.hold('xn_face');
  await player.swipe('plate', 'down');
  await player.tap('trainers');
  await player.tap('bl_face');
};
