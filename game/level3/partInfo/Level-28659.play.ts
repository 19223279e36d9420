import type { Play } from '../../../player/player.ts';
import type scene from './Level-28659.scene.ts';
import { deal, openEarly } from './tray.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('gold1', 'guestSk');
  await deal(player, 1, [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]);
};

export const lose: Level = async player => {
  await openEarly(player, 12);
  await win(player);
};
