import type { Player } from '../../../player/player.ts';
import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-28532.scene.ts';

type Rails = Player<NodeName<typeof scene>>;
const DOG = 'left';
const THIEF = 'right';

const give = async (player: Rails, ...sides: ('left' | 'right')[]) => {
  for (const side of sides) await player.swipe('action', side);
};

export const win = async (player: Rails) => {
  await give(player, DOG, THIEF, DOG, THIEF, DOG, THIEF, DOG, THIEF);
  await player.hold('cha1', 0.7);
};

/** The thief gets the bone: the lever does not move, whatever else is right. */
export const lose = async (player: Rails) => {
  await give(player, DOG, THIEF, THIEF, THIEF, DOG, THIEF, DOG, THIEF, DOG);
};
