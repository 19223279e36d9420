import type { Play } from '../../../player/player.ts';
import { findAll } from './findTargets.play.ts';
import type scene from './Level-26533.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('childCover', [60, -150]);
  await findAll(player);
  await player.drag('artistCover', [-250, -250]);
  await player.tap('artist');
};
