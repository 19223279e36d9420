/*
 * Plays the level to its win, with one screwdriver drag made too soon because the floor must
 * refuse it below eleven clues.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-25473.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.tap('bingxiang_top_door');
  for (const clue of [
    'notes',
    'rope',
    'speaker',
    'shoes',
    'ball',
    'calendar',
    'earmuffs',
    'medal',
    'dumbbell',
  ] as const) {
    await player.tap(clue);
  }
  await player.drag('luosidao', 'diban_box'); // too early
  for (const clue of ['letter', 'photo'] as const) {
    await player.tap(clue);
    await player.tap(`${clue}Window`);
  }
  // Nine clues from the loop and the two from the reading windows make eleven.
  await player.until(() => player.reads('lb_clue_count').includes('11/'), 'the floor stays shut');
  await player.drag('luosidao', 'diban_box');
  await player.tap('broom');
  await player.tap('broomWindow');
};
