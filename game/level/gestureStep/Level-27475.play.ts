/*
 * Plays the level to its win, with one tap on the button at the start that comes too early. The
 * pan is cleaned first, then the spirits give their parts, and the last five drags put those parts
 * into the pan before the button is tapped again.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27475.scene.ts';

/** There is only a pan yet, and it doesn't evolve. */
export const win: Play<typeof scene> = async player => {
  await player.tap('clickBtn');
  for (const thing of ['item0', 'item1', 'item2'] as const) await player.drag(thing, 'pan');
  await player.drag('item3', 'lawn');
  await player.drag('item4', 'mogu');
  await player.drag('item5', 'press');
  await player.drag('item6', 'pan');
  // Dropping item6 in the pan is what shows baocai, so this swipe can't come sooner.
  await player.swipe('baocai', 'down');
  await player.drag('item7', 'lawn');
  await player.drag('item8', 'lawn');
  // The hat opens after steps 1 to 7, and the scissors for the next line lie behind it.
  await player.swipe('maozi', 'up');
  await player.drag('jiandao', 'penquan');
  for (const thing of ['item9', 'item10', 'item11', 'item12', 'item13'] as const) await player.drag(thing, 'pan');
  await player.tap('clickBtn');
};
