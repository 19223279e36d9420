import type { Play } from '../../../player/player.ts';
import type scene from './Level-31312.scene.ts';
import { deal, openEarly } from './tray.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('gold1', 'nvSk');
  await deal(player, 1, [1, 2, 3, 7, 8, 6]);
  await player.drag('nanBox', 'bed'); // grandmother dances in front of it
  await player.wait(1);
  await player.doubleTap('carbinetBox');
  await player.drag('clothBox', 'nvNode');
  await player.doubleTap('windowBox');
  await player.drag('nvBox', 'windowNode');
  await player.drag('nanBox', 'bedNode');
  await deal(player, 7, [9, 4, 19]);
};

export const lose: Level = async player => {
  await openEarly(player, 19);
  await win(player);
};
