/*
 * Plays the level through by script, once without a mistake and once with wrong answers. The parts
 * home, first, second and third stop where a question waits, and win and lose then press a button
 * for it, so their order has to follow the scenes.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-25471.scene.ts';

type Level = Play<typeof scene>;

const home: Level = async player => {
  for (const clue of ['tuft', 'shaver2', 'lesson', 'paper2', 'comb2', 'parcel', 'towel2'] as const)
    await player.tap(clue);
};
const first: Level = async player => {
  // The coat goes first, because comb4 stays hidden until it has been pulled aside.
  await player.drag('xiuziDrag', [300, -100]);
  for (const clue of ['notes4', 'slippers4', 'hair4', 'cap4', 'comb4'] as const) await player.tap(clue);
};
const second: Level = async player => {
  await player.drag('toufaDrag', [250, 100]);
  for (const clue of ['apples', 'zjClick', 'pass', 'eyes5', 'tear5', 'plaster5'] as const) {
    await player.tap(clue);
  }
};
const third: Level = async player => {
  await player.swipe('jianshiqixiahuaDrag', 'down');
  await player.drag('toufaDrag2', [170, 250]);
  for (const clue of ['off7', 'shaver7', 'hats7', 'tissue7', 'same7'] as const) await player.tap(clue);
};

export const win: Level = async player => {
  for (const part of [home, first, second, third]) {
    await part(player);
    await player.tap('btnConfirm');
  }
};

export const lose: Level = async player => {
  for (const part of [home, first, second]) {
    await part(player);
    await player.tap('btnCancel');
    await player.revive();
    await player.tap('btnConfirm');
  }
  // Kept out of the loop, because its wrong answer needs no revive.
  await third(player);
  await player.tap('btnCancel'); // only laughed at
  await player.tap('btnConfirm');
};
