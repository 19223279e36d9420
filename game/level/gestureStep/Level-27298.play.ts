/*
 * Plays the level to its win. It starts with a card on the door, which step 11 can't accept before
 * the other ten, and uses a card for each later change.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27298.scene.ts';
import { layingCards } from './wordCards.play.ts';

export const win: Play<typeof scene> = async player => {
  const change = layingCards(player, 10);
  await player.drag('card10', 'area11'); // too early
  await change('area1', 'area2', 'area3', 'area4', 'area5', 'area6', 'area7');
  await player.swipe('LSlide8', 'left');
  await change('area8');
  await player.swipe('RSlide9', 'right');
  await player.drag('move9', 'area2');
  await player.hold('longClick10', 2.1);
  await change('area10');
  await player.drag('fenhe', 'nv');
  await change('area11');
};
