import type { Play } from '../../../player/player.ts';
import type scene from './Level-31917.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('bodyBox', 'up');
  for (const thing of ['charmBox', 'quiltBox', 'axeBox', 'cloudBox', 'birdBox', 'lighterBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.swipe('bodyBox', 'up');
  await player.drag('suitStockingBox', 'mainNode');
  await player.swipe('grassBox', 'right');
  await player.drag('bugBox', 'mainNode');
  await player.drag('fanBox', 'treeNode');
  await player.drag('leftBox', 'mainNode');
};

export const lose: Level = async player => {
  await player.drag('fanBox', 'mainNode');
  await player.revive();
  await win(player);
};
