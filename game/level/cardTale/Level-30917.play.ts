import type { Play } from '../../../player/player.ts';
import type scene from './Level-30917.scene.ts';

type Level = Play<typeof scene>;

const CARDS = ['hehua', 'zhen', 'lunzi', 'xiangyun', 'toufa'] as const;

export const win: Level = async player => {
  for (const card of CARDS) await player.tap(card);
  await player.drag('ding', 'lianou');
  await player.tap('dinglian');
};

/** She swats the mosquito. Whoever has used the cauldron needs it again after the last revive. */
export const lose: Level = async player => {
  await player.drag('ding', 'hehua');
  await player.tap('wenzi');
  await player.revive();
  for (const card of [...CARDS, 'mianju'] as const) await player.tap(card);
  await player.revive();
  await player.drag('ding', 'lianou');
  await player.tap('dinglian');
};
