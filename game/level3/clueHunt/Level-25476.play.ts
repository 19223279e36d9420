/*
 * Two winning routes share the classroom and the sickroom, and differ in the answer between them:
 * `win` confirms and collects three more clues in the daydream, `hurry` cancels and goes straight
 * to the hospital.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-25476.scene.ts';

type Level = Play<typeof scene>;

const classroom: Level = async player => {
  // The bug is hidden in the bottle until the third tap.
  for (let i = 0; i < 3; i++) await player.tap('yaoping');
  for (const clue of ['book', 'pencil', 'redDot', 'bug'] as const) await player.tap(clue);
};

const sickroom: Level = async player => {
  for (const clue of ['monitor', 'thermometer', 'record', 'bag', 'card', 'snack'] as const) await player.tap(clue);
  await player.tap('btnCancel'); // laughed at, and asked again
  await player.tap('btnConfirm');
  // Death is tapped through his figure, since the clue `death` is unseen and tied to `s2_sishen`.
  for (const clue of ['s2_sishen', 'diary', 'ball', 'candle', 'ghost'] as const) await player.tap(clue);
  for (let i = 0; i < 3; i++) {
    await player.tap('lingdang');
    await player.wait(1);
  }
  for (const clue of ['phone', 'packed', 'shoe'] as const) await player.tap(clue);
};

export const win: Level = async player => {
  await classroom(player);
  await player.tap('btnConfirm');
  for (const clue of ['sheep1', 'pillow', 'clock'] as const) await player.tap(clue);
  await sickroom(player);
};

/** Without a look through his eyes. */
export const hurry: Level = async player => {
  await classroom(player);
  await player.tap('btnCancel');
  await sickroom(player);
};
