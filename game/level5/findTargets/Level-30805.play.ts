import type { Play } from '../../../player/player.ts';
import { findAll } from './findTargets.play.ts';
import type scene from './Level-30805.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.doubleTap('boneCover');
  await player.swipe('slide3', 'up');
  await player.drag('x3', 'sheSk');
  await player.drag('move_8', 'box_8');
  await player.wait(2.5);
  await player.doubleTap('doublelick9');
  await player.tap('phone9');
  await findAll(player);
  await player.swipe('puppyCover', 'up');
  await player.tap('puppy');
};
