import type { Play } from '../../../player/player.ts';
import type scene from './Level-28884.scene.ts';

type Level = Play<typeof scene>;

const seeAll: Level = async player => {
  await player.tap('c2'); // too small to be made out
  await player.pinch('c2', 2);
  for (const clue of ['c2', 'c1', 'c3'] as const) await player.tap(clue);
  await player.pinch('kuang', 0.4);
  for (const clue of ['c4', 'c5'] as const) {
    await player.doubleTap(clue);
    await player.tap(clue);
    await player.pinch('kuang', 0.4);
  }
};
const leave: Level = async player => {
  await player.until(() => player.sees('menBox'), 'she still looks at her phone');
  await player.tap('menBox');
};

export const win: Level = async player => {
  await seeAll(player);
  await leave(player);
};

/** She was told to look again. */
export const lose: Level = async player => {
  await player.tap('fenshou');
  await player.revive();
  await win(player);
};

/** With all clues seen she still has the phone in her hand. */
export const loseInTheEnd: Level = async player => {
  await seeAll(player);
  await player.tap('fenshou');
  await player.outcome();
  if (player.sees('menBox')) throw new Error('she has put the phone away, though all is lost');
  await player.revive();
  await leave(player);
};
