import type { Play } from '../../../player/player.ts';
import type scene from './Level-27891.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

/** Runs into one of the two, wherever it stands. */
async function meet(player: Player, item: 'item1' | 'item2') {
  await player.until(() => player.sees('wall'), 'no wall comes');
  const x = player.looksAt('wall').find(seen => seen.name === item)!.x;
  await player.swipe('HSlideRole', x < 0 ? 'left' : 'right');
  await player.until(() => !player.sees('wall'), 'the wall does not arrive');
}

async function fromStep(player: Player, step: number) {
  for (let i = step; i <= 5; i++) await meet(player, 'item1');
  await player.until(() => player.sees('wall'), 'no wall comes');
  await player.swipe('LSlideWall', 'left');
}

export const win: Level = player => fromStep(player, 1);

/** A parachute, a rocket the wrong way round, a pan and a stick: the neighbour is there first. */
export const lose: Level = async player => {
  await meet(player, 'item1');
  for (let i = 2; i <= 6; i++) await meet(player, 'item2');
  await player.revive();
  await fromStep(player, 2);
};
