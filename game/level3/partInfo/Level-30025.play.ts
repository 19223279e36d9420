import type { Play } from '../../../player/player.ts';
import type scene from './Level-30025.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('axeBox', 'treeNode');
  for (const thing of ['snakeBox', 'batBox', 'walkingStickBox', 'tieBox', 'ropeBox', 'wineBottleBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.drag('lifeBuoyBox', 'mainNode');
  await player.swipe('plantBox', 'up');
  await player.drag('ginsengBox', 'mainNode');
  await player.drag('breadBox', 'water');
  await player.drag('fishBox', 'mainNode');
  await player.drag('axeBox', 'treeNode');
  await player.drag('treePlankBox', 'mainNode');
  await player.drag('axeBox', 'shopSign');
  await player.drag('shopSignBox', 'mainNode');
};

/** One fells the bridge, the other goes soft under him. */
export const lose: Level = async player => {
  for (const thing of ['axeBox', 'breadBox'] as const) {
    await player.drag(thing, 'mainNode');
    await player.revive();
  }
  await win(player);
};
