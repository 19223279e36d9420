/*
 * Plays the level of the star and her bin to its end, either with the right answer at once or with
 * a wrong one, a revival and then the right one, after one shared search.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-23971.scene.ts';

type Level = Play<typeof scene>;

const search: Level = async player => {
  for (const clue of ['trophy', 'paper', 'telephone', 'flowers', 'signed', 'glasses', 'calendar'] as const) {
    await player.tap(clue);
  }
  for (const clue of ['secret', 'magazine'] as const) {
    await player.tap(clue);
    // The second tap puts the close-up away, as the hint for these clues asks.
    await player.tap(`${clue}Window`);
  }
  await player.swipe('lajitongDrag', 'down');
  for (const clue of ['notice', 'heel', 'lipstick', 'lamp', 'stick', 'card', 'bottle', 'song'] as const) {
    await player.tap(clue);
  }
  await player.tap('zuoshouBtn');
  for (let i = 0; i < 3; i++) await player.tap('youshouBtn');
  await player.wait(0.7);
  await player.drag('yaoshiDrag', 'yaoshiRect');
  for (const clue of ['notes3', 'wage', 'alarm', 'gloves', 'other', 'film', 'filmWindow', 'powder'] as const)
    await player.tap(clue);
  // Seven clues are tapped by now, as `filmWindow` is just the close-up of `film`. The coat behind
  // the curtain is the eighth.
  await player.until(() => player.reads('lb_clue_count').includes('7/'), 'the curtain keeps still');
  await player.drag('mubu', [215, 440]);
  await player.tap('coat');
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
