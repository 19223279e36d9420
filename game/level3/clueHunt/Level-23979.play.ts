/*
 * Plays a level of three rooms to its end, once with right answers throughout and once with two
 * losses and revivals. `office` stops before its question, while `toilet` runs on through the
 * second room, answers its question and searches the third, stopping before the four questions
 * there.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-23979.scene.ts';

type Level = Play<typeof scene>;

const office: Level = async player => {
  for (const clue of ['chair', 'chat', 'chatWindow', 'roll', 'medal', 'prints'] as const) await player.tap(clue);
};

const toilet: Level = async player => {
  // Two taps on the middle door find the seal, so it is missing from the list below. The other
  // three uncover the plant, the fish and the key.
  for (const thing of ['fengtiao', 'fengtiao', 'door3_click', 'toliet_kg', 'faucet_click'] as const) {
    await player.tap(thing);
  }
  for (const clue of ['slipper', 'delivery', 'curtain', 'water', 'mail', 'rules', 'brush', 'key', 'rice'] as const) {
    await player.tap(clue);
  }
  await player.tap('btnConfirm');
  for (const clue of ['pillow', 'games', 'poster', 'plans', 'bill'] as const) await player.tap(clue);
  // The phone can be used only after it lights up, some time after the fifth clue.
  await player.until(() => player.sees('phone_light'), 'the phone stays dark');
  for (const thing of ['phone', 'btn_send', 'btn_send', 'hand'] as const) await player.tap(thing);
  await player.drag('paper', 'guishou_box');
  await player.tap('note');
};

export const win: Level = async player => {
  await office(player);
  await player.tap('btnConfirm');
  await toilet(player);
  for (let door = 0; door < 4; door++) await player.tap('btnConfirm');
};

export const lose: Level = async player => {
  await office(player);
  await player.tap('btnCancel');
  await player.revive();
  await player.tap('btnConfirm');
  await toilet(player);
  // Three right answers lead to the last door, where the wrong one is tried.
  for (let door = 0; door < 3; door++) await player.tap('btnConfirm');
  await player.tap('btnCancel');
  await player.revive();
  await player.tap('btnConfirm');
};
