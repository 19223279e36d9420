import type { Play } from '../../../player/player.ts';
import { doing } from './gestures.play.ts';
import type scene from './Level-25571.scene.ts';

/** She can't be helped before the children are. */
export const win: Play<typeof scene> = async player => {
  await doing(
    player,
    ['move1', 'fuwuyuan'],
    ['move2', 'left'],
    ['move5', 'right'],
    ['move3', 'left'],
    ['move4', 'left'],
  );
  await player.drag('moveJie', 'right');
  await doing(player, ['move6', 'right'], ['move7', 'right'], ['move8', 'right']);
  await doing(player, ['move9', 'hai2'], ['move10', 'hai1'], ['move11', 'hai3'], ['moveJie', 'right']);
};
