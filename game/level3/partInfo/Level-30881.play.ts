import type { Play } from '../../../player/player.ts';
import type scene from './Level-30881.scene.ts';
import { deal } from './tray.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('gold1', 'shelf1');
  await deal(player, 1, [1, 2, 3, 4, 5, 6, 7, 8]);
  await player.swipe('legBox', 'up');
  await player.swipe('pocketBox', 'up');
  await deal(player, 9, [9, 10]);
};
