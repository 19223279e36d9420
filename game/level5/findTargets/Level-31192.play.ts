import type { Play } from '../../../player/player.ts';
import { findAll } from './findTargets.play.ts';
import type scene from './Level-31192.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (const name of ['stone', 'hat', 'pumpkin', 'leaf'] as const) await player.swipe(`${name}Cover`, 'up');
  for (const name of ['branch', 'nest', 'web'] as const) await player.swipe(`${name}Cover`, 'down');
  await findAll(player);
  await player.swipe('treeCover', 'up');
};
