import type { Play } from '../../../player/player.ts';
import type scene from './Level-25684.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const piece of ['shu', 'xiangzi', 'lunzi', 'dengzi', 'zhentou', 'guo', 'zhuan'] as const)
    await player.drag(piece, 'lanzi');
  await player.wait(4);
  await player.drag('dengzi2', 'nvTarget');
};
