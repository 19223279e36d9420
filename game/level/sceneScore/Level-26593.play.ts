import type { Play } from '../../../player/player.ts';
import type scene from './Level-26593.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const card of ['juzi', 'aoye', 'zhijiadao', 'pixie'] as const) await player.tap(card);
  await player.swipe('guike', 'left', 150);
  for (const card of ['chenshan', 'jigen', 'shouji'] as const) await player.tap(card);
};

/** He keeps his shell on, and the shirt over it. */
export const lose: Level = async player => {
  for (const card of ['juzi', 'aoye', 'zhijiadao', 'pixie'] as const) await player.tap(card);
  await player.tap('chenshan');
  for (const card of ['jigen', 'shouji'] as const) await player.tap(card);
};

/** Bags under the eyes are no briefcases. */
export const loseByCard: Level = async player => {
  await player.tap('juzi');
  await player.tap('gongwenbao');
  for (const card of ['zhijiadao', 'pixie'] as const) await player.tap(card);
  await player.swipe('guike', 'left', 150);
  for (const card of ['chenshan', 'jigen', 'shouji'] as const) await player.tap(card);
};
