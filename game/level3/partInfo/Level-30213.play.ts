/*
 * Plays one full win, and one loss that is revived and then won.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30213.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('chilliBox', 'mainNode');
  await player.drag('chickenWingBox', 'mainNode');
  await player.doubleTap('phoneBox');
  await player.doubleTap('airBox');
  await player.hold('coverBox');
  await player.doubleTap('doorBox');
  // A detour: the girl has only a reply for the towel, which belongs on the stained photo.
  await player.drag('towelBox', 'mainNode');
  await player.drag('towelBox', 'picture1');
  await player.swipe('drawerBox', 'down');
  await player.drag('sauceBox', 'mainNode');
  // One double tap brings out both fruits, so the fridge is left alone if the cherries are already
  // in sight.
  if (!player.sees('plumBox')) await player.doubleTap('refrigeratorBox');
  await player.drag('plumBox', 'mainNode');
  await player.drag('bananaBox', 'mainNode');
};

export const lose: Level = async player => {
  await player.drag('colaBox', 'mainNode');
  await player.revive();
  // The whole win must still be possible after a revival.
  await win(player);
};
