import type { Play } from '../../../player/player.ts';
import { handOut } from './hand-out.play.ts';
import type scene from './Level-28881.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('item1Box', 'area8');
  await handOut(player, 15);
};
