import type { Play } from '../../../player/player.ts';
import type scene from './Level-27930.scene.ts';
import { pack } from './packing.play.ts';

type Level = Play<typeof scene>;

/** Where a piece lies no other one fits. */
export const win: Level = async player => {
  await player.drag('item4', 'spot7');
  await player.drag('item5', 'spot7');
  await pack(player, 8);
};

export const lose: Level = player => player.wait(125);
