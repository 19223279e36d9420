import type { Play } from '../../../player/player.ts';
import type scene from './Level-30171.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const thing of ['charmBox', 'axeBox', 'cloudBox', 'birdBox', 'suitStockingBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.swipe('bagBox', 'up');
  await player.drag('lighterBox', 'mainNode');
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
