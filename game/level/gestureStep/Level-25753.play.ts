import type { Play } from '../../../player/player.ts';
import { doing } from './gestures.play.ts';
import type scene from './Level-25753.scene.ts';

/** A peel is no help to who is too tall, and a wig has the wrong colour. */
export const win: Play<typeof scene> = async player => {
  await player.drag('move2', 'p1');
  await player.swipe('DSlide1', 'down', 200);
  await player.drag('move7', 'p2');
  await doing(player, ['move22', 'p2'], ['move2', 'p2'], ['move3', 'p3'], ['move32', 'p3']);
  await doing(player, ['move33', 'p3'], ['move42', 'p4'], ['move4', 'p4'], ['move5', 'p5']);
};
