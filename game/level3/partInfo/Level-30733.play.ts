import type { Play } from '../../../player/player.ts';
import type scene from './Level-30733.scene.ts';
import { deal, openEarly } from './tray.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('monsterBox', 'windowNode');
  await deal(player, 1, [1, 2, 3, 4, 5, 6, 7, 9, 10]);
  await player.drag('gourdBox', 'mainSk');
  await player.drag('bookBox', 'bookNode');
  await player.drag('heroBox', 'bedNode');
  await player.drag('gourdBox', 'mouthNode');
  await player.drag('gold10', 'area_13');
};

export const lose: Level = async player => {
  await openEarly(player, 13);
  await win(player);
};
