/*
 * Scripts a win and two losses. Both long runs share the same ten errands, and the only difference
 * is whether the lamp goes out first.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29947.scene.ts';

type Level = Play<typeof scene>;

const tenTimes: Level = async player => {
  await player.drag('pingguo', 'robberSk');
  for (const thing of ['pingguo', 'yun', 'qianbao'] as const) await player.drag(thing, 'mainRole');
  await player.swipe('koudai', 'up');
  await player.tap('old_1');
  await player.drag('waimai', 'area_2');
  await player.drag('laoshu', 'area_3');
  await player.swipe('old_6', 'up');
  await player.drag('yanhua', 'lu');
  await player.hold('old_9');
  // The bin has to be open before it can be tipped over, so old_6 comes earlier.
  await player.swipe('old_11', 'left');
};
export const win: Level = async player => {
  await player.swipe('old_10', 'down');
  await tenTimes(player);
};

export const lose: Level = player => player.drag('laoshu', 'mainRole');
export const loseWithTheLampOn = tenTimes;
