/*
 * Plays the level through in two ways: `win` answers all three questions with btnConfirm, while
 * `lose` gives btnCancel first each time, revives and then confirms. Both share `dine` for the
 * third scene. `lose` lists the clues of the first two scenes itself, because its first answer
 * there differs from the one in `follow`.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-25477.scene.ts';

type Level = Play<typeof scene>;

const follow: Level = async player => {
  for (const clue of ['picture1', 'age', 'parcel', 'flowers', 'key', 'btnConfirm'] as const) await player.tap(clue);
  for (const clue of ['sedan', 'signpost', 'prints', 'invitation', 'perfume', 'btnConfirm'] as const) {
    await player.tap(clue);
  }
};

const dine: Level = async player => {
  // The lighter has to come first: makeup, glass, profile3 and shoe are hidden until the candle
  // burns.
  await player.drag('huoji', 'lazhu_box');
  for (const clue of ['menu', 'chicken', 'makeup', 'glass', 'profile3'] as const) await player.tap(clue);
  // The phone opens a window, and a second tap, on the window, is needed before the hunt goes on.
  await player.tap('profile3Window');
  await player.tap('shoe');
};

export const win: Level = async player => {
  await follow(player);
  await dine(player);
  await player.tap('btnConfirm');
};

export const lose: Level = async player => {
  for (const clue of ['picture1', 'age', 'parcel', 'flowers', 'key', 'btnCancel'] as const) await player.tap(clue);
  await player.revive();
  // The same question is answered again after the revive, with no clue tapped twice.
  await player.tap('btnConfirm');
  for (const clue of ['sedan', 'signpost', 'prints', 'invitation', 'perfume', 'btnCancel'] as const) {
    await player.tap(clue);
  }
  await player.revive();
  await player.tap('btnConfirm');
  await dine(player);
  await player.tap('btnCancel');
  await player.revive();
  await player.tap('btnConfirm');
};
