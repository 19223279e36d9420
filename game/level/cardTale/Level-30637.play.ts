/*
 * Two scripted playthroughs share four right cards: win ends by stretching her hand to the
 * envelope, while lose fails in steps one and five, reviving each time before going on.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30637.scene.ts';

type Level = Play<typeof scene>;

const CARDS = ['jiaya', 'maiyatang', 'paomian', 'yumao'] as const;

export const win: Level = async player => {
  for (const card of CARDS) await player.tap(card);
  await player.drag('touchArea', 'checkArea');
};

/** Two who are no help. */
export const lose: Level = async player => {
  await player.tap('baizhou');
  await player.revive();
  for (const card of [...CARDS, 'baba'] as const) await player.tap(card);
  await player.revive();
  await player.drag('touchArea', 'checkArea');
};
