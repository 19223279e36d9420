import type { Play } from '../../../player/player.ts';
import { findAll } from './findTargets.play.ts';
import type scene from './Level-30805.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.doubleTap('boneCover');
  await player.swipe('sausageCover', 'up');
  await player.drag('pawCover', [-100, -380]);
  await player.doubleTap('photoCover');
  await findAll(player);
  await player.swipe('puppyCover', 'up');
  await player.tap('puppy');
};
