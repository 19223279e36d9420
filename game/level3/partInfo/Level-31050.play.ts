import type { Play } from '../../../player/player.ts';
import type scene from './Level-31050.scene.ts';
import { deal, openEarly } from './tray.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('gold1', 'sofa');
  await player.drag('gold1', 'mumSk');
  await deal(player, 1, [8, 9, 3, 1, 2, 4, 5, 6, 7, 10, 11, 12]);
};

export const lose: Level = async player => {
  await openEarly(player, 12);
  await win(player);
};
