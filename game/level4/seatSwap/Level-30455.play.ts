import type { Play } from '../../../player/player.ts';
import type scene from './Level-30455.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

/** Lets the next wall come, and swaps the two before if they should. */
async function next(player: Player, swaps: boolean) {
  await player.until(() => player.sees('wall'), 'no wall comes');
  if (swaps) await player.swipe('HSlideRole', 'left');
  else await player.tap('HSlideRole'); // the first wall may wait for it
  await player.until(() => !player.sees('wall'), 'the wall does not arrive');
}

/** From the second wall on each one wants them the other way round. */
export const win: Level = async player => {
  for (const swaps of [false, true, true, true, true]) await next(player, swaps);
  await player.until(() => player.sees('wall'), 'no wall comes');
  await player.drag('moveBox', 'nv1');
  await next(player, true);
};

/** They never change places; the revive brings back the second wall. */
export const lose: Level = async player => {
  for (let i = 0; i < 6; i++) await next(player, false);
  await player.revive();
  for (let i = 0; i < 5; i++) await next(player, true);
};
