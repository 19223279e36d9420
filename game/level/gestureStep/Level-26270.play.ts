import type { Play } from '../../../player/player.ts';
import type scene from './Level-26270.scene.ts';

type Level = Play<typeof scene>;

const climb: Level = async player => {
  await player.tap('click7');
  await player.swipe('LSlide9', 'left');
  for (const thing of ['move1', 'move2', 'move3', 'move4', 'move5', 'move6', 'move7', 'move8', 'move9'] as const)
    await player.drag(thing, 'nvBox');
  await player.swipe('RSlide10', 'right');
};

export const win: Level = async player => {
  await player.swipe('RSlide10', 'right');
  await player.drag('xie', 'nvBox');
  await climb(player);
};

/** The toy wakes the villain. */
export const lose: Level = async player => {
  await player.drag('move11', 'nvBox');
};
/** And bread breaks. */
export const loseBread: Level = async player => {
  await player.drag('move12', 'nvBox');
};
