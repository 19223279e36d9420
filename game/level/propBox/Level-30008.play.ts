import type { Play } from '../../../player/player.ts';
import type scene from './Level-30008.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('zangyi', 'mainRole'); // it is dirty
  await player.drag('saoba', 'maojin');
  await player.drag('changmao', 'mainRole');
  await player.drag('maojin', 'mainRole');
  await player.swipe('chouti', 'down');
  for (const thing of ['tuoxie', 'mianshuang'] as const) await player.drag(thing, 'mainRole');
  await player.drag('qunzi', 'mainRole'); // in any order
  await player.drag('shiku', 'area_7');
  await player.drag('zangyi', 'area_3');
  await player.drag('chuifeng', 'gouSk');
  await player.tap('old_9');
};

export const loseByDryer: Level = player => player.drag('gouSk', 'area_7');
export const loseByHairDryer: Level = player => player.drag('chuifeng', 'mainRole');
export const loseByBroom: Level = player => player.drag('saoba', 'mainRole');
