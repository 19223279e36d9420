import type { Play } from '../../../player/player.ts';
import type scene from './Level-28659.scene.ts';
import { deal } from './tray.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('gold1', 'guestSk');
  await deal(player, 1, [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]);
};

/** She comes in, and there is the cat's box. */
export const lose: Level = player => player.drag('gold1', 'area_12');
