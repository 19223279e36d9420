import type { Play } from '../../../player/player.ts';
import type scene from './Level-27930.scene.ts';
import { pack } from './packing.play.ts';

type Level = Play<typeof scene>;

/** The first piece lies in the way of others, and has to move out again. */
export const win: Level = async player => {
  await player.drag('item1', 'spot8');
  await pack(player, 8);
};

export const lose: Level = player => player.wait(125);
