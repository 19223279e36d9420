/*
 * Wins the level in ten moves, one for each step. The scissors go before the fan here, though the
 * scene numbers the fan 1 and the scissors 2.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-28922.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('jiandao', 'buMask');
  await player.drag('fengshan', 'buMask');
  await player.drag('gutou', 'gou');
  await player.swipe('kaiguan', 'down');
  await player.drag('naicha', 'nan2');
  await player.drag('shouji', 'nan1');
  await player.swipe('pentou', 'down');
  await player.drag('hand', 'buMask');
  await player.drag('mifeng', 'buMask');
  await player.hold('nan3Box', 2.2);
};
