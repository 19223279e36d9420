import type { Play } from '../../../player/player.ts';
import type scene from './Level-31859.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('dianzuan', 'nongfu');
  await player.swipe('old_6', 'left');
  await player.drag('dao', 'mainRole'); // there is nothing to cut yet
  for (const thing of ['kele', 'dianzuan', 'lajiao', 'chuizi', 'mianqian'] as const)
    await player.drag(thing, 'mainRole');
  await player.hold('old_4');
  await player.swipe('dianzi', 'up');
  await player.drag('yaoshi', 'mainRole');
  await player.drag('dao', 'guanzi');
  await player.drag('shaozi', 'mainRole');
};
