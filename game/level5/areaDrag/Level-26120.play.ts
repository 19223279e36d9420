import type { Play } from '../../../player/player.ts';
import type scene from './Level-26120.scene.ts';

type Level = Play<typeof scene>;

const please: Level = async player => {
  await player.drag('drag1', 'nan1');
  for (const gift of [1, 5, 6] as const) await player.drag(`drag${gift}`, 'fangjian');
  for (const gift of [2, 4] as const) await player.drag(`drag${gift}`, 'nan1');
  await player.swipe('xiangzi', 'down');
  await player.drag('drag3', [-230, 200]);
};

export const win: Level = async player => {
  await please(player);
  for (const gift of [7, 9, 8] as const) await player.drag(`drag${gift}`, 'fupo');
  await player.drag('drag10', 'nan1');
};
/** He looks at her before she has washed. */
export const lose: Level = async player => {
  await please(player);
  await player.drag('drag7', 'fupo');
  await player.drag('drag10', 'nan1');
};
