import type { Play } from '../../../player/player.ts';
import type scene from './Level-31269.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const tool of ['hammer', 'opener'] as const) await player.drag(tool, 'shoe');
  await player.doubleTap('laces');
  await player.swipe('insoleBox', 'down');
  for (const tool of ['gun', 'cleaner', 'brush', 'gun', 'dryer'] as const) await player.drag(tool, 'shoe');
  for (const tool of ['gun', 'cleaner', 'brush', 'gun', 'dryer'] as const) await player.drag(tool, 'rack');
  await player.drag('cleanInsole', 'shoe');
  await player.drag('cleanLace', 'shoe');
};

/** The dryer bakes the insole, and then it comes out. */
export const lose: Level = async player => {
  for (const tool of ['hammer', 'opener', 'gun', 'cleaner', 'brush', 'gun', 'dryer'] as const)
    await player.drag(tool, 'shoe');
  await player.revive();
  await player.doubleTap('laces');
  await player.swipe('insoleBox', 'down');
  await player.drag('dryer', 'shoe');
  for (const tool of ['gun', 'cleaner', 'brush', 'gun', 'dryer'] as const) await player.drag(tool, 'rack');
  await player.drag('cleanLace', 'shoe');
  await player.drag('cleanInsole', 'shoe');
};
