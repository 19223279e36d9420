/*
 * Plays the level to its last step, the curtain, in an order its rules accept: the carton before
 * the broom, the spray before the mop and the rag.
 */
import type { Play } from '../../../player/player.ts';
import { doing } from './gestures.play.ts';
import type scene from './Level-25544.scene.ts';

export const win: Play<typeof scene> = async player => {
  await doing(player, 'RSlide2', 'click1', 'click11', ['move31', 'bin'], ['move32', 'bin'], ['move4', 'nv'], 'click5');
  // No foam is on the floor yet, so the mop's `needs` rule isn't met and step 5 stays open.
  await player.drag('move5', 'nv');
  await doing(player, ['move8', 'floor'], ['move5', 'nv'], ['move4', 'move5'], ['move6', 'nv'], ['move7', 'sink']);
  await doing(
    player,
    ['move8', 'window'],
    ['move88', 'nv'],
    ['move91', 'books'],
    ['move92', 'books'],
    ['move93', 'books'],
  );
  await doing(player, 'USlide10');
};
