import type { Play } from '../../../player/player.ts';
import type scene from './Level-30447.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const thing of ['quiltBox', 'pillowBox', 'pasticBagBox', 'tieBox', 'plungerBox', 'grassBox', 'hairBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.swipe('trashbinBox', 'left');
  await player.drag('mouseBox', 'mainNode');
  await player.doubleTap('toiletBox');
  await player.drag('bagBox', 'mainNode');
  await player.doubleTap('posterBox');
  await player.drag('rope1Box', 'mainNode');
};

/** The bell brings her father. */
export const lose: Level = async player => {
  await player.drag('rope2Box', 'mainNode');
  await player.revive();
  await win(player);
};
