/*
 * Plays the level's three scenes as separate steps, which the two endings put together
 * differently. Square and living stop where their question comes up, and the caller answers it;
 * garden runs to the last clue and needs no answer after it.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-23968.scene.ts';

type Level = Play<typeof scene>;

const square: Level = async player => {
  for (const clue of ['plug', 'steps', 'fan', 'letters', 'notice'] as const) await player.tap(clue);
};
const living: Level = async player => {
  // The mirror is hidden until the cloth has been pulled away, so this has to come before the
  // taps.
  await player.drag('lvsebu', [150, 250]);
  for (const clue of ['watch', 'disc', 'shoe', 'draft', 'mirror', 'lens'] as const) await player.tap(clue);
};
const garden: Level = async player => {
  // Digging brings up the speaker, which is the last of the seven taps below.
  await player.drag('chanziDrag', 'chanziTarget');
  for (const clue of ['gloves', 'thermos', 'paper', 'leave', 'torch', 'flowers', 'speaker'] as const) {
    await player.tap(clue);
  }
  // The grass gives way only from seven clues on, so the counter has to show them before the drag.
  await player.until(() => player.reads('lb_clue_count').includes('7/'), 'the grass keeps still');
  await player.drag('caoDrag', [-150, 100]);
  await player.tap('whistle');
};

export const win: Level = async player => {
  await square(player);
  await player.tap('btnConfirm');
  await living(player);
  await player.tap('btnConfirm');
  await garden(player);
};

export const lose: Level = async player => {
  // Both questions are answered wrongly once, then rightly after the revival, so that the search
  // can go on.
  for (const search of [square, living]) {
    await search(player);
    await player.tap('btnCancel');
    await player.revive();
    await player.tap('btnConfirm');
  }
  await garden(player);
};
