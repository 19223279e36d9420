/*
 * Plays the level to its win, opening things before it drags what they uncover. The hammer goes to
 * the fish tank twice, because step 13 comes after steps 1 to 12.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30283.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('chuizi', 'yugang'); // too early
  await player.swipe('men', 'right');
  await player.swipe('shu', 'up');
  // This drawer holds juzi, and the next one jiandao.
  await player.tap('chouti1');
  await player.tap('chouti2');
  await player.drag('juzi', 'shuzhi');
  await player.drag('jiandao', 'gouSk');
  for (const thing of ['tuoba', 'weidou', 'chuanglian', 'zhuobu', 'maojin', 'lajidai'] as const)
    await player.drag(thing, 'mainRole');
  // By now goumao and jiao have been cut loose.
  for (const thing of ['beizi', 'baozhi', 'goumao', 'jiao', 'baoxianmo', 'weiqun'] as const)
    await player.drag(thing, 'mainRole');
  await player.drag('chuizi', 'yugang');
};
