import type { Play } from '../../../player/player.ts';
import type scene from './Level-27987.scene.ts';
import { pack } from './packing.play.ts';

type Level = Play<typeof scene>;

/** Where a piece lies no other one fits. */
export const win: Level = async player => {
  await player.drag('item2', 'spot10');
  await player.drag('item10', 'spot10');
  await pack(player, 10);
};

export const lose: Level = player => player.wait(125);
