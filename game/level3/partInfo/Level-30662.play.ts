import type { Play } from '../../../player/player.ts';
import type scene from './Level-30662.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('nestBox', 'mainNode');
  for (const thing of ['tieBox', 'stoneBox', 'stickBox', 'spiderWebBox', 'vineBox', 'branchBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.doubleTap('cloudBox');
  await player.drag('sunBox', 'nanNode');
  await player.drag('clothBox', 'mainNode');
  await player.drag('snake1Box', 'nestNode');
  await player.drag('snake2Box', 'mainNode');
  await player.drag('featherBox', 'mainNode');
  await player.drag('nestBox', 'mainNode');
};

/** The snake bites through the rope. */
export const lose: Level = async player => {
  await player.drag('snake1Box', 'mainNode');
  await player.revive();
  await win(player);
};
