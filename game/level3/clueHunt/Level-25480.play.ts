/*
 * Plays all three rooms to a win and to a loss. The first question has a button that goes on,
 * btnConfirm; the second is left by the ringing phone, and the third room needs only the
 * hourglass.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-25480.scene.ts';

type Level = Play<typeof scene>;

const visit: Level = async player => {
  for (const clue of ['xray', 'clock', 'bag', 'ticket', 'tissue', 'report'] as const) await player.tap(clue);
};

const sortOut: Level = async player => {
  for (const clue of ['will', 'fish', 'savings', 'console', 'photo', 'flowers', 'note', 'herb', 'letter'] as const) {
    await player.tap(clue);
  }
  await player.tap('record');
  await player.until(() => player.sees('btnLayer'), 'nobody asks');
};

const returnToDoctor: Level = async player => {
  await player.tap('jianshiClick');
  await player.drag('shalouDrag', 'shalouTarget');
};

export const win: Level = async player => {
  await visit(player);
  await player.tap('btnConfirm');
  await sortOut(player);
  await returnToDoctor(player);
};

/**
 * Pays for three revives: one for the wrong button in the first room, then one for each button in
 * the second, where both fail. The phone still works after that.
 */
export const lose: Level = async player => {
  await visit(player);
  await player.tap('btnCancel');
  await player.revive();
  await player.tap('btnConfirm');
  await sortOut(player);
  for (const answer of ['btnConfirm', 'btnCancel'] as const) {
    await player.tap(answer);
    await player.revive();
  }
  await returnToDoctor(player);
};
