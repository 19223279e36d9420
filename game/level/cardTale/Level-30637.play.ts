import type { Play } from '../../../player/player.ts';
import type scene from './Level-30637.scene.ts';

type Level = Play<typeof scene>;

const CARDS = ['shuiguo', 'bandeng', 'dawan', 'weiqun'] as const;

export const win: Level = async player => {
  for (const card of CARDS) await player.tap(card);
  await player.drag('shou', 'hongbao');
};

/** Too polite in the end. */
export const lose: Level = async player => {
  await player.tap('kongdai');
  await player.revive();
  for (const card of [...CARDS, 'baishou'] as const) await player.tap(card);
  await player.revive();
  await player.drag('shou', 'hongbao');
};
