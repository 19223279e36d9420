/*
 * Plays the level to its win with some wrong drags on the way, which must leave the steps as they
 * were.
 */
import type { Play } from '../../../player/player.ts';
import { doing } from './gestures.play.ts';
import type scene from './Level-25571.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

/** She can't be helped before the children are. */
async function helpsAll(player: Player) {
  await doing(
    player,
    ['move1', 'fuwuyuan'],
    ['move2', 'left'],
    ['move5', 'right'],
    ['move3', 'left'],
    ['move4', 'left'],
  );
  // The left side has no rule for `move6`, and `moveJie` can't count before steps 7 to 11 are
  // done.
  await player.drag('move6', 'left');
  await player.drag('moveJie', 'right');
  await doing(player, ['move6', 'right'], ['move7', 'right'], ['move8', 'right']);
  // This sum belongs to `hai1`, so it returns and can be carried again.
  await player.drag('move9', 'hai3');
  await doing(player, ['move10', 'hai2'], ['move9', 'hai1'], ['move11', 'hai3']);
}

export const win: Level = async player => {
  await helpsAll(player);
  await player.drag('moveJie', 'right');
};
