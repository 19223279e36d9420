import type { Play } from '../../../player/player.ts';
import { findAll } from './findTargets.play.ts';
import type scene from './Level-26752.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.swipe('himselfCover', 'left'); // nobody has to be found before
  await findAll(player);
};
