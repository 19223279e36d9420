import type { Play } from '../../../player/player.ts';
import type scene from './Level-28653.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('lineBox', 'up');
  for (const thing of ['cupBox', 'clothBox', 'mp3Box', 'foodBox', 'pictureBox', 'ipadBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.swipe('bagBox', 'up');
  await player.drag('warmPasteBox', 'mainNode');
  await player.swipe('pocketBox', 'up');
  await player.drag('phoneBox', 'nanSk');
  await player.drag('phoneBox', 'mainNode');
  await player.swipe('bodyBox', 'up');
};

/** The quilt comes out of the washing machine. */
export const lose: Level = async player => {
  await player.drag('quiltBox', 'mainNode');
  await player.revive();
  await win(player);
};
