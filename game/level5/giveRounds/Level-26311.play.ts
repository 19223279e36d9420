import type { Player } from '../../../player/player.ts';
import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-26311.scene.ts';

type Sisters = Player<NodeName<typeof scene>>;

/** p is for the one at the palace, f for the one at the farm. */
const give = async (player: Sisters, gives: string) => {
  for (const one of gives) await player.swipe('action', one === 'p' ? 'left' : 'right');
};

export const win = (player: Sisters) => give(player, 'pffppfpffppf');

/** She has hats enough. */
export const lose = async (player: Sisters) => {
  await give(player, 'pffppfpffpff');
};

/** A sickle for the one at the palace: nobody needs to see more. */
export const loseAtOnce = (player: Sisters) => give(player, 'f');
