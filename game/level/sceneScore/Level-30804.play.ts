/*
 * Plays the level to its win. Mouse comes before lollipop, root before powder and nose before
 * wheels, since the second of each pair starts hidden.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30804.scene.ts';

export const win: Play<typeof scene> = async player => {
  // A wrong drop first: the pig refuses the horn, which then still goes to the prince.
  await player.drag('horn', 'pig');
  await player.drag('horn', 'prince');
  await player.drag('whisk', 'immortal');
  await player.swipe('mouse', 'down');
  await player.drag('lollipop', 'prince');
  await player.doubleTap('root');
  await player.drag('powder', 'hero');
  await player.drag('spear', 'hero');
  await player.hold('nose');
  await player.drag('wheels', 'hero');
  await player.swipe('sash', 'up');
  for (const fault of ['immortal_face', 'eyes', 'cape', 'beard', 'mark'] as const) await player.tap(fault);
};
