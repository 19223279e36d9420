import type { Play } from '../../../player/player.ts';
import type scene from './Level-24832.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('rili', 'er');
  for (const thing of ['chenshan', 'yanjing', 'shuzi'] as const) await player.drag(thing, 'er');
  await player.swipe('pisa', 'left');
  await player.drag('penzai', 'before_5');
  await player.tap('before_6');
  await player.drag('rili', 'before_7');
  await player.swipe('before_8', 'up');
  await player.swipe('before_9', 'left');
};

/** He must not stand up. */
export const lose: Level = async player => {
  await player.swipe('er', 'up');
  await player.revive();
  await win(player);
};
