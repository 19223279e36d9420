import type { Play } from '../../../player/player.ts';
import type scene from './Level-27986.scene.ts';
import { pack } from './packing.play.ts';

type Level = Play<typeof scene>;

/** Where a piece lies no other one fits. */
export const win: Level = async player => {
  await player.drag('item1', 'spot9');
  await player.drag('item9', 'spot9');
  await pack(player, 9);
};

export const lose: Level = player => player.wait(125);
