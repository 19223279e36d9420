/*
 * Plays the family photo through to its win by mending all eleven faults, in an order other than
 * that of the scene's list.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30808.scene.ts';

export const win: Play<typeof scene> = async player => {
  // This drag is in vain: the king only answers, and the elixir stays free for the cauldron.
  await player.drag('elixir', 'king');
  await player.drag('elixir', 'ding');
  await player.drag('claw', 'hole');
  await player.drag('horn', 'prince');
  await player.doubleTap('sorcerer_back');
  // The tip speaks of a swipe to the left, but the fault takes `sideways`, so right will do.
  await player.swipe('king_horn', 'right');
  await player.swipe('whisk', 'down');
  await player.swipe('turn', 'right');
  await player.swipe('phone', 'down');
  for (const fault of ['bow', 'foot', 'eyes'] as const) await player.tap(fault);
};
