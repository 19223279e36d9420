import type { Play } from '../../../player/player.ts';
import { deal } from '../../level3/partInfo/tray.play.ts';
import type scene from './Level-26119.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('gold1', 'geban');
  await deal(player, 2, [1, 2, 3, 5, 7, 8, 9]);
  await player.swipe('gemen', 'left');
  await player.swipe('chouti', 'down');
  await player.drag('qian', 'matong');
  await player.drag('gold9', 'area_4');
  await player.drag('gold10', 'area_11');
};
/** He finds the bag. */
export const lose: Level = async player => {
  await player.drag('gold1', 'area_11');
};
