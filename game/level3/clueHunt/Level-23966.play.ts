/*
 * Plays all four scenes by script, once with right answers only and once failing and reviving at
 * three of the four questions. `indoors` covers the last two scenes and answers the question
 * between them correctly in both runs, so that one is never failed. After a revival the same
 * question is answered again, this time rightly.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-23966.scene.ts';

type Level = Play<typeof scene>;

const bedroom: Level = async player => {
  for (const clue of ['glass', 'hook', 'apple', 'snore'] as const) await player.tap(clue);
};

const balcony: Level = async player => {
  for (const clue of ['bowl', 'rope', 'cabbage', 'leash'] as const) await player.tap(clue);
  await player.swipe('window_close', 'right');
  await player.tap('inside');
};

const indoors: Level = async player => {
  await player.tap('boxclose');
  // The lid lies over the pot, so it is dragged aside before `soup` is tapped.
  await player.drag('lid', [250, -250]);
  for (const clue of ['bottle', 'soup', 'sofa', 'chart', 'photo', 'brush', 'ad'] as const) await player.tap(clue);
  // `baby` starts hidden, and its hint asks for seven clues first, which the loop above has just
  // found; the script waits until it is seen.
  await player.until(() => player.sees('baby'), 'nobody looks out');
  await player.tap('baby');
  await player.tap('btnConfirm');
  await player.drag('pigcloth', [-250, 60]);
  await player.tap('bloodwater');
  for (const clue of ['socks', 'duck', 'dress', 'scale', 'soap', 'tail', 'lift', 'name'] as const)
    await player.tap(clue);
};

export const win: Level = async player => {
  await bedroom(player);
  await player.tap('btnConfirm');
  await balcony(player);
  await player.tap('btnConfirm');
  await indoors(player);
  await player.tap('btnConfirm');
};

export const lose: Level = async player => {
  await bedroom(player);
  await player.tap('btnCancel');
  await player.revive();
  await player.tap('btnConfirm');
  await balcony(player);
  await player.tap('btnCancel');
  await player.revive();
  await player.tap('btnConfirm');
  await indoors(player);
  await player.tap('btnCancel');
  await player.revive();
  await player.tap('btnConfirm');
};
