/*
 * Plays the train level to its end with a scripted player. Both runs search the three scenes in
 * order; lose also takes each wrong answer and revives before confirming.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-25483.scene.ts';

type Level = Play<typeof scene>;

const board: Level = async player => {
  for (const clue of ['ticket', 'timetable', 'corn', 'lunch', 'speaker', 'thermos'] as const) await player.tap(clue);
};

const dine: Level = async player => {
  // The mask goes first, since aunt stays hidden until it is off.
  await player.drag('kouzhaoDrag', [100, -150]);
  for (const clue of ['trolley', 'pickles', 'hammer', 'cap', 'aunt'] as const) await player.tap(clue);
};

const lookOut: Level = async player => {
  await player.swipe('men', 'right');
  for (const clue of ['laundry', 'tree', 'cow', 'map', 'fan'] as const) await player.tap(clue);
  // The five clues above set off the run past the window, and sweat is shown only when that
  // second-long glide is over.
  await player.until(() => player.sees('sweat'), 'nobody runs past');
  for (const clue of ['sheet', 'sweat'] as const) await player.tap(clue);
};

export const win: Level = async player => {
  for (const search of [board, dine, lookOut]) {
    await search(player);
    await player.tap('btnConfirm');
  }
};

export const lose: Level = async player => {
  for (const search of [board, dine, lookOut]) {
    await search(player);
    await player.tap('btnCancel');
    await player.revive();
    await player.tap('btnConfirm');
  }
};
