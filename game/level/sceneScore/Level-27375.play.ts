/*
 * Plays the photo level through to its win, with one swipe that comes too early and people taken
 * hold of by something they wear.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27375.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('xn_wei', 'xl');
  await player.drag('duzi', 'xn'); // taken hold of at her belly
  await player.drag('bl_wei', 'xn');
  await player.swipe('xl_shou', 'up'); // too early
  await player.swipe('bn_shou', 'down');
  await player.swipe('xl_shou', 'up');
  await player.drag('touguan', 'xn');
  await player.doubleTap('duzi');
  await player.hold('kaixian');
  await player.tap('xl_lian');
  await player.tap('xn_lian');
  await player.drag('xionghua', 'bl');
  // Both names mean the same spot, so the direction decides: down settles bl_shou, left settles
  // bl_tou.
  await player.swipe('bl_tou', 'down'); // the same hand, twice
  await player.swipe('bl_shou', 'left');
  await player.swipe('ji', 'right');
};
