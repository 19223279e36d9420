/*
 * Plays the make-over to both endings; win also tries the candle before its step, and the same
 * drag counts once four cards have been tapped.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-26374.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('candle', 'nv'); // too early
  for (const card of ['shuzi', 'mianmo', 'tidao', 'yujia'] as const) await player.tap(card);
  await player.drag('candle', 'nv');
};

/** He takes her for a ghost. */
export const lose: Level = async player => {
  for (const card of ['bianpao', 'huazhuang', 'shengfa', 'dangao', 'putao'] as const) await player.tap(card);
};
