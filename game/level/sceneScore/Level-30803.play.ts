/*
 * Plays the level to its win in fifteen moves, using for a fault the gesture that its entry in the
 * scene asks for.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30803.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('tassel1', 'nv6');
  await player.drag('tassel2', 'nv1');
  // One drag settles both hats: `nv3` is left in straw and `nv5` gets the crown.
  await player.drag('crown', 'nv5');
  await player.swipe('nan2_tou', 'left');
  await player.tap('nan2_shou');
  await player.swipe('nv4_maozi', 'up');
  await player.hold('nv4_weijin');
  await player.swipe('nv2_qitou', 'up');
  await player.swipe('nv2_qiaojiao', 'down');
  await player.tap('nan1_shou');
  await player.tap('nan1_biaoqing');
  await player.tap('nan1_mao');
  await player.tap('nv3_lian');
  await player.swipe('nv6_huatong', 'down');
  await player.swipe('nv5_tou', 'right');
};
