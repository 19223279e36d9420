/*
 * Plays a win that includes one chop made too early, and a run through both losses.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30216.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  // The snake still lies by the tree, the case the `snake` line is for; the second chop comes once
  // it is on the bridge.
  await player.drag('axeBox', 'treeNode');
  for (const thing of ['snakeBox', 'chocolateBox', 'flowerBox', 'tieBox', 'ropeBox', 'wineBottleBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.drag('lifeBuoyBox', 'mainNode');
  await player.drag('breadBox', 'water');
  await player.drag('fishBox', 'mainNode');
  await player.drag('axeBox', 'treeNode');
  await player.drag('treePlankBox', 'mainNode');
  await player.drag('bookBox', 'mainNode');
};

/** One fells the bridge, the other goes soft under him. */
export const lose: Level = async player => {
  for (const thing of ['axeBox', 'breadBox'] as const) {
    await player.drag(thing, 'mainNode');
    await player.revive();
  }
  // The axe and the bread are needed again here, so a revival must give them back.
  await win(player);
};
