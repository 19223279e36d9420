/*
 * Plays the level to a win and to a loss by a shared search that leads up to the question. Both
 * endings come through the mirror, whether or not the buttons were tried first.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-25479.scene.ts';

type Level = Play<typeof scene>;

const search: Level = async player => {
  // The door hides the toilet and the bin hides the melon, so both must be opened before the loop
  // below can tap them.
  await player.tap('mg2');
  await player.tap('lajitong');
  for (const clue of ['prints', 'paper', 'tap', 'toilet', 'melon', 'notice'] as const) await player.tap(clue);
  await player.drag('yaoshiDrag', 'yaoshiTarget');
  for (const clue of ['gamer', 'nvguitou', 'ticket', 'phone', 'stool', 'life', 'face'] as const) await player.tap(clue);
  await player.until(() => player.sees('btnLayer'), 'nobody asks');
};

export const win: Level = async player => {
  await search(player);
  await player.drag('cajingzi', 'mirrorPlace');
};

/** Neither answer will do. */
export const lose: Level = async player => {
  await search(player);
  for (const answer of ['btnConfirm', 'btnCancel'] as const) {
    await player.tap(answer);
    await player.revive();
  }
  await player.drag('cajingzi', 'mirrorPlace');
};
