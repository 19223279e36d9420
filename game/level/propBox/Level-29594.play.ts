import type { Play } from '../../../player/player.ts';
import type scene from './Level-29594.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('menpai', 'area_1');
  await player.drag('mi', 'area_2');
  await player.drag('jingzi', 'area_3');
  await player.doubleTap('chouti');
  await player.drag('zhiqian', 'grannySk');
  await player.drag('dahuo', 'huopen');
  await player.drag('ranpen', 'area_5');
  await player.swipe('old_6', 'down');
  await player.swipe('bao', 'up');
  await player.drag('zhaopian', 'grannySk');
  await player.drag('xiang', 'mainRole');
  await player.hold('old_9');
  await player.hold('old_10');
};

export const loseByCharm: Level = async player => {
  await player.drag('mi', 'area_2');
  await player.drag('fu', 'area_11'); // the rice doesn't keep it off
};
export const loseByColdBasin: Level = player => player.drag('huopen', 'area_5');
