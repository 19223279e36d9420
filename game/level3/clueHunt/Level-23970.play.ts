/*
 * Plays the hair water level to its end in two ways, with the right answer at once or with a wrong
 * one, a revival and then the right one, both after the same search.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-23970.scene.ts';

type Level = Play<typeof scene>;

const search: Level = async player => {
  await player.tap('before');
  await player.tap('beforeWindow');
  for (const clue of ['bottle', 'hat', 'queue', 'comb'] as const) await player.tap(clue);
  for (const clue of ['spade', 'receipt', 'vinegar', 'seeds'] as const) await player.tap(clue);
  // The lid can't be pushed aside before four clues are found, and the four just tapped are those.
  await player.until(() => player.reads('lb_clue_count').includes('4/'), 'the coffin stays shut');
  await player.drag('gaizi', [250, -100]);
  await player.tap('inside');
  await player.drag('shuifu_s', 'tou_fa_s');
  await player.tap('photo3');
  await player.tap('photo3Window');
  for (const clue of ['sign', 'coins', 'scissors', 'pot', 'worm', 'bald', 'hair', 'ledger'] as const)
    await player.tap(clue);
};

export const win: Level = async player => {
  await search(player);
  await player.tap('btnConfirm');
};

export const lose: Level = async player => {
  await search(player);
  await player.tap('btnCancel');
  await player.revive();
  await player.tap('btnConfirm');
};
