import type { Play } from '../../../player/player.ts';
import type scene from './Level-27523.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];
type Side = 'left' | 'right';

const SIDES: readonly Side[] = ['left', 'right', 'left', 'right', 'right', 'left'];

async function seat(player: Player, side: Side) {
  await player.until(() => player.sees('wall'), 'no panel comes');
  await player.swipe('HSlideRole', side);
  await player.until(() => !player.sees('wall'), 'the panel does not land');
}

async function fromTheDressesOn(player: Player) {
  await player.swipe('LSlideWall', 'left');
  await player.swipe('RSlideWall', 'right');
  await player.until(() => !player.sees('wall'), 'the panel does not land');
  await seat(player, 'right');
}

export const win: Level = async player => {
  for (const side of SIDES) await seat(player, side);
  await fromTheDressesOn(player);
};

/** Everything as in a western film, up to the long dress. Then all goes well from the veil on. */
export const lose: Level = async player => {
  for (const side of ['left', 'left', 'right', 'left', 'left', 'right', 'right', 'left'] as const) {
    await seat(player, side);
  }
  await player.revive();
  for (const side of SIDES.slice(1)) await seat(player, side);
  await fromTheDressesOn(player);
};
