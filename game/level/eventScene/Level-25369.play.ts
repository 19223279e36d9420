import type { Play } from '../../../player/player.ts';
import type scene from './Level-25369.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('jiandao', 'dabo');
  await player.drag('pen', 'hai');
  await player.swipe('hai', 'down');
  await player.doubleTap('chuang');
  await player.doubleTap('men');
  for (const thing of ['zidian', 'jiandao', 'shouji', 'maobi', 'weijin', 'huatong', 'saoba', 'bianpao'] as const)
    await player.drag(thing, 'hai');
};
