import type { Play } from '../../../player/player.ts';
import { deal } from '../../level3/partInfo/tray.play.ts';
import type scene from './Level-25128.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('gold1', 'area_4'); // anybody could say that it's his fish
  await deal(player, 1, [2, 1, 3, 4, 5, 6]);
  await player.swipe('branch', 'right');
  await player.drag('gold7', [310, -16]); // somebody lives there
  await player.tap('dust');
  await deal(player, 7, [7, 8]);
};

/** Things that are thrown away come back. */
export const lose: Level = async player => {
  await player.drag('gold1', 'area_9');
};
