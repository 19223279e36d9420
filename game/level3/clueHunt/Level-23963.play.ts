/*
 * Plays the level through by script, once straight to a win and once with a wrong answer and a
 * revival at the first question. Both runs share `taxi` and `rest`, split at that question.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-23963.scene.ts';

type Level = Play<typeof scene>;

const taxi: Level = async player => {
  for (const clue of ['fare', 'seat', 'map', 'bag_top_box', 'photo', 'photoWindow'] as const) await player.tap(clue);
};

const rest: Level = async player => {
  for (const clue of ['dish', 'sauce', 'chairs', 'bill', 'clock'] as const) await player.tap(clue);
  for (const clue of ['menu1', 'diary'] as const) {
    await player.tap(clue);
    await player.tap(`${clue}Window`);
  }
  // The duster is hidden until seven clues are listed, which the taps above supply, and the phone
  // can be tapped only after the web is dusted away.
  await player.drag('blade', 'tape');
  await player.tap('call');
  await player.tap('btnConfirm');
  for (const clue of ['list', 'candy', 'quilt', 'fan', 'incense'] as const) await player.tap(clue);
  await player.drag('shouji2', 'xin_box');
  for (const clue of ['sauce3', 'envelope', 'book'] as const) await player.tap(clue);
};

export const win: Level = async player => {
  await taxi(player);
  await player.tap('btnConfirm');
  await rest(player);
};

export const lose: Level = async player => {
  await taxi(player);
  await player.tap('btnCancel');
  await player.revive();
  await player.tap('btnConfirm');
  await rest(player);
};
