import type { Play } from '../../../player/player.ts';
import type scene from './Level-30666.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (const tool of ['rag', 'scraper', 'putty', 'sandpaper', 'vacuum', 'putty', 'sandpaper', 'torch', 'tape'] as const)
    await player.drag(tool, 'hand');
  for (const tool of ['primer', 'fan', 'roller', 'fan', 'roller', 'fan', 'level'] as const)
    await player.drag(tool, 'hand');
  await player.tap('after_9');
  for (const tool of ['gloss', 'sign'] as const) await player.drag(tool, 'hand');
};
