import type { Play } from '../../../player/player.ts';
import type scene from './Level-26988.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.tap('click1');
  await player.drag('move1', 'move10');
  await player.swipe('USlide2', 'up');
  await player.drag('move2', 'move10');
  await player.drag('move3', 'move10');
  await player.tap('click7');
  await player.hold('longClick8', 2.1);
  for (const thing of ['move4', 'move5', 'move6', 'move7', 'move8', 'move9'] as const) await player.drag(thing, 'chao');
  await player.drag('move10', 'long');
};

/** An emperor without a court. */
export const lose: Level = async player => {
  await player.drag('move10', 'long');
  await win(player);
};
