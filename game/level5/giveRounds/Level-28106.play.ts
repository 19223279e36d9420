import type { Player } from '../../../player/player.ts';
import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-28106.scene.ts';

type Rails = Player<NodeName<typeof scene>>;

/** d is for the dog, g for the girl. */
const give = async (player: Rails, gives: string) => {
  for (const one of gives) await player.swipe('action', one === 'd' ? 'left' : 'right', 160);
};
const putUpSign = async (player: Rails) => {
  await player.swipe('cao', 'up');
  await player.drag('pai1', 'pai2');
};

export const win = async (player: Rails) => {
  await give(player, 'gdgdddggg');
  await putUpSign(player);
};

/** The girl gets the rose and the dog the crutch, and both go along. */
export const lose = async (player: Rails) => {
  await give(player, 'gdgddgggd');
};

/** She is off the rails, but nobody has called for help. */
export const loseAlone = async (player: Rails) => {
  await give(player, 'gdddddggg');
};
