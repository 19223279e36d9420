/*
 * Plays the level through twice, once straight to the win and once by way of two revives.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30641.scene.ts';

type Level = Play<typeof scene>;

const CARDS = ['zhentou', 'xiandan', 'xique', 'shitou', 'chutou'] as const;
const tallPrince: Level = async player => {
  await player.drag('juanchi', 'wangzi');
  await player.tap('gaowangzi');
};

export const win: Level = async player => {
  for (const card of CARDS) await player.tap(card);
  await tallPrince(player);
};

/** A tortoise with a rocket, and a prince who is too short. */
export const lose: Level = async player => {
  await player.tap('huojian');
  await player.revive();
  for (const card of [...CARDS, 'wangzi'] as const) await player.tap(card);
  await player.revive();
  // The prince is dragged to the tape here, the reverse of the winning run, so both directions are
  // tried.
  await player.drag('wangzi', 'juanchi');
  await player.tap('gaowangzi');
};
