import type { Play } from '../../../player/player.ts';
import type scene from './Level-26239.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('xn_move', 'beside');
  await player.swipe('umbrella', 'up');
  await player.swipe('bn_face', 'left');
  await player.tap('xl_hand');
  await player.drag('xn_move', 'beside');
  await player.wait(0.5);
  await player.drag('bn_flower', 'xn');
  await player.swipe('bn_dress', 'up');
  await player.tap('xl_belly');
  await player.swipe('xl_face', 'right');
  await player.tap('xn_face');
  await player.drag('ap_gold', 'xn');
  await player.swipe('ap_water', 'down');
  await player.tap('xi_reverse');
  await player.swipe('bowl', 'left');
};
