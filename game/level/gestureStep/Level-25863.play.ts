/*
 * Scripted runs of the level, one won and two lost. Both losing runs share theRest and differ only
 * in whether move9 goes to nv before it or after it, so the two orders of the same mistake are
 * played.
 */
import type { Play } from '../../../player/player.ts';
import { doing } from './gestures.play.ts';
import type scene from './Level-25863.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await doing(player, 'doubleClick1', ['move1', 'nv']);
  // Boxes has no entry for moveSai and takes move2 only onto move9, so these two drags are vain
  // tries before the cooking.
  await player.drag('moveSai', 'nv');
  await player.drag('move2', 'nv');
  // The first pair must come first: it brings move22 and hides move9 until move22 has been given.
  await doing(player, ['move2', 'move9'], ['move22', 'nv'], 'doubleClick3', ['move3', 'nv'], ['move5', 'nv']);
  await doing(player, ['move4', 'nv'], ['move6', 'nv'], 'doubleClick7', ['move7', 'nv'], 'USlide8', 'doubleClick8');
  await doing(player, ['move9', 'nv']);
};

/** All that can be had without the kettle. */
const theRest: Level = async player => {
  await doing(player, 'USlide8', 'doubleClick8', 'doubleClick1', ['move1', 'nv'], 'doubleClick3', ['move3', 'nv']);
  await doing(player, ['move5', 'nv'], ['move4', 'nv'], ['move6', 'nv'], 'doubleClick7', ['move7', 'nv']);
};
/** Without the kettle there are no mushrooms, and all the rest is in vain. */
export const lose: Level = async player => {
  await doing(player, ['move9', 'nv']);
  await theRest(player);
};
export const loseWithTheLast: Level = async player => {
  await theRest(player);
  await doing(player, ['move9', 'nv']);
};
