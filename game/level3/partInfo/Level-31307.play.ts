import type { Play } from '../../../player/player.ts';
import type scene from './Level-31307.scene.ts';
import { deal, openEarly } from './tray.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('gold1', 'area_11'); // the head has to wait
  await deal(player, 1, [10, 11, 1, 2, 4, 3, 5, 6, 7, 8, 9]);
  await player.drag('clothBox', 'clothNode');
  await player.doubleTap('drawerBox');
  await deal(player, 12, [13]);
  await player.drag('elixirBox', 'faceNode');
  await deal(player, 13, [19]);
};

export const lose: Level = async player => {
  await openEarly(player, 19);
  await win(player);
};
