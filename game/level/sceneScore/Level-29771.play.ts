import type { Play } from '../../../player/player.ts';
import type scene from './Level-29771.scene.ts';

type Level = Play<typeof scene>;

const lullaby: Level = async player => {
  await player.drag('naozhong', 'yinger');
  await player.tap('hongshui');
  await player.tap('qingtie');
};

export const win: Level = async player => {
  for (const card of ['cidian', 'shafa', 'jietiao'] as const) await player.tap(card);
  await lullaby(player);
};

/** Whoever gives them what they like is never rid of them. */
export const lose: Level = async player => {
  for (const card of ['cidian', 'shafa', 'jietiao', 'huatong', 'jiu'] as const) await player.tap(card);
  await player.revive();
  await lullaby(player);
};
