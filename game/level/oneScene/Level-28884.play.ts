import type { Play } from '../../../player/player.ts';
import type scene from './Level-28884.scene.ts';

type Level = Play<typeof scene>;

const look: Level = async player => {
  await player.tap('c2'); // too small to be made out
  await player.pinch('c2', 2);
  for (const clue of ['c2', 'c1', 'c3'] as const) await player.tap(clue);
  await player.pinch('kuang', 0.4);
  for (const clue of ['c4', 'c5'] as const) {
    await player.doubleTap(clue);
    await player.tap(clue);
    await player.pinch('kuang', 0.4);
  }
  await player.until(() => player.sees('menBox'), 'she still looks at her phone');
  await player.tap('menBox');
};

export const win: Level = look;

/** She was told to look again. */
export const lose: Level = async player => {
  await player.tap('fenshou');
  await player.revive();
  await look(player);
};
