import type { Play } from '../../../player/player.ts';
import type scene from './Level-25865.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const card of ['fanqie', 'huluobo', 'bohe', 'jiangtang', 'huanggua', 'caomei', 'mogu'] as const)
    await player.tap(card);
};

/** More of a vampire than before. */
export const lose: Level = async player => {
  for (const card of ['doufu', 'niupai', 'dasuan', 'bingqilin', 'kafei', 'mozhiyu', 'lajiao'] as const)
    await player.tap(card);
};
