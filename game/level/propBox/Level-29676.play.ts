import type { Play } from '../../../player/player.ts';
import type scene from './Level-29676.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('lajiao', 'clownSk');
  for (const bag of ['shubao', 'baobao', 'guizi'] as const) await player.doubleTap(bag);
  await player.drag('huabi', 'mianfei');
  const things = ['shoufei', 'she', 'lajiao', 'zuoye', 'naozhong', 'shouji', 'chuandan', 'yun'] as const;
  for (const thing of things) await player.drag(thing, 'area_role');
  await player.tap('old_8');
  await player.swipe('old_10', 'up');
};

export const loseByStool: Level = player => player.drag('dengzi', 'area_role');
export const loseByFreeSign: Level = player => player.drag('mianfei', 'area_role');
