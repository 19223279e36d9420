import type { Play } from '../../../player/player.ts';
import type scene from './Level-31189.scene.ts';
import { deal, openEarly } from './tray.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('gold1', 'humanSk');
  await deal(player, 1, [9, 10, 1, 2, 3, 4, 5, 6, 7, 8, 11, 12]);
  await player.doubleTap('cabinetBox');
  await deal(player, 13, [13, 19]);
};

export const lose: Level = async player => {
  await openEarly(player, 19);
  await win(player);
};
